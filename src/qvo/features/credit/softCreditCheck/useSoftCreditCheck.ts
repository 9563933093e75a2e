/*
 * Sends the offer to be evaluated and turns the answer into navigation or an error sheet. A submit
 * checks the ids, opens the waiting modal and awaits evaluate, which returns a follow-up function
 * instead of acting at once. The modal is closed before that function runs, and its boolean result
 * is passed on to the busy state. While the request runs, the waiting is logged at growing
 * intervals.
 */
import { useQueryClient } from '@tanstack/react-query';
import { Analytics } from '@varno/analytics';
import { useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useOnboardingFunnelEvents } from '@qvo/analytics/funnel/useOnboardingFunnelEvents';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { getGetAccountQueryKey } from '@qvo/providers/api/codegen/account/account';
import type { RiskOffer } from '@qvo/providers/api/codegen/models';
import { getGetOfferQueryKey } from '@qvo/providers/api/codegen/offers/offers';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { ResponseErrorCode } from '@qvo/providers/api/codegen/schemas/responseErrorCode';
import { OrvaError } from '@qvo/providers/api/errors';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import usePreviousCompleteProductConnection from '@qvo/providers/api/hooks/usePreviousCompleteProductConnection';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';

import { evaluateOffer, getExplanation } from '../identityRequests';
import { useCommonEvaluateOfferErrorHandler } from '../shared/useCommonEvaluateOfferErrorHandler';
import { useGeometricInterval } from '../shared/useGeometricInterval';
import { useIncomeVerification } from '../shared/useIncomeVerification';
import { getCreditCheckOutcome } from './getCreditCheckOutcome';
import type { CreditCheckValues } from './SoftCreditCheckPage';
import type { Applicant } from './useApplicant';

/** The route for each outcome. */
export interface OutcomeScreens {
  deniedScreen: string;
  frozenCreditScreen: string;
  redirectForIV: string;
  redirectForDocV: string;
}

interface Options extends OutcomeScreens {
  applicant: Applicant;
  isForBills: boolean;
  hideDateOfBirth: boolean;
  /**
   * When set, it is sent in place of the typed values.
   */
  riskProfileId?: string;
  /** Opens the error sheet, with the server's message if there is one. */
  explainFailure: (message?: string) => void;
}

/** Runs after the waiting modal closes. Returns true if it navigated away. */
type FollowUp = () => boolean | Promise<boolean>;

const { Events } = Analytics;
const { MOVE_IN, SPLIT_RENT } = ProductConnectionCategoryType;
const FIRST_WAIT_MS = 15_000;

const logger = getLogger('SoftCreditCheck');

/** Evaluates the offer and navigates by the result. */
export function useSoftCreditCheck(options: Options) {
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const queryClient = useQueryClient();
  const { userOnboardingFlow: flow, isOnboarding } = useUserOnboardingFlow();
  const { completeStep } = useOnboardingNavigation();
  const { trackUnderwritingRequested } = useOnboardingFunnelEvents({ resolveBillAmount: true });
  const recordFailure = useCommonEvaluateOfferErrorHandler();
  const isFrozenCreditShown = useIsFrozenCreditShown();
  const conditions = useConditions();
  const { reattempt } = useTextParams();
  const { isBusy, run } = useBusyUntilAway();
  const [isWaiting, setIsWaiting] = useState(false);
  // The total is not reset between attempts: after a first attempt with one tick, the first tick
  // of the next one reports an interval of 15 000 and an elapsed time of 30 000.
  const waitingLog = useGeometricInterval(
    (tick) => void logEvent(Events.ONBOARDING_WAITING_OFFER, { flow, ...tick }),
    FIRST_WAIT_MS,
  );
  // Disabled, so that it does not fetch on its own; followApproval asks for the status by refetch.
  const paymentStatus = usePaymentStatus(
    { billerAccountPublicId: options.applicant.billerAccountPublicId },
    options.isForBills
      ? { product: ProductConnectionProductType.MULTI_BILL, generalizedSchedule: true }
      : {},
    { enabled: false },
  );

  // Takes the place of the form in the history, so going back does not lead to it again.
  const replaceWith = (screen: string) => () => {
    router.replace(screen);
    return true;
  };
  const stayWith = (show: () => void) => () => {
    show();
    return false;
  };

  // The payment status is read while the waiting modal is still open, and the step is completed
  // after it closes. A failed read keeps the user here although the offer is approved.
  const followApproval = async (): Promise<FollowUp> => {
    const { error } = await paymentStatus.refetch();
    if (error) {
      logger.error('refetchPaymentStatus', undefined, error);
      return stayWith(openErrorModal);
    }
    return async () => {
      await completeStep(OnboardingStepStep.CREDIT_CHECK);
      return true;
    };
  };

  const handleEvaluateOfferResponse = async (offer: RiskOffer): Promise<FollowUp> => {
    const { offerId, offerState } = offer;
    // The events and cache updates are not awaited, so they hold up neither the outcome nor the
    // navigation. The offer and account are invalidated because a judged offer makes their cached
    // copies stale.
    if (offerId) {
      const properties = { offerId, offerState, flow, is_pif: false };
      void logEvent(Events.UNDERWRITING_OUTCOME_RECEIVED, properties);
      void logEvent(Events.ONBOARDING_WAITING_OFFER_FOUND, { flow });
      void queryClient.invalidateQueries({ queryKey: getGetOfferQueryKey({ offerId }) });
      void queryClient.invalidateQueries({ queryKey: getGetAccountQueryKey() });
    }
    // Each case returns, so a new outcome needs its own case here to satisfy the return type.
    switch (getCreditCheckOutcome(offer, conditions)) {
      case 'approved':
        return followApproval();
      case 'denied':
        return replaceWith(options.deniedScreen);
      case 'needsDocument':
        return replaceWith(options.redirectForDocV);
      case 'needsIncome':
        return replaceWith(options.redirectForIV);
      case 'unexpected':
        logger.error(
          'Evaluate Offer Failed',
          undefined,
          new Error(`offer_state is not PendingAccept on offer: ${offerId}`),
        );
        return stayWith(openErrorModal);
    }
  };

  const handleEvaluateOfferError = (error: Error): FollowUp => {
    recordFailure(error);
    // Frozen credit gets its own screen only if that is switched on for this customer; otherwise
    // it is explained in the sheet like other failures.
    const isFrozen = error instanceof OrvaError && error.code === ResponseErrorCode.O80002;
    if (!isFrozen || !isFrozenCreditShown) {
      return stayWith(() => options.explainFailure(getExplanation(error)));
    }
    return () => {
      // Pushed and not replaced, so the user can come back to the form and try again.
      router.push({ pathname: options.frozenCreditScreen, params: { reattempt } });
      return true;
    };
  };

  const evaluate = async (offerId: string, values: CreditCheckValues): Promise<FollowUp> => {
    const { applicant, riskProfileId } = options;
    const { dateOfBirth, socialSecurityNumber: ssn } = values;
    waitingLog.start();
    void logEvent(Events.ONBOARDING_WAITING_OFFER, { flow });
    // A failed report is logged and swallowed here, so that it cannot stop the evaluation. The
    // request still waits for the report to settle.
    await trackUnderwritingRequested().catch((error) =>
      logger.error('The application could not be reported to analytics', undefined, error),
    );
    let offer: RiskOffer | null;
    try {
      // Sends either the profile id or the typed values, never both: with a profile the values are
      // masks such as "•• / •• / 1990".
      offer = await evaluateOffer(offerId, {
        ...(riskProfileId ? { riskProfileId } : { dateOfBirth, ssn }),
        categoryType: applicant.categoryType,
      });
    } catch (error) {
      return handleEvaluateOfferError(error as Error);
    } finally {
      // Runs on success and on failure; without it the timer would go on logging until the screen
      // unmounts.
      waitingLog.stop();
    }
    // A null offer opens the error sheet without a message.
    return offer ? handleEvaluateOfferResponse(offer) : stayWith(options.explainFailure);
  };

  const submit = async (values: CreditCheckValues) => {
    const { billerAccountPublicId, offerId, refetch } = options.applicant;
    void logEvent(Events.SOFT_CREDIT_CHECK_CTA_CLICKED, {
      flow,
      ...(isOnboarding && { promptedDOB: !options.hideDateOfBirth }),
    });
    // Checked before the modal opens, as there is nothing to evaluate without these ids. The false
    // result tells run that the user is still here.
    if (!billerAccountPublicId || !offerId) {
      logger.error(
        'evaluateOffer',
        undefined,
        new Error('info: missing either offerId or billerAccountPublicId'),
      );
      // They are new, and the account may not have been read since. The next press has them.
      void refetch();
      openErrorModal();
      return false;
    }
    setIsWaiting(true);
    // The modal closes even when evaluate throws, and it does so before the follow-up opens a
    // sheet or navigates.
    const followUp = await evaluate(offerId, values).finally(() => setIsWaiting(false));
    return followUp();
  };

  // Going through run means that a second press while the first is under way sends no second
  // request.
  return { isBusy, isWaiting, submit: (values: CreditCheckValues) => run(() => submit(values)) };
}

function useIsFrozenCreditShown(): boolean {
  const isEnabled = useFeatureFlag(AmplitudeFeatureFlag.MoveInFrozenCreditCheck);
  const isMoveIn = useProduct().categoryType === MOVE_IN;
  const previousConnection = usePreviousCompleteProductConnection();
  // Move-in customers qualify by themselves, while others need an earlier completed connection.
  // The flag is required for both.
  return isEnabled && (isMoveIn || previousConnection !== undefined);
}

/**
 * Only split rent and move-in offers may be pending; in other categories a pending answer counts
 * as unexpected. The other two conditions turn a needed verification into a denial when they are
 * off.
 */
function useConditions() {
  const { categoryType } = useProduct();
  const { isIncomeVerificationEnabled } = useIncomeVerification();
  return {
    mayBePending: categoryType === SPLIT_RENT || categoryType === MOVE_IN,
    canVerifyDocument: useFeatureFlag(AmplitudeFeatureFlag.DocVQVO),
    canVerifyIncome: isIncomeVerificationEnabled,
  };
}
