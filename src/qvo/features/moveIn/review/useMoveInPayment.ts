/*
 * Takes one press of the pay button from the card check to the success screen. A pending offer is
 * evaluated first, then the offer is accepted, and in the new payment flow a separate charge
 * follows. Requests that may move money go through the `send` of the lock, with a way to read back
 * whether the first payment was made. Replies end in `settle`, which completes the payment or
 * starts the bank's challenge; after the challenge, `payAfterChallenge` repeats the charge with
 * the authentication id.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useEvaluateOfferForPayInFull } from '@qvo/features/credit/useEvaluateOfferForPayInFull';
import { useAccountHold } from '@qvo/features/offer/useAccountHold';
import { ThreeDSecureWebviewOrigin } from '@qvo/features/payments/threeDSecureWebviewOrigin';
import type { ThreeDSecureChallenge } from '@qvo/providers/api/codegen/models';
import { useAcceptOffer } from '@qvo/providers/api/codegen/offers/offers';
import { isPaymentFinished } from '@qvo/providers/api/codegen/payments/isPaymentFinished';
import { CardCardType } from '@qvo/providers/api/codegen/schemas/cardCardType';
import { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';
import {
  isResponseLost,
  usePaymentLock,
  WENT_THROUGH,
  type SendPayment,
  type WentThrough,
} from '@qvo/providers/api/hooks/usePaymentLock';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';

import { explainAcceptFailure, explainPayNowFailure, type PaymentFailure } from './paymentFailures';
import { readIsFirstPaymentMade } from './readIsFirstPaymentMade';
import type { useMoveInAgreements } from './useMoveInAgreements';
import { useMoveInNewPaymentFlow } from './useMoveInNewPaymentFlow';
import type { MoveInOrder } from './useMoveInOrder';
import { usePaymentCompletion } from './usePaymentCompletion';
import { usePayNow } from './usePayNow';
import { useReviewChallenge } from './useReviewChallenge';

const { ACCEPT_OFFER_FAIL, MAKE_PAYMENT_CLICKED, MAKE_PAYMENT_ERROR } = Analytics.Events;
const { PaymentReviewPayCtaClickedAnalyticsEvent } = AnalyticsV2.OnboardingMoveInEvents;
const {
  ThreeDSecureCompleteAuthSuccessAnalyticsEvent,
  ThreeDSecureCompleteAuthFailureAnalyticsEvent,
} = AnalyticsV2.ThreeDSecureWebviewEvents;

const logger = getLogger('ReviewAndPayScreen');
/**
 * A thrown value that is not an Error has neither field, so the log then reads "message: undefined
 * - reason: undefined".
 */
const logFailure = (operation: string, error: unknown) => {
  const { message, cause } = error instanceof Error ? error : {};
  logger.error(`${operation} - message: ${message} - reason: ${cause}`);
};

interface Options {
  order: MoveInOrder;
  agreements: ReturnType<typeof useMoveInAgreements>;
  isAutopayOn: boolean;
  showFailure: (failure: PaymentFailure) => void;
  refuseCard: () => void;
}

/** Accepts the offer and makes the first payment, once however often the button is pressed. */
export function useMoveInPayment({
  order,
  agreements,
  isAutopayOn,
  showFailure,
  refuseCard,
}: Options) {
  const { t } = useTranslation('makePayment');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { userOnboardingFlow: flow } = useUserOnboardingFlow();
  const { isMoveInNewPaymentFlowEnabled } = useMoveInNewPaymentFlow();
  const { baseCents, billerAccountPublicId, categoryType, dueTodayCents, isLoan, planType } = order;

  const { evaluateOffer } = useEvaluateOfferForPayInFull();
  const { refetch: refetchConnection } = useProductConnection();
  const { mutateAsync: acceptOffer } = useAcceptOffer();
  const account = useAccountHold();
  const payNow = usePayNow(order);
  // The key contains the biller account, so two accounts never share one. The terms are the reads
  // behind what the user agrees to: amounts, plan, card and agreements.
  const lock = usePaymentLock({
    key: `payment:${billerAccountPublicId}`,
    terms: [...order.reads, ...agreements.reads],
  });
  // The same read-back serves the acceptance, the charge and the repeated charge, since all of
  // them ask whether the first payment exists.
  const attempt = { readBack: () => readIsFirstPaymentMade(billerAccountPublicId, categoryType) };
  const handleMoveInPaymentComplete = usePaymentCompletion({
    order,
    agreementTypes: agreements.types,
    isAutopayOn,
  });

  const handleMoveInPayNowError = (error: unknown) => {
    void logEvent(MAKE_PAYMENT_ERROR, { flow });
    logFailure('PayNowError', error);
    showFailure(explainPayNowFailure(t, error, dueTodayCents));
  };

  // Returns a function that shows the outcome instead of showing it at once, so navigation and
  // modals wait until the caller runs it.
  const payAfterChallenge = async (authId: number, send: SendPayment) => {
    const origin = ThreeDSecureWebviewOrigin.MOVE_IN;
    // Declared outside the `try` because the `catch` has to tell a second challenge from a failed
    // charge.
    let isChallengedAgain = false;
    try {
      const reply = await send(() => payNow(authId), attempt);
      isChallengedAgain = reply !== WENT_THROUGH && !isPaymentFinished(reply);
      // Thrown into the `catch` right below, so a second challenge is logged as a failed
      // authentication. It then opens the generic error modal and not the payment explanation.
      if (isChallengedAgain) throw new Error('The bank asks for another challenge');
      void logEvent(ThreeDSecureCompleteAuthSuccessAnalyticsEvent({ origin }));
      return () => settle(reply);
    } catch (error) {
      void logEvent(ThreeDSecureCompleteAuthFailureAnalyticsEvent({ origin }));
      void logEvent(ACCEPT_OFFER_FAIL, { flow });
      logFailure('AcceptOffer - PayNowError', error);
      return () => (isChallengedAgain ? openErrorModal() : handleMoveInPayNowError(error));
    }
  };
  // `payAfterChallenge` uses `settle`, which in turn uses `challenge`. This works because the
  // calls happen only after the render has defined all three.
  const challenge = useReviewChallenge({ lock, onComplete: payAfterChallenge });

  const accept = async (offerId: string | undefined, send: SendPayment) => {
    // As the function is async, this becomes a rejection that `submitPayment` handles as a failed
    // acceptance, before any request is sent.
    if (!offerId) throw new Error('There is no offer to accept');
    // The server gets the base amount, not the amount due today. Spreading `false` adds nothing,
    // so without a loan the autopay key is absent, not false.
    const data = {
      categoryType,
      paymentAmount: baseCents,
      ...(isLoan && { repaymentAutopayEnabled: isAutopayOn }),
    };
    // Held before the request goes out. `settle` releases it once the payment is finished, and
    // `submitPayment` does so when the acceptance fails.
    account.hold();
    return send(() => acceptOffer({ pathParams: { offerId }, data }), attempt);
  };

  const logPress = () => {
    void logEvent(MAKE_PAYMENT_CLICKED, { object_name: 'primary_cta' });
    void logEvent(
      PaymentReviewPayCtaClickedAnalyticsEvent({
        installment_type: planType,
        pif: planType === PaymentStatusFullInstallmentPlanType.FULL,
        payment_amount: baseCents,
        ...(isLoan && { repayment_autopay_enabled: isAutopayOn }),
      }),
    );
  };

  /** Whether this press may pay. */
  const checkCard = () => {
    // Only a move-in needs a debit card. For it, a missing card is refused as well, because
    // undefined is not `debit`.
    const isAccepted = !order.isMoveIn || order.card?.cardType === CardCardType.debit;
    if (!isAccepted) refuseCard();
    return isAccepted;
  };

  // The result says whether the user was taken to the success screen. An unfinished reply gives
  // false, whether the challenge opens or the error modal does.
  const settle = (reply: ThreeDSecureChallenge | WentThrough): boolean => {
    if (reply === WENT_THROUGH || isPaymentFinished(reply)) {
      account.release();
      handleMoveInPaymentComplete();
      return true;
    }
    if (!challenge.handle3DSResponse(reply)) openErrorModal();
    return false;
  };

  /** Resolves to true if it navigated away. */
  const submitPayment = async (send: SendPayment): Promise<boolean> => {
    // Logged before the card check, so refused presses are counted too.
    logPress();
    if (!checkCard()) return false;

    let { offerId } = order;
    try {
      // The evaluation has its own `try`: a failure here means that nothing has been accepted or
      // charged by this press, so the generic modal is enough.
      if (order.isOfferPending) {
        const outcome = await evaluateOffer();
        // Any outcome but 'done' ends the press. Only 'denied' reports that the user has left the
        // page.
        if (outcome !== 'done') return outcome === 'denied';
        // The evaluation may have replaced the offer.
        offerId = (await refetchConnection())?.offerId;
        // The page now shows the new amount, and the next press pays it.
        if (!(await order.readIsAmountUnchanged())) return false;
      }
    } catch (error) {
      logFailure('EvaluateOfferError', error);
      openErrorModal();
      return false;
    }

    try {
      const response = await accept(offerId, send);
      // `WENT_THROUGH` must skip the charge below, or the first payment could be made twice. In
      // the older flow any successful reply skips it, since the acceptance has already charged.
      if (response === WENT_THROUGH || !isMoveInNewPaymentFlowEnabled) return settle(WENT_THROUGH);
    } catch (error) {
      account.release();
      void logEvent(ACCEPT_OFFER_FAIL, { flow });
      logFailure('AcceptOfferError', error);
      // In the older flow the acceptance itself charges the card.
      const mayHaveCharged = !isMoveInNewPaymentFlowEnabled && isResponseLost(error);
      // A lost response in the older flow is explained as a payment problem with the amount due.
      // In the new flow the same error is an acceptance problem, because the charge had not
      // started.
      showFailure(
        mayHaveCharged
          ? explainPayNowFailure(t, error, dueTodayCents)
          : explainAcceptFailure(t, error),
      );
      return false;
    }

    try {
      // Called without an authentication id, as this is the first charge. The offer is already
      // accepted here, so an error is reported as a failed payment and not as a failed acceptance.
      return settle(await send(() => payNow(), attempt));
    } catch (error) {
      handleMoveInPayNowError(error);
      return false;
    }
  };

  return {
    // The button gets no result to wait for. `submitPayment` hands its boolean to the lock and
    // shows the failures it catches itself.
    pay: () => void lock.run(submitPayment),
    isPaying: lock.isBusy,
    challenge,
  };
}
