/*
 * Evaluates the offer for a user who pays in full and brings the cached account and offer up to
 * date afterwards. A run sends the evaluation, refetches the connection, and then either opens the
 * denied screen or renews the offer and completes the given steps. The order matters, since the
 * offer is fetched by the id that the refetch returns. A failed evaluation rejects, while a failed
 * renewal resolves to 'failed', so callers have to handle both.
 */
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

/** Callers may only continue, for example to a charge, after "done". */
export type PayInFullEvaluation = 'done' | 'denied' | 'failed';

interface Options {
  /** Completed after an approval, which navigates to the first unfinished step. */
  stepsToMarkAsComplete?: readonly OnboardingStepStep[];
}

interface RunOptions {
  /** For a screen with only a spinner: it gets replaced, and it shows failures itself. */
  isAutomatic?: boolean;
}

const logger = getLogger('useEvaluateOfferForPayInFull');

/** Evaluates the offer for pay in full, which needs no credit check. */
export function useEvaluateOfferForPayInFull({ stepsToMarkAsComplete }: Options = {}) {
  const queryClient = useQueryClient();
  const { openErrorModal } = useCommonModal();
  const { categoryType } = useProduct();
  const { ONBOARDING_DENIED } = useOnboardingScreens();
  const { completeSteps } = useOnboardingNavigation();
  const recordFailure = useCommonEvaluateOfferErrorHandler();
  const account = useAccount();
  const { refetch: refetchConnection } = useProductConnection();

  // Records the failure and throws it again, so the mutation rejects and none of the later steps
  // run.
  const evaluate = async () => {
    try {
      return await sendEvaluation(account.offerId ?? '', { categoryType });
    } catch (error) {
      recordFailure(error as Error);
      throw error;
    }
  };
  /** The evaluation may have replaced the offer, so this takes the refetched id. */
  const renewOffer = async (offerId: string | undefined) =>
    queryClient.fetchQuery({
      queryKey: getGetOfferQueryKey({ offerId }),
      // The zero staleTime makes fetchQuery send a request even if this offer is cached. The
      // signal lets the query cancel it.
      queryFn: ({ signal }) => callEndpoint('getOffer', { pathParams: { offerId }, signal }),
      staleTime: 0,
    });

  const { mutateAsync, isPending } = useMutation({
    mutationFn: async ({ isAutomatic = false }: RunOptions): Promise<PayInFullEvaluation> => {
      const { offerState } = await evaluate();
      const connection = await refetchConnection();
      // A failed account refetch only leaves a warning. The run goes on with whatever connection
      // the refetch returned.
      if (queryClient.getQueryState(account.queryKey)?.status === 'error') {
        logger.warn('Unable to refetch account to re-hydrate offer state.');
      }
      // Returns before the offer is renewed or a step is completed, so a denied user never has the
      // steps marked.
      if (offerState === RiskOfferOfferState.DENIED) {
        router.replace(ONBOARDING_DENIED);
        return 'denied';
      }
      // The evaluation has already gone through at this point, so an error here becomes a result
      // instead of a rejection. It also keeps the steps below from being completed with an
      // outdated offer.
      try {
        await renewOffer(connection?.offerId);
      } catch (error) {
        logger.error('Unable to refetch offer to re-hydrate offer state.', undefined, error);
        if (!isAutomatic) openErrorModal();
        return 'failed';
      }
      if (stepsToMarkAsComplete) {
        // Awaited, so 'done' is reported only after the steps are completed; a rejection here
        // reaches the caller. An automatic run asks for replacement, which keeps its spinner
        // screen out of the history.
        await completeSteps(stepsToMarkAsComplete, { replace: isAutomatic });
      }
      return 'done';
    },
  });

  // Without options a run counts as not automatic, so a failed renewal opens the error modal.
  const evaluateOffer = useSingleFlight((options: RunOptions = {}) => mutateAsync(options));

  return {
    /** Rejects if the evaluate request fails. */
    evaluateOffer,
    isLoading: account.isLoading,
    isPending,
  };
}
