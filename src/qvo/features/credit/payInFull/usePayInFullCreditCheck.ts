/*
 * Sends the identity values for evaluation and turns the answer into completed steps, the denied
 * screen or an error. `submit` checks the offer id, makes the request and passes the response to
 * `handleResponse`, which renews the cached offer and account before it navigates. Both report
 * through a boolean whether the user has left the form, and `run` gets that result. A failed
 * request goes to `explainFailure`; other failures are logged and open the error modal.
 */
import { useQueryClient } from '@tanstack/react-query';
import { Analytics } from '@varno/analytics';
import { useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { getGetAccountQueryKey } from '@qvo/providers/api/codegen/account/account';
import type { RiskOffer } from '@qvo/providers/api/codegen/models';
import { getGetOfferQueryKey } from '@qvo/providers/api/codegen/offers/offers';
import { EvaluateOfferRequestEvaluationMethod } from '@qvo/providers/api/codegen/schemas/evaluateOfferRequestEvaluationMethod';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { RiskOfferOfferState } from '@qvo/providers/api/codegen/schemas/riskOfferOfferState';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';

import { evaluateOffer } from '../identityRequests';
import type { IdentityValues } from './SoftCreditCheckPifPage';

interface Options {
  offerId?: string;
  refetchAccount: () => Promise<unknown>;
  deniedScreen: string;
  explainFailure: (message?: string) => void;
}

const { Events } = Analytics;
const { PIF } = EvaluateOfferRequestEvaluationMethod;

const logger = getLogger('OnboardingSoftCreditCheckPifContainer');

/** Evaluates the offer for pay in full and navigates by the result. */
export function usePayInFullCreditCheck({
  offerId,
  refetchAccount,
  deniedScreen,
  explainFailure,
}: Options) {
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const queryClient = useQueryClient();
  const { userOnboardingFlow: flow } = useUserOnboardingFlow();
  const { completeSteps } = useOnboardingNavigation();
  const { isBusy, run } = useBusyUntilAway();
  const [isWaiting, setIsWaiting] = useState(false);

  // Writes the response into the cache first, so readers of this offer have it at once, then marks
  // the offer and the account stale. Waiting for both means that active queries have finished
  // refetching before the next screen opens.
  const renewCache = async (response: RiskOffer) => {
    const queryKey = getGetOfferQueryKey({ offerId: response.offerId });
    queryClient.setQueryData(queryKey, response);
    await Promise.all([
      queryClient.invalidateQueries({ queryKey }),
      queryClient.invalidateQueries({ queryKey: getGetAccountQueryKey() }),
    ]);
  };

  /** Resolves to true if it navigated away. */
  const handleResponse = async (response: RiskOffer | null) => {
    // Covers a null response as well as one such as `{}`. Neither names an offer, so there is no
    // cache key to renew.
    if (!response?.offerId) {
      const reason = 'PIF evaluateOffer returned without a valid offer response';
      logger.error('Evaluate Offer Failed', undefined, new Error(reason));
      openErrorModal();
      return false;
    }
    const { offerId: judgedId, offerState } = response;
    const outcome = { offerId: judgedId, offerState, flow, is_pif: true };
    // Logged before the state is looked at, so an outcome such as PENDING is recorded too.
    void logEvent(Events.UNDERWRITING_OUTCOME_RECEIVED, outcome);
    await renewCache(response);

    if (offerState === RiskOfferOfferState.APPROVED) {
      // A plan of one payment has no second one to schedule.
      await completeSteps([OnboardingStepStep.CREDIT_CHECK, OnboardingStepStep.SCHEDULE_REPAYMENT]);
      return true;
    }
    if (offerState === RiskOfferOfferState.DENIED) {
      // Replacing takes the form out of the history, so going back doesn't return to it.
      router.replace(deniedScreen);
      return true;
    }
    const reason = `PIF offerState is not APPROVED or DENIED on offer: ${judgedId}`;
    logger.error('Evaluate Offer Failed', undefined, new Error(reason));
    openErrorModal();
    return false;
  };

  const submit = async ({ socialSecurityNumber: ssn, dateOfBirth }: IdentityValues) => {
    void logEvent(Events.SOFT_CREDIT_CHECK_CTA_CLICKED, { flow, evaluationMethod: PIF });
    if (!offerId) {
      const reason = 'info: missing either offerId or billerAccountPublicId for PIF evaluateOffer';
      logger.error('evaluateOffer', undefined, new Error(reason));
      // Not awaited: the user sees the error now, and a later press can use the ids that the
      // refetch brings.
      void refetchAccount();
      openErrorModal();
      return false;
    }
    let response: RiskOffer | null;
    setIsWaiting(true);
    // Holds the request alone, so the failure sheet isn't opened for an error that comes after the
    // server has judged the offer.
    try {
      response = await evaluateOffer(offerId, { ssn, dateOfBirth, evaluationMethod: PIF });
    } catch (error) {
      explainFailure((error as Error).message);
      return false;
    } finally {
      // Comes before `handleResponse`, so the waiting modal is told to close before a navigation
      // or an error modal starts.
      setIsWaiting(false);
    }
    try {
      // Without `await`, a rejected promise would leave this function past the `catch`.
      return await handleResponse(response);
    } catch (error) {
      logger.error('PiF evaluate-offer post-success handling failed', undefined, error);
      openErrorModal();
      return false;
    }
  };

  return { isBusy, isWaiting, submit: (values: IdentityValues) => run(() => submit(values)) };
}
