import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useGetRiskProfile } from '@qvo/providers/api/codegen/offers/offers';
import usePreviousCompleteProductConnection from '@qvo/providers/api/hooks/usePreviousCompleteProductConnection';

export interface RiskProfile {
  riskProfileId: string;
  dobYear: string | number;
  /** The end of the social security number. */
  ssnMask: string;
}

/** Who the customer is, as the service knows it from a product that is finished. */
export function useStoredRiskProfile(): { isLoading: boolean; riskProfile?: RiskProfile } {
  const isEnabled = useFeatureFlag(AmplitudeFeatureFlag.SoftCreditCheckRiskProfile);
  const isKnown = usePreviousCompleteProductConnection() !== undefined;
  const isWanted = isEnabled && isKnown;
  const { data, isLoading } = useGetRiskProfile({ query: { enabled: isWanted } });

  const { riskProfileId, dobYear, ssnMask } = data ?? {};
  // With a part of it missing the user could neither confirm nor correct the rest.
  const isComplete = isWanted && riskProfileId && dobYear && ssnMask;
  return {
    isLoading,
    riskProfile: isComplete ? { riskProfileId, dobYear, ssnMask } : undefined,
  };
}
