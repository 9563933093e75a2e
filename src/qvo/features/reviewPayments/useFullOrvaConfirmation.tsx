import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { PaymentOverlay } from '@qvo/features/makePayment/PaymentOverlay';
import { useHandleManualPayment } from '@qvo/features/makePayment/useHandleManualPayment';
import { usePaymentRunner } from '@qvo/features/makePayment/usePaymentRunner';
import { router } from '@qvo/navigation/router';
import type { Screens } from '@qvo/navigation/types';
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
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
 * Render `modals` with the page.
 */
export function useFullOrvaConfirmation(plan: Plan) {
  const { billerAccountPublicId, multiBill, month, texts, refresh, exit } = plan;
  const { t } = useTranslation(texts);
  const { logEvent } = useAnalytics();
  const runner = usePaymentRunner(billerAccountPublicId, plan.terms);
  const { handleManualPayment } = useHandleManualPayment();
  const { modalRef: successRef, openModal: openSuccess, closeModal: closeSuccess } = useModalRef();
  const { modalRef: errorRef, openModal: openError, closeModal: closeError } = useModalRef();
  // What was confirmed. It stays as it was when the bill and its payments are refetched.
  const [confirmed, setConfirmed] = useState<Record<string, string | undefined>>();
  const [unconfirmedAmount, setUnconfirmedAmount] = useState<number>();
  const isUnconfirmed = unconfirmedAmount !== undefined;

  const showFailure = () => {
    void logEvent(FullOrvaConfirmFailureAnalyticsEvent());
    openError();
  };
  const leave = () => {
    void refresh();
    router.dismissTo(exit);
  };
  const finish = async () => {
    void logEvent(FullOrvaConfirmSuccessModalDoneAnalyticsEvent());
    await waitBriefly(refresh());
    router.dismissTo(exit);
  };

  const confirm = (amount: number | undefined, firstDueDate: string | undefined) => {
    if (confirmed || isUnconfirmed) return;
    if (plan.isStarted) return leave();
    if (!billerAccountPublicId || !amount) return showFailure();
    runner.pay(() => ({
      request: (authId) => handleManualPayment({ rentAmount: amount, multiBill, authId }),
      readBack: plan.readIsStarted,
      onPaid: () => () => {
        void logEvent(FullOrvaConfirmSuccessAnalyticsEvent());
        setConfirmed({
          month,
          rentAmount: formatToCurrencyWithCents(amount),
          firstPaymentDateString: formatToWeekdayMonthDay(getDateTimeFromISO(firstDueDate)),
        });
        openSuccess();
      },
      onFailed: (error) => () => {
        if (error instanceof LostPaymentError) setUnconfirmedAmount(amount);
        showFailure();
      },
    }));
  };

  const modals = (
    <>
      <UserFeedbackModal
        ref={successRef}
        testID="review-payments-confirm-full-orva-modal"
        type="success"
        title={t('fullOrvaConfirmSuccessModal.title', { ...confirmed })}
        message={confirmed && t('fullOrvaConfirmSuccessModal.body', confirmed)}
        ctaText={t('fullOrvaConfirmSuccessModal.cta')}
        canClose={false}
        onCtaPress={finish}
        closeModal={closeSuccess}
      />
      <UserFeedbackModal
        ref={errorRef}
        testID="review-payments-error-full-orva-modal"
        type="warning"
        title={t('fullOrvaErrorModal.title')}
        message={
          isUnconfirmed
            ? t('makePayment:error.paymentFailure.unconfirmed', {
                paymentAmount: formatDollarAmount(unconfirmedAmount),
              })
            : t('fullOrvaErrorModal.body')
        }
        ctaText={t('fullOrvaErrorModal.cta')}
        canClose={!isUnconfirmed}
        onCtaPress={isUnconfirmed ? leave : undefined}
        closeModal={closeError}
      />
      <PaymentOverlay runner={runner} />
    </>
  );

  return { confirm, isConfirmed: Boolean(confirmed), isConfirming: runner.isBusy, modals };
}
