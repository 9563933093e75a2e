import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { useFullOrvaZeroDownpayment } from '@qvo/experimentation/eligibility/useFullOrvaZeroDownpayment';
import { PaymentOverlay } from '@qvo/features/makePayment/PaymentOverlay';
import { useHandleManualPayment } from '@qvo/features/makePayment/useHandleManualPayment';
import { usePaymentRunner } from '@qvo/features/makePayment/usePaymentRunner';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { AvailableActionAvailableActionsItem } from '@qvo/providers/api/codegen/schemas/availableActionAvailableActionsItem';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useInvalidatePaymentQueries } from '@qvo/providers/api/hooks/useInvalidatePaymentQueries';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { LostPaymentError } from '@qvo/providers/api/hooks/usePaymentLock';
import { formatToWeekdayMonthDay, getDateTimeFromISO } from '@qvo/utils/dates';
import { formatDollarAmount, formatToCurrencyWithCents } from '@qvo/utils/money';
import { isRentSubmitted } from '@qvo/utils/payments/isRentSubmitted';
import { waitBriefly } from '@qvo/utils/waitBriefly';

const {
  FullOrvaConfirmFailureAnalyticsEvent,
  FullOrvaConfirmSuccessAnalyticsEvent,
  FullOrvaConfirmSuccessModalDoneAnalyticsEvent,
} = AnalyticsV2.FullOrvaEvents;

async function isStartOffered(billerAccountPublicId: string) {
  const { availableActions = [] } = await callEndpoint('getAvailableActions', {
    pathParams: { billerAccountPublicId },
  });
  return availableActions.includes(AvailableActionAvailableActionsItem.START_FULFILLMENT_NO_DP);
}

/** On the plan without a first payment, confirming the schedule has the whole rent paid at once. */
export function useFullOrvaConfirmation() {
  const { t } = useTranslation('reviewPayments');
  const { logEvent } = useAnalytics();
  const { billerAccountPublicId } = useAccount();
  const { month, billStatus, billTransactionId } = useBillStatus();
  const {
    queryKey: availableActionsKey,
    canShowPayRentWithOrvaButton,
    ...plan
  } = useFullOrvaZeroDownpayment(true);
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const refreshPayments = useInvalidatePaymentQueries({ billerAccountPublicId, billTransactionId });
  const runner = usePaymentRunner(billerAccountPublicId);
  const { handleManualPayment } = useHandleManualPayment();
  const { modalRef: successRef, openModal: openSuccess, closeModal: closeSuccess } = useModalRef();
  const { modalRef: errorRef, openModal: openError, closeModal: closeError } = useModalRef();
  const [confirmed, setConfirmed] = useState<Record<string, string>>();
  const [unconfirmedAmount, setUnconfirmedAmount] = useState<number>();
  const isUnconfirmed = unconfirmedAmount !== undefined;

  const refresh = () =>
    Promise.all([invalidateQueryPrefixes([availableActionsKey]), refreshPayments()]);

  const showFailure = () => {
    void logEvent(FullOrvaConfirmFailureAnalyticsEvent());
    openError();
  };

  const confirm = (rentAmount: number | undefined, firstDueDate: string | undefined) => {
    if (confirmed || isUnconfirmed) return;
    // A link can open the review again after the rent has gone out.
    if (!canShowPayRentWithOrvaButton && isRentSubmitted(billStatus)) return leaveForHome();
    if (!billerAccountPublicId || !rentAmount) return showFailure();
    runner.pay(() => ({
      request: (authId) => handleManualPayment({ rentAmount, authId }),
      // Nothing is charged on this plan; the only sign is that the offer to start is gone.
      readBack: async () =>
        canShowPayRentWithOrvaButton && !(await isStartOffered(billerAccountPublicId)),
      onPaid: () => () => {
        void logEvent(FullOrvaConfirmSuccessAnalyticsEvent());
        setConfirmed({
          rentAmount: formatToCurrencyWithCents(rentAmount),
          firstPaymentDateString: formatToWeekdayMonthDay(getDateTimeFromISO(firstDueDate)),
        });
        openSuccess();
      },
      onFailed: (error) => () => {
        if (error instanceof LostPaymentError) setUnconfirmedAmount(rentAmount);
        showFailure();
      },
    }));
  };

  const finish = async () => {
    void logEvent(FullOrvaConfirmSuccessModalDoneAnalyticsEvent());
    await waitBriefly(refresh());
    router.dismissTo(Screens.HOME);
  };
  const leaveForHome = () => {
    void refresh();
    router.dismissTo(Screens.HOME);
  };

  const modals = (
    <>
      <UserFeedbackModal
        ref={successRef}
        testID="review-payments-confirm-full-orva-modal"
        type="success"
        title={t('fullOrvaConfirmSuccessModal.title', { month })}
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
        onCtaPress={isUnconfirmed ? leaveForHome : undefined}
        closeModal={closeError}
      />
      <PaymentOverlay runner={runner} />
    </>
  );

  return { ...plan, confirm, isConfirming: runner.isBusy, modals };
}
