import { useMutation, useQueryClient } from '@tanstack/react-query';

import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { getGetOfferQueryKey } from '@qvo/providers/api/codegen/offers/offers';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import type { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { RiskOfferOfferState } from '@qvo/providers/api/codegen/schemas/riskOfferOfferState';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { evaluateOffer as sendEvaluation } from './identityRequests';
import { useCommonEvaluateOfferErrorHandler } from './shared/useCommonEvaluateOfferErrorHandler';

/** Only after "done" may the caller go on, for instance to a charge. */
export type PayInFullEvaluation = 'done' | 'denied' | 'failed';

interface Options {
  /** Completed after an approval, which leads on to the first step that is left. */
  stepsToMarkAsComplete?: readonly OnboardingStepStep[];
}

interface RunOptions {
  /**
   * For a screen that only waits: the next one takes its place, and it shows a failure by itself.
   */
  isAutomatic?: boolean;
}

const logger = getLogger('useEvaluateOfferForPayInFull');

/** Asks the service to let a user pay everything at once, which takes no look at the credit profile. */
export function useEvaluateOfferForPayInFull({ stepsToMarkAsComplete }: Options = {}) {
  const queryClient = useQueryClient();
  const { openErrorModal } = useCommonModal();
  const { categoryType } = useProduct();
  const { ONBOARDING_DENIED } = useOnboardingScreens();
  const { completeSteps } = useOnboardingNavigation();
  const recordFailure = useCommonEvaluateOfferErrorHandler();
  const account = useAccount();
  const { refetch: refetchConnection } = useProductConnection();

  const evaluate = async () => {
    try {
      return await sendEvaluation(account.offerId ?? '', { categoryType });
    } catch (error) {
      recordFailure(error as Error);
      throw error;
    }
  };
  /** The evaluation may have put another offer in the place of the one it was asked for. */
  const renewOffer = async (offerId: string | undefined) =>
    queryClient.fetchQuery({
      queryKey: getGetOfferQueryKey({ offerId }),
      queryFn: ({ signal }) => callEndpoint('getOffer', { pathParams: { offerId }, signal }),
      staleTime: 0,
    });

  const { mutateAsync, isPending } = useMutation({
    mutationFn: async ({ isAutomatic = false }: RunOptions): Promise<PayInFullEvaluation> => {
      const { offerState } = await evaluate();
      const connection = await refetchConnection();
      if (queryClient.getQueryState(account.queryKey)?.status === 'error') {
        logger.warn('Unable to refetch account to re-hydrate offer state.');
      }
      if (offerState === RiskOfferOfferState.DENIED) {
        router.replace(ONBOARDING_DENIED);
        return 'denied';
      }
      try {
        await renewOffer(connection?.offerId);
      } catch (error) {
        logger.error('Unable to refetch offer to re-hydrate offer state.', undefined, error);
        if (!isAutomatic) openErrorModal();
        return 'failed';
      }
      if (stepsToMarkAsComplete) {
        await completeSteps(stepsToMarkAsComplete, { replace: isAutomatic });
      }
      return 'done';
    },
  });

  const evaluateOffer = useSingleFlight((options: RunOptions = {}) => mutateAsync(options));

  return {
    /** Fails when the evaluation itself does. */
    evaluateOffer,
    isLoading: account.isLoading,
    isPending,
  };
}
