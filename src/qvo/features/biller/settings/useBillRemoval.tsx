import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import {
  UserFeedbackModal,
  UserFeedbackModalType,
} from '@qvo/design-system/sheets/UserFeedbackModal';
import { BillPaymentInProgressModal } from '@qvo/features/payments/BillPaymentInProgressModal';
import { usePaymentInProgress } from '@qvo/features/payments/usePaymentInProgress';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useReadNow } from '@qvo/providers/api/hooks/useReadNow';
import { findSecondPaymentDue } from '@qvo/utils/payments/findSecondPaymentDue';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';
import { isBillSubmitted } from '@qvo/utils/payments/isSubmitted';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';

import { RemoveAccountModal } from '../RemoveAccountModal';
import { openMakePayment } from '../shared/billRoutes';
import { useRemoveBillRequest } from '../useRemoveBillRequest';
import { PaymentDueModal } from './PaymentDueModal';

const { CcScreenEmptyStateBillRemovalViewedAnalyticsEvent } =
  AnalyticsV2.ControlCenterBillsInAppEvents;

interface Options {
  billerAccountPublicId: string | undefined;
  isSplitPay: boolean;
}

/** The removal of a bill, from the first warning to the result. Render `modals` with the page. */
export function useBillRemoval({ billerAccountPublicId, isSplitPay }: Options) {
  const { t } = useTranslation('billerSettings');
  const { logEvent } = useAnalytics();
  const { openOutcomeModal } = useCommonModal();
  const readNow = useReadNow();
  const { bill, isLoading: isBillLoading } = useMultiBillStatus(billerAccountPublicId);
  const schedule = usePaymentStatus(
    { billerAccountPublicId },
    { product: ProductConnectionProductType.MULTI_BILL },
  );
  const removeBill = useRemoveBillRequest(billerAccountPublicId);
  const { modalRef: inProgressRef, unlessInProgress } = usePaymentInProgress();
  const { modalRef: dueRef, openModal: openDue } = useModalRef();
  const { modalRef: removeRef, openModal: openRemove, closeModal: closeRemove } = useModalRef();
  const { modalRef: failureRef, openModal: openFailure, closeModal: closeFailure } = useModalRef();

  const findUnpaid = (rows: PaymentStatusFull[] = []) =>
    findSecondPaymentDue(
      paymentsOfBill(rows, billerAccountPublicId),
      bill && isBillSubmitted(bill) ? [bill] : [],
    );
  const unpaid = findUnpaid(schedule.data);

  const confirmRemoval = () => unlessInProgress(openRemove);
  const start = async () => {
    // A failed request must not pass for "nothing is due".
    const known = await readNow(...(billerAccountPublicId ? [schedule] : []));
    if (!known) return;
    if (findUnpaid(known[0]) && (bill?.actualBalance ?? 0) > 0) openDue();
    else await confirmRemoval();
  };

  const handlePayBalance = () =>
    openMakePayment({
      billerAccountPublicId,
      paymentId: unpaid?.id,
      rentAmount: getCurrentAmount(unpaid),
    });

  const handleRemoveAccount = async () => {
    try {
      await removeBill();
    } catch (error) {
      openFailure();
      throw error;
    }
    void logEvent(CcScreenEmptyStateBillRemovalViewedAnalyticsEvent());
    // After the last bill, the home of another product can replace this page.
    openOutcomeModal({
      type: 'success',
      title: t('removeAccountSuccessModal.title'),
      ctaText: t('removeAccountSuccessModal.ctaLabel'),
      onDismiss: () => router.dismissTo(Screens.BILLS),
      testID: 'remove-account-success-modal',
    });
  };

  const modals = (
    <>
      <PaymentDueModal
        ref={dueRef}
        payment={unpaid}
        onPayBalance={handlePayBalance}
        onRemoveAnyway={() => void confirmRemoval()}
      />
      <BillPaymentInProgressModal ref={inProgressRef} />
      <RemoveAccountModal
        ref={removeRef}
        billerName={bill?.billerName}
        isSplitPay={isSplitPay}
        onConfirm={handleRemoveAccount}
        closeModal={closeRemove}
      />
      <UserFeedbackModal
        ref={failureRef}
        modalType={UserFeedbackModalType.FULL_SCREEN}
        type="error"
        title={t('removeAccountFailureModal.title')}
        message={t('removeAccountFailureModal.description')}
        ctaText={t('removeAccountFailureModal.ctaLabel')}
        closeModal={closeFailure}
        testID="remove-account-failure-modal"
      />
    </>
  );

  return {
    /** Until both have loaded, the warning about an open payment could be missed. */
    isLoading: isBillLoading || schedule.isLoading,
    start: () => void start(),
    modals,
  };
}
