import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useEvaluateOfferForPayInFull } from '@qvo/features/credit/useEvaluateOfferForPayInFull';
import { ThreeDSecureWebviewOrigin } from '@qvo/features/payments/threeDSecureWebviewOrigin';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import type { ThreeDSecureChallenge } from '@qvo/providers/api/codegen/models';
import { useAcceptOffer } from '@qvo/providers/api/codegen/offers/offers';
import { isPaymentFinished } from '@qvo/providers/api/codegen/payments/isPaymentFinished';
import { CardCardType } from '@qvo/providers/api/codegen/schemas/cardCardType';
import { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';
import { OrvaError } from '@qvo/providers/api/errors';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';

import { explainAcceptFailure, explainPayNowFailure, type PaymentFailure } from './paymentFailures';
import type { useMoveInAgreements } from './useMoveInAgreements';
import type { MoveInOrder } from './useMoveInOrder';
import { usePaymentCompletion } from './usePaymentCompletion';
import { usePaymentLock } from './usePaymentLock';
import { usePayNow } from './usePayNow';
import { useReviewChallenge } from './useReviewChallenge';

const { ACCEPT_OFFER_FAIL, MAKE_PAYMENT_CLICKED, MAKE_PAYMENT_ERROR } = Analytics.Events;
const { PaymentReviewPayCtaClickedAnalyticsEvent } = AnalyticsV2.OnboardingMoveInEvents;
const {
  ThreeDSecureCompleteAuthSuccessAnalyticsEvent,
  ThreeDSecureCompleteAuthFailureAnalyticsEvent,
} = AnalyticsV2.ThreeDSecureWebviewEvents;

const logger = getLogger('ReviewAndPayScreen');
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

/** Accepts the offer and makes the first payment, once for any number of presses. */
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
  const isPaidByApp = useFeatureFlag(AmplitudeFeatureFlag.MoveInNewPaymentFlow);
  const { baseCents, categoryType, dueTodayCents, isLoan, planType } = order;

  const { evaluateOffer } = useEvaluateOfferForPayInFull();
  const { refetch: refetchConnection } = useProductConnection();
  const { mutateAsync: acceptOffer } = useAcceptOffer();
  const payNow = usePayNow(order);
  const lock = usePaymentLock(order);
  const { isBusy, run } = useBusyUntilAway();
  const complete = usePaymentCompletion({ order, agreementTypes: agreements.types, isAutopayOn });

  const failToPay = (error: unknown) => {
    void logEvent(MAKE_PAYMENT_ERROR, { flow });
    logFailure('PayNowError', error);
    showFailure(explainPayNowFailure(t, error, dueTodayCents));
  };

  const payAfterChallenge = async (authId: number) => {
    const origin = ThreeDSecureWebviewOrigin.MOVE_IN;
    try {
      const reply = await lock.send(() => payNow(authId));
      if (reply !== 'paid' && !isPaymentFinished(reply)) {
        throw new Error('The bank asks for another challenge');
      }
      void logEvent(ThreeDSecureCompleteAuthSuccessAnalyticsEvent({ origin }));
      return complete;
    } catch (error) {
      void logEvent(ThreeDSecureCompleteAuthFailureAnalyticsEvent({ origin }));
      void logEvent(ACCEPT_OFFER_FAIL, { flow });
      logFailure('AcceptOffer - PayNowError', error);
      return () => (error instanceof OrvaError ? failToPay(error) : openErrorModal());
    }
  };
  const challenge = useReviewChallenge({ onComplete: payAfterChallenge });

  const accept = async (offerId: string | undefined) => {
    if (!offerId) throw new Error('There is no offer to accept');
    const data = {
      categoryType,
      paymentAmount: baseCents,
      ...(isLoan && { repaymentAutopayEnabled: isAutopayOn }),
    };
    return lock.send(() => acceptOffer({ pathParams: { offerId }, data }));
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

  /** Whether the press may go on to a payment. */
  const checkPress = async () => {
    if (order.isMoveIn && order.card?.cardType !== CardCardType.debit) {
      refuseCard();
      return false;
    }
    if (!agreements.isError) return true;
    // Nobody agrees to what could not be shown: once it shows, the next press pays.
    if (!(await agreements.reload())) openErrorModal();
    return false;
  };

  const settle = (reply: ThreeDSecureChallenge | 'paid') => {
    if (reply === 'paid' || isPaymentFinished(reply)) {
      complete();
      return true;
    }
    if (!challenge.handle3DSResponse(reply)) openErrorModal();
    return false;
  };

  /** Tells whether it has led on to another screen. */
  const submitPayment = async (): Promise<boolean> => {
    logPress();
    if (!(await checkPress())) return false;

    let { offerId } = order;
    try {
      if (await lock.isPaidAlready()) return settle('paid');
      if (order.isOfferPending) {
        const outcome = await evaluateOffer();
        if (outcome !== 'done') return outcome === 'denied';
        // Another offer may have taken the place of the one that was to be evaluated.
        offerId = (await refetchConnection())?.offerId;
      }
    } catch (error) {
      logFailure('EvaluateOfferError', error);
      openErrorModal();
      return false;
    }

    try {
      const answer = await accept(offerId);
      if (answer === 'paid' || !isPaidByApp) return settle('paid');
    } catch (error) {
      void logEvent(ACCEPT_OFFER_FAIL, { flow });
      logFailure('AcceptOfferError', error);
      showFailure(explainAcceptFailure(t, error));
      return false;
    }

    try {
      return settle(await lock.send(() => payNow()));
    } catch (error) {
      failToPay(error);
      return false;
    }
  };

  return {
    pay: () => void run(() => lock.runAlone(submitPayment)),
    isPaying: isBusy || lock.isRunning,
    challenge,
  };
}
