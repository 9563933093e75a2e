/*
 * Decides which autopay opt-out features a user gets. Each exported hook combines an assigned
 * variant with one shared eligibility check, so assignment alone enables nothing.
 */
import {
  AmplitudeFeatureFlag,
  AutopayOptOutExperiment,
  AutopayOptOutV2Experiment,
  useExperimentation,
} from '@qvo/experimentation';
import { CustomerFinancialPartner } from '@qvo/providers/api/codegen/schemas/customerFinancialPartner';
import { useFinancialPartners } from '@qvo/providers/api/hooks/useFinancialPartners';
import { useFrontendPricingQ32025 } from '@qvo/providers/api/hooks/useFrontendPricingQ32025';

import { useHasDirectIntegration } from './useHasDirectIntegration';

/**
 * Direct integration is required in every case. Customers of the Column bank also need the feature
 * flag; for another bank, or while bankName is undefined, the flag makes no difference.
 */
function useMayOptOut(): boolean {
  const hasDirectIntegration = useHasDirectIntegration();
  const { bankName } = useFinancialPartners();
  const isColumnIncluded = useExperimentation().isFeatureFlagEnabled(
    AmplitudeFeatureFlag.IncludeColumnAutopayOptOut,
  );
  return hasDirectIntegration && (bankName !== CustomerFinancialPartner.COLUMN || isColumnIncluded);
}

/**
 * The raw variant is returned even when the user is not eligible, so use the boolean flags to
 * decide what to show.
 */
export function useAutopayOptOutExperiment() {
  const variant = useExperimentation().getExperimentAssignedVariant(AutopayOptOutExperiment);
  const mayOptOut = useMayOptOut();
  const { showFrontendPricingQ32025 } = useFrontendPricingQ32025();

  const isAutopayOptOutEnabled =
    variant === AutopayOptOutExperiment.variantValues.Treatment && mayOptOut;
  return {
    isAutopayOptOutEnabled,
    showAutopayOptOnlyIfPricingIsDisabled: isAutopayOptOutEnabled && !showFrontendPricingQ32025,
    variant,
  };
}

/**
 * At most one of the two flags is true, since a single variant is compared with both.
 */
export function useAutopayOptOutV2Experiment() {
  const variant = useExperimentation().getExperimentAssignedVariant(AutopayOptOutV2Experiment);
  const mayOptOut = useMayOptOut();
  const { FebBpToggle, MarchBpToggle } = AutopayOptOutV2Experiment.variantValues;
  return {
    isAutopayOptOutFebBpToggleEnabled: variant === FebBpToggle && mayOptOut,
    isAutopayOptOutMarchBpToggleEnabled: variant === MarchBpToggle && mayOptOut,
  };
}
