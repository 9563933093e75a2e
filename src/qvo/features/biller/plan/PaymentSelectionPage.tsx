/*
 * Offers the two plans for a bill and saves the one picked. It waits for the plan data behind a
 * loading page, then shows a not-loaded page if any read is missing. An unchanged plan leaves at
 * once, while a saved change first opens a success modal, whose button does the leaving. A failed
 * change opens the shared error modal and keeps the selection in place.
 */
import { useTranslation } from 'react-i18next';

import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import {
  UserFeedbackModal,
  UserFeedbackModalType,
} from '@qvo/design-system/sheets/UserFeedbackModal';
import { LoadingPage } from '@qvo/features/billConnect/LoadingPage';
import { PAYMENT_PLAN } from '@qvo/features/billConnect/PAYMENT_PLAN';
import { PaymentSelection } from '@qvo/features/billConnect/PaymentSelection';
import { BillNotLoaded } from '@qvo/navigation/BillNotLoaded';
import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { useLeaveAfterSave } from '../shared/useLeaveAfterSave';
import { usePlanChange } from './usePlanChange';

export const MultiBillerPaymentSelectionRoute = () => (
  <PaymentSelectionPage
    billerAccountPublicId={useTextParams().billerAccountPublicId}
    testID="multi-biller-payment-selection-screen"
  />
);

interface Props {
  billerAccountPublicId?: string;
  /**
   * Also the prefix for the test ids of the loading spinner and the success modal.
   */
  testID?: string;
}

/** Changes a bill's plan from the plan review. */
function PaymentSelectionPage({
  billerAccountPublicId,
  testID = 'multi-bill-payment-selection-page',
}: Props) {
  const { t } = useTranslation('multiBill', { keyPrefix: 'paymentSelection.updateSuccessModal' });
  const { currentPlan, canSplit, billPayFeePercent, isLoading, unread, changePlan } =
    usePlanChange(billerAccountPublicId);
  const status = useMultiBillStatus(billerAccountPublicId, { alone: true });
  const { openErrorModal } = useCommonModal();
  const { isBusy, run } = useBusyUntilAway();
  const leave = useLeaveAfterSave();
  const { modalRef, openModal: openSuccess, closeModal } = useModalRef();
  const isReady = useIsReadyOnce(!isLoading);

  // Comes before the unread check because reads can be unread simply for not having arrived, which
  // would otherwise show the not-loaded page during the first load.
  if (!isReady) return <LoadingPage spinnerTestID={`${testID}-loading-spinner`} />;
  if (unread.length > 0) return <PageNotLoaded reads={unread} />;
  if (!status.bill) return <BillNotLoaded reads={[status]} />;

  const handleContinue = async (plan: PAYMENT_PLAN) => {
    // `currentPlan` can be undefined while the selection starts at pay in full. Continuing with
    // that choice then doesn't match here and is sent to `changePlan`.
    if (plan === currentPlan) return leave();
    // Backs up `splitPayDisabled` on the selection: even if split pay is submitted, nothing is
    // sent and the page stays.
    if (plan === PAYMENT_PLAN.SPLIT_PAY && !canSplit) return false;
    // Both outcomes end in false, as the page stays beneath the modal until the user acts on it.
    if (await changePlan(plan)) openSuccess();
    else openErrorModal();
    return false;
  };

  return (
    <>
      <PaymentSelection
        initialValue={currentPlan ?? PAYMENT_PLAN.PAY_IN_FULL}
        splitPayDisabled={!canSplit}
        billPayFeePercent={billPayFeePercent}
        isCtaLoading={isBusy}
        onContinue={(plan) => void run(() => handleContinue(plan))}
        testID={testID}
      />
      <UserFeedbackModal
        ref={modalRef}
        modalType={UserFeedbackModalType.FULL_SCREEN}
        type="success"
        title={t('title')}
        ctaText={t('ctaLabel')}
        onCtaPress={() => goBackOr(Screens.BILLS)}
        closeModal={closeModal}
        testID={`${testID}-update-success-modal`}
      />
    </>
  );
}
