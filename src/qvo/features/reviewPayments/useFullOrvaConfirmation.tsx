/*
 * Confirms the plan without a first payment and carries the single payment request from the button
 * press to the closing modal. `confirm` filters out the cases where no request may be sent, then
 * hands the request to the payment runner, whose callbacks end in `showSuccess` or `showFailure`.
 * Both log an event, set one of two state flags and open an outcome modal, and these flags keep a
 * later `confirm` from sending a second request. The caller supplies the refresh, the read-back
 * and the screen to go to, so the same flow serves the rent and a household bill.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { PaymentOverlay } from '@qvo/features/makePayment/PaymentOverlay';
import { useHandleManualPayment } from '@qvo/features/makePayment/useHandleManualPayment';
import { usePaymentRunner } from '@qvo/features/makePayment/usePaymentRunner';
import { router } from '@qvo/navigation/router';
import type { Screens } from '@qvo/navigation/types';
import { useNavigateWhenFocused } from '@qvo/navigation/useNavigateWhenFocused';
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { LostPaymentError } from '@qvo/providers/api/hooks/usePaymentLock';
import type { Read } from '@qvo/providers/api/reads';
import { formatToWeekdayMonthDay, getDateTimeFromISO } from '@qvo/utils/dates';
import { formatDollarAmount, formatToCurrencyWithCents } from '@qvo/utils/money';
import { waitBriefly } from '@qvo/utils/waitBriefly';

const {
  FullOrvaConfirmFailureAnalyticsEvent,
  FullOrvaConfirmSuccessAnalyticsEvent,
  FullOrvaConfirmSuccessModalDoneAnalyticsEvent,
} = AnalyticsV2.FullOrvaEvents;

interface Plan {
  billerAccountPublicId: string | undefined;
  /** The household bill to pay instead of the rent. */
  multiBill?: MultiBillStatus;
  payType: BillStatusOrvaVozezarePayType | undefined;
  /** The reads behind the schedule that is confirmed. */
  terms: Read[];
  month: string | undefined;
  texts: 'reviewPayments' | 'ccOaReviewPayments';
  /** Whether Orva is paying the bill already: a link can open its review again. */
  isStarted: boolean;
  /** The same, asked of the server after a lost response. */
  readIsStarted: () => Promise<boolean>;
  refresh: () => Promise<unknown>;
  /** Where the customer goes on. */
  exit: typeof Screens.HOME | typeof Screens.BILLS;
}

/**
 * On the plan without a first payment, confirming the schedule has the whole bill paid at once.
 * Render `overlay` with the page.
 */
export function useFullOrvaConfirmation(plan: Plan) {
  const { billerAccountPublicId, multiBill, month, texts, refresh, exit } = plan;
  const { t } = useTranslation(texts);
  const { logEvent } = useAnalytics();
  const runner = usePaymentRunner(billerAccountPublicId, plan.terms);
  const { handleManualPayment } = useHandleManualPayment();
  const { openOutcomeModal } = useCommonModal();
  const navigateWhenFocused = useNavigateWhenFocused();
  const [isConfirmed, setIsConfirmed] = useState(false);
  const [isUnconfirmed, setIsUnconfirmed] = useState(false);

  // Starts the refresh without waiting for it, unlike `finish`. It serves the two cases in which
  // this page has no success of its own to show: the payment had already started, or its result is
  // unknown.
  const leave = () => {
    void refresh();
    navigateWhenFocused(() => router.dismissTo(exit));
  };
  const finish = async () => {
    void logEvent(FullOrvaConfirmSuccessModalDoneAnalyticsEvent());
    // The refresh goes through `waitBriefly` before leaving, so the exit screen has a chance to
    // open with new data.
    await waitBriefly(refresh());
    navigateWhenFocused(() => router.dismissTo(exit));
  };

  // The part of a key before the colon is an i18next namespace, so the card texts do not come from
  // `plan.texts`. With a `multiBill` the title key is `ccOaPaymentSuccess:virtualCard.title`,
  // without one it is `oaPaymentSuccess:virtualCard.title`.
  const describeSuccess = (amount: number, firstDueDate: string | undefined) => {
    if (plan.payType === BillStatusOrvaVozezarePayType.VIRTUAL_CARD) {
      // The customer still has to pay the bill with the card.
      const card = `${multiBill ? 'ccOaPaymentSuccess' : 'oaPaymentSuccess'}:virtualCard`;
      return {
        title: t(`${card}.title`),
        message: t(`${card}.description`, { fullPaymentAmount: formatDollarAmount(amount) }),
      };
    }
    return {
      title: t('fullOrvaConfirmSuccessModal.title', { month }),
      message: t('fullOrvaConfirmSuccessModal.body', {
        rentAmount: formatToCurrencyWithCents(amount),
        firstPaymentDateString: formatToWeekdayMonthDay(getDateTimeFromISO(firstDueDate)),
      }),
    };
  };
  const showSuccess = (amount: number, firstDueDate: string | undefined) => {
    void logEvent(FullOrvaConfirmSuccessAnalyticsEvent());
    // Set before the modal opens, so that `confirm` does nothing from the next render on.
    setIsConfirmed(true);
    openOutcomeModal({
      testID: 'review-payments-confirm-full-orva-modal',
      type: 'success',
      ...describeSuccess(amount, firstDueDate),
      ctaText: t('fullOrvaConfirmSuccessModal.cta'),
      canClose: false,
      onCtaPress: finish,
    });
  };
  // An amount means that the result is unknown, no amount means a plain failure. After a plain
  // failure the modal can be closed and both flags stay false, so the customer can confirm again.
  // With an amount the modal cannot be closed, its button runs `leave`, and `confirm` stays
  // blocked, because a second request might pay the bill twice.
  const showFailure = (unconfirmedAmount?: number) => {
    void logEvent(FullOrvaConfirmFailureAnalyticsEvent());
    const isUnknown = unconfirmedAmount !== undefined;
    setIsUnconfirmed(isUnknown);
    openOutcomeModal({
      testID: 'review-payments-error-full-orva-modal',
      type: 'warning',
      title: t('fullOrvaErrorModal.title'),
      message: isUnknown
        ? t('makePayment:error.paymentFailure.unconfirmed', {
            paymentAmount: formatDollarAmount(unconfirmedAmount),
          })
        : t('fullOrvaErrorModal.body'),
      ctaText: t('fullOrvaErrorModal.cta'),
      canClose: !isUnknown,
      onCtaPress: isUnknown ? leave : undefined,
    });
  };

  const confirm = (amount: number | undefined, firstDueDate: string | undefined) => {
    // The order of the checks matters: a finished or unknown attempt ends here, before anything
    // can navigate or open another modal.
    if (isConfirmed || isUnconfirmed) return;
    if (plan.isStarted) return leave();
    // An amount of 0 is treated like a missing one: the plain failure modal opens and no request
    // is sent.
    if (!billerAccountPublicId || !amount) return showFailure();
    // `onPaid` and `onFailed` return the function that opens the modal instead of opening it
    // themselves, which leaves the moment to the runner. Only a `LostPaymentError` passes the
    // amount on, so any other error gives the plain failure.
    runner.pay(() => ({
      request: (authId) => handleManualPayment({ rentAmount: amount, multiBill, authId }),
      readBack: plan.readIsStarted,
      onPaid: () => () => showSuccess(amount, firstDueDate),
      onFailed: (error) => () =>
        showFailure(error instanceof LostPaymentError ? amount : undefined),
    }));
  };

  const overlay = <PaymentOverlay runner={runner} />;
  return { confirm, isConfirmed, isConfirming: runner.isBusy, overlay };
}
