import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useGetRiskProfile } from '@qvo/providers/api/codegen/offers/offers';
import usePreviousCompleteProductConnection from '@qvo/providers/api/hooks/usePreviousCompleteProductConnection';

export interface RiskProfile {
  riskProfileId: string;
  dobYear: string | number;
  /** The last four digits. */
  ssnMask: string;
}

/** The date of birth and SSN on file from a completed product. */
export function useStoredRiskProfile(): { isLoading: boolean; riskProfile?: RiskProfile } {
  const isEnabled = useFeatureFlag(AmplitudeFeatureFlag.SoftCreditCheckRiskProfile);
  const isKnown = usePreviousCompleteProductConnection() !== undefined;
  const isWanted = isEnabled && isKnown;
  const { data, isLoading } = useGetRiskProfile({ query: { enabled: isWanted } });

  const { riskProfileId, dobYear, ssnMask } = data ?? {};
  // The fields are locked, so a partial profile could never be submitted.
  const isComplete = isWanted && riskProfileId && dobYear && ssnMask;
  return {
    isLoading,
    riskProfile: isComplete ? { riskProfileId, dobYear, ssnMask } : undefined,
  };
}
