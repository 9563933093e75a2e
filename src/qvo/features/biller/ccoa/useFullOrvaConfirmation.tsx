/*
 * Confirms a payment plan under a lock and reports the outcome in one of two sheets. The payment
 * is sent unless the bill has already started, and the lock gets a way to read the bill's state
 * back from the server. On success the values shown in the sheet are stored first and the bill
 * queries refreshed after, and that stored state also stops a second confirmation. Leaving through
 * the sheet's button refreshes the account as well and returns to the bills.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { useFullOrvaZeroDownpayment } from '@qvo/experimentation/eligibility/useFullOrvaZeroDownpayment';
import { useHandleManualPayment } from '@qvo/features/makePayment/useHandleManualPayment';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useStayOnScreen } from '@qvo/navigation/useStayOnScreen';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { isPaymentFinished } from '@qvo/providers/api/codegen/payments/isPaymentFinished';
import { MultiBillStatusBillStatusGeneral } from '@qvo/providers/api/codegen/schemas/multiBillStatusBillStatusGeneral';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { useInvalidateMultiBillQueries } from '@qvo/providers/api/hooks/useInvalidateMultiBillQueries';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import {
  usePaymentLock,
  WENT_THROUGH,
  type SendPayment,
} from '@qvo/providers/api/hooks/usePaymentLock';
import {
  formatToWeekdayMonthDay,
  getDateTimeFromISO,
  getMonthNameFromDate,
} from '@qvo/utils/dates';
import { formatToCurrencyWithCents } from '@qvo/utils/money';

const {
  FullOrvaConfirmSuccessAnalyticsEvent,
  FullOrvaConfirmFailureAnalyticsEvent,
  FullOrvaConfirmSuccessModalDoneAnalyticsEvent,
} = AnalyticsV2.FullOrvaEvents;
const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;

/**
 * Typed to hold undefined so that a missing bill or status can be looked up directly; it is simply
 * not found.
 */
const STARTED: readonly (string | undefined)[] = [
  MultiBillStatusBillStatusGeneral.SUBMITTED,
  MultiBillStatusBillStatusGeneral.COMPLETE,
];

interface Options {
  billerAccountPublicId: string | undefined;
  amountCents: number;
  payments: PaymentStatusFull[];
}

/** A plan without a first payment is confirmed at once. Render `modals` with the page. */
export function useFullOrvaConfirmation({ billerAccountPublicId, amountCents, payments }: Options) {
  const { t } = useTranslation('ccOaReviewPayments');
  const { logEvent } = useAnalytics();
  const { bill, refetch } = useMultiBillStatus(billerAccountPublicId);
  const account = useFullOrvaZeroDownpayment(true);
  const { handleManualPayment } = useHandleManualPayment();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const invalidateMultiBillQueries = useInvalidateMultiBillQueries();
  const { modalRef: successRef, openModal: openSuccess, closeModal: closeSuccess } = useModalRef();
  const { modalRef: errorRef, openModal: openError, closeModal: closeError } = useModalRef();
  // What was confirmed. It stays as it was when the bill and its payments are refetched.
  const [confirmed, setConfirmed] = useState<Record<string, string>>();

  // The key is built from the biller account, so attempts for the same account share it and those
  // for another account do not.
  const lock = usePaymentLock({ key: `payment:${billerAccountPublicId}` });
  useStayOnScreen(lock.holdsScreen);

  // With throwOnError a failed read rejects instead of looking like a bill that hasn't started.
  // The entry is looked up in the fresh data, because the bill in this closure is from an earlier
  // render.
  const readBack = async () => {
    const { data } = await refetch({ throwOnError: true });
    const latest = data?.find((entry) => entry.billerAccountPublicId === billerAccountPublicId);
    return STARTED.includes(latest?.billStatusGeneral);
  };

  // A bill that has already started counts as paid and nothing is sent. Otherwise a rejected send
  // becomes undefined, so errors and empty results take the same failure path below.
  const pay = async (send: SendPayment) => {
    // The schedule is a preview, so it looks the same after the plan has been confirmed.
    const response = STARTED.includes(bill?.billStatusGeneral)
      ? WENT_THROUGH
      : await send(() => handleManualPayment({ rentAmount: amountCents, multiBill: bill }), {
          readBack,
        }).catch(() => undefined);
    // WENT_THROUGH is a marker and not a payment, so it is ruled out before the response is
    // checked for being finished. On failure nothing is stored, and the user can try again.
    if (!response || (response !== WENT_THROUGH && !isPaymentFinished(response))) {
      void logEvent(FullOrvaConfirmFailureAnalyticsEvent());
      openError();
      return false;
    }
    // Has to come before the refresh below, which may change the bill and payments these values
    // are taken from. The date is that of the first array entry, so the caller must pass the
    // earliest payment first.
    setConfirmed({
      month: getMonthNameFromDate(bill?.billDueDate) ?? '',
      rentAmount: formatToCurrencyWithCents(amountCents),
      firstPaymentDateString: formatToWeekdayMonthDay(getDateTimeFromISO(payments[0]?.dueDate)),
    });
    void logEvent(FullOrvaConfirmSuccessAnalyticsEvent());
    openSuccess();
    // Not only on "Done": the sheet can be swiped away.
    await invalidateMultiBillQueries();
    return false;
  };

  // Both refreshes are awaited before leaving. The account query is refreshed here and not right
  // after the payment, where only the bill queries are.
  const handleCloseFullOrvaSuccessModal = async () => {
    void logEvent(FullOrvaConfirmSuccessModalDoneAnalyticsEvent());
    await Promise.all([invalidateQueryPrefixes([account.queryKey]), invalidateMultiBillQueries()]);
    router.dismissTo(Screens.BILLS);
  };

  // With the account's flag set, no down payment and two repayments make such a plan; no down
  // payment and a single repayment do not.
  const count = (wanted: string) => payments.filter(({ category }) => category === wanted).length;
  // The account's flag is judged on its current biller account, which may be the rent.
  const hasFullOrvaPlan =
    account.isFullOrvaUser && count(DOWN_PAYMENT) === 0 && count(REPAYMENT) > 1;

  // Before a confirmation the spread of undefined adds no values, so the texts can be rendered
  // while the sheet is closed.
  const modals = (
    <>
      <UserFeedbackModal
        ref={successRef}
        type="success"
        title={t('fullOrvaConfirmSuccessModal.title', { ...confirmed })}
        message={t('fullOrvaConfirmSuccessModal.body', { ...confirmed })}
        messageAlign="center"
        ctaText={t('fullOrvaConfirmSuccessModal.cta')}
        onCtaPress={handleCloseFullOrvaSuccessModal}
        closeModal={closeSuccess}
        testID="review-payments-confirm-full-orva-modal"
      />
      <UserFeedbackModal
        ref={errorRef}
        type="warning"
        title={t('fullOrvaErrorModal.title')}
        message={t('fullOrvaErrorModal.body')}
        messageAlign="center"
        ctaText={t('fullOrvaErrorModal.cta')}
        closeModal={closeError}
        testID="review-payments-error-full-orva-modal"
      />
    </>
  );

  // After a success, pressing confirm again reopens the success sheet and sends nothing. The flag
  // also holds from then on, even if refetched payments no longer look like such a plan.
  return {
    isFullOrvaUser: hasFullOrvaPlan || Boolean(confirmed),
    isConfirming: lock.isBusy,
    confirm: confirmed ? openSuccess : () => void lock.run(pay),
    modals,
  };
}
