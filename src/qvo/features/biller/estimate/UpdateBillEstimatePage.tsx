/*
 * Runs the shared estimate form for one bill and confirms a save with a full-screen success modal.
 * The form is held back until the bill has been read, unlike in MultibillBillEstimateContainer,
 * which shows it at once. After a save the amount is kept in state and the modal opens over the
 * form; the modal's button is what leaves the screen.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import {
  UserFeedbackModal,
  UserFeedbackModalType,
} from '@qvo/design-system/sheets/UserFeedbackModal';
import { LoadingPage } from '@qvo/features/billConnect/LoadingPage';
import { BillNotLoaded } from '@qvo/navigation/BillNotLoaded';
import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { formatDollarAmount } from '@qvo/utils/money';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { BillEstimatePage } from './BillEstimatePage';
import { useBillEstimateForm } from './useBillEstimateForm';

const keyPrefix = 'phase1.updateBillEstimate';

export const MultiBillerUpdateBillEstimateRoute = () => (
  <UpdateBillEstimatePage
    billerAccountPublicId={useTextParams().billerAccountPublicId}
    testID="multi-biller-update-bill-estimate-screen"
  />
);

interface Props {
  billerAccountPublicId?: string;
  testID?: string;
}

/** Changes a bill's estimate from the plan review. */
function UpdateBillEstimatePage({
  billerAccountPublicId,
  testID = 'update-bill-estimate-page',
}: Props) {
  const { t } = useTranslation('multiBill', { keyPrefix });
  const status = useMultiBillStatus(billerAccountPublicId, { alone: true });
  const { bill } = status;
  const { modalRef, openModal, closeModal } = useModalRef();
  const [savedCents, setSavedCents] = useState(0);

  const estimate = useBillEstimateForm({
    bill,
    loggerName: 'UpdateBillEstimatePage',
    // The amount is stored for the modal, whose message is built from savedCents and not from the
    // live field. Returning false tells the form that no navigation has happened yet: the user is
    // still on this page until the modal's button is pressed.
    onSaved: (cents) => {
      setSavedCents(cents);
      openModal();
      return false;
    },
  });

  // useIsReadyOnce is a hook, so this test must stay ahead of the other returns, or renders would
  // run different numbers of hooks.
  if (!useIsReadyOnce(!status.isLoading))
    return <LoadingPage spinnerTestID={`${testID}-loading-spinner`} />;
  if (!bill) return <BillNotLoaded reads={[status]} />;

  // The same ID is given twice so that the page keeps it bare, rather than taking the default with
  // "-screen" at the end.
  return (
    <>
      <BillEstimatePage
        estimate={estimate}
        keyPrefix={keyPrefix}
        title={t('title', { billerName: bill.billerName ?? '' })}
        submitLabel={t('continueCta')}
        testID={testID}
        pageTestID={testID}
      />
      <UserFeedbackModal
        ref={modalRef}
        modalType={UserFeedbackModalType.FULL_SCREEN}
        type="success"
        title={t('updateSuccessModal.title')}
        message={t('updateSuccessModal.message', { amount: formatDollarAmount(savedCents) })}
        ctaText={t('updateSuccessModal.ctaLabel')}
        onCtaPress={() => goBackOr(Screens.BILLS)}
        closeModal={closeModal}
        testID={`${testID}-update-success-modal`}
      />
    </>
  );
}
