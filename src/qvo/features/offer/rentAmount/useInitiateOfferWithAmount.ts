import {
  useInitiateEvaluateOffer,
  useInitiateOffer,
} from '@qvo/providers/api/codegen/offers/offers';
import { RiskOfferEvaluationMethod } from '@qvo/providers/api/codegen/schemas/riskOfferEvaluationMethod';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

/** Creates the offer. A relink evaluates it in the same request. */
export function useInitiateOfferWithAmount() {
  const { isRelink } = useUserOnboardingFlow();
  const pif = useIsPifUser();
  const initiate = useInitiateOffer();
  const initiateAndEvaluate = useInitiateEvaluateOffer();

  const initiateOffer = (estimatedBillAmountCent: number) =>
    isRelink
      ? initiateAndEvaluate.mutateAsync({
          data: {
            estimatedBillAmountCent,
            ...(pif.isReady && pif.isPif && { evaluationMethod: RiskOfferEvaluationMethod.PIF }),
          },
        })
      : initiate.mutateAsync({ data: { estimatedBillAmountCent } });

  return { initiateOffer, isReady: pif.isReady };
}
