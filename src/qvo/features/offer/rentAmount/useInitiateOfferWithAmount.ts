/*
 * Chooses the request by flow and resolves with its response; any failure rejects, which the
 * caller has to handle.
 */
import {
  useInitiateEvaluateOffer,
  useInitiateOffer,
} from '@qvo/providers/api/codegen/offers/offers';
import { RiskOfferEvaluationMethod } from '@qvo/providers/api/codegen/schemas/riskOfferEvaluationMethod';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';
import { useAnswerNow } from '@qvo/providers/api/hooks/useReadNow';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

/** Creates the offer. A relink evaluates it in the same request. */
export function useInitiateOfferWithAmount() {
  const { isRelink } = useUserOnboardingFlow();
  // The read is enabled only for a relink, the one flow that uses it.
  const readPif = useAnswerNow(useIsPifUser({ enabled: isRelink }));
  const initiate = useInitiateOffer();
  const initiateAndEvaluate = useInitiateEvaluateOffer();

  return async (estimatedBillAmountCent: number) => {
    if (!isRelink) return initiate.mutateAsync({ data: { estimatedBillAmountCent } });
    const pif = await readPif();
    // Stops before anything is sent, rather than evaluating the offer without knowing the method.
    if (!pif) throw new Error('The current offer could not be read');
    // When `isPif` is false the spread adds nothing, so the request has no `evaluationMethod` key.
    return initiateAndEvaluate.mutateAsync({
      data: {
        estimatedBillAmountCent,
        ...(pif.isPif && { evaluationMethod: RiskOfferEvaluationMethod.PIF }),
      },
    });
  };
}
