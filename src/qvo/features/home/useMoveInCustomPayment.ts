/*
 * Exposes one feature flag under a descriptive name, evaluated again at each render.
 */
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';

export function useMoveInCustomPayment() {
  const { isFeatureFlagEnabled } = useExperimentation();
  return {
    isMoveInCustomPaymentEnabled: isFeatureFlagEnabled(AmplitudeFeatureFlag.MoveInCustomPayment),
  };
}
