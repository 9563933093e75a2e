/*
 * Reads one feature flag and returns it under a descriptive property name.
 */
import { LaunchDarklyFeatureFlag, useFeatureFlag } from '@qvo/experimentation';

export function useGaRescheduleDownpaymentFF() {
  const isEnabled = useFeatureFlag(LaunchDarklyFeatureFlag.GaRescheduleDownpayment);
  return { isGaRescheduleDownpaymentEnabled: isEnabled };
}
