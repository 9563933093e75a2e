/*
 * Combines eligibility for paying in full with the feature flags around it. The loading state is
 * that of the payment plan alone and says nothing about the flags.
 */
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';

import { usePaymentPlan } from './usePaymentPlan';

export function usePayInFull() {
  const { isFeatureFlagEnabled } = useExperimentation();
  const { isPifEligible, isLoading } = usePaymentPlan();
  return {
    isEligibleForPayInFull: isPifEligible,
    isLoading,
    isPifLaunchModalEnabled: isFeatureFlagEnabled(AmplitudeFeatureFlag.PifLaunchModal),
    isPifFallbackCardEnabled: isFeatureFlagEnabled(AmplitudeFeatureFlag.PifFallbackCard),
    isPifAutopayInterventionEnabled: isFeatureFlagEnabled(
      AmplitudeFeatureFlag.PifAutopayIntervention,
    ),
  };
}
