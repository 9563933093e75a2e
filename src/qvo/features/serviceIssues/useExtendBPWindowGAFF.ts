import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';

/** The extension of the first payment's deadline that a user can ask for. */
export function useExtendBPWindowGAFF() {
  const isOn = useFeatureFlag(AmplitudeFeatureFlag.ExtendBPWindowGA);
  const { data: bill } = useBillStatus();
  return {
    eligibleForBPExtension: isOn && Boolean(bill?.eligibleForBpExtension),
    hasExtendedBpWindow: isOn && Boolean(bill?.hasExtendedBpWindow),
  };
}
