/*
 * Turns on the new onboarding pricing by flag, with a second flag needed for customers of Column.
 */
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';
import { CustomerFinancialPartner } from '@qvo/providers/api/codegen/schemas/customerFinancialPartner';
import { useFinancialPartners } from '@qvo/providers/api/hooks/useFinancialPartners';

export function usePricingOnboardingUxGA() {
  const { isFeatureFlagEnabled } = useExperimentation();
  const { bankName, isLoading } = useFinancialPartners();
  const isOn = isFeatureFlagEnabled(AmplitudeFeatureFlag.PricingOnboardingUxGA);
  const isOnForColumn = isFeatureFlagEnabled(AmplitudeFeatureFlag.PricingOnboardingUxColumnGA);
  // While the bank is loading the answer is false, since an undefined `bankName` would otherwise
  // pass as "not Column".
  return {
    isPricingOnboardingUxGAEnabled:
      !isLoading && isOn && (bankName !== CustomerFinancialPartner.COLUMN || isOnForColumn),
    isLoading,
  };
}
