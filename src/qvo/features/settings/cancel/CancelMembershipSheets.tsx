import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { SprigEvent, useSprig } from '@qvo/features/messaging/useSprig';

import { CancelMembershipModal } from './CancelMembershipModal';
import { SettleFirstSheets } from './SettleFirstSheets';
import type { Cancellation } from './useCancelMembership';

function CancelMembershipSuccessModal({ ref }: { ref?: Ref<ModalHandle> }) {
  const { t } = useTranslation('membership');
  const { modalRef, closeModal } = useOwnModal(ref);
  const { trackAndPresentSurvey } = useSprig();
  return (
    <BottomSheet
      ref={modalRef}
      variant="info"
      testID="cancel-membership-success-modal"
      title={t('cancelMembershipSuccessHeader')}
      body={t('cancelMembershipSuccessBody')}
      primaryButtonText={t('cancelMembershipSuccessCta')}
      onPrimaryPress={() => {
        closeModal();
        void trackAndPresentSurvey({ event: SprigEvent.USER_ACCOUNT_CANCEL_CLICKED });
      }}
    />
  );
}

/** Every sheet that canceling the membership can open. */
export function CancelMembershipSheets({ cancellation }: { cancellation: Cancellation }) {
  const { t } = useTranslation('membership');
  const {
    cancelMembershipModalRef,
    cancelMembershipSuccessModalRef,
    rateLimitErrorModalRef,
    ...decision
  } = cancellation;
  return (
    <>
      <SettleFirstSheets cancellation={cancellation} />
      <CancelMembershipModal
        ref={cancelMembershipModalRef}
        startingMonthAndYear={decision.startingMonthAndYearString}
        isCancelingAccount={decision.isCancelingAccount}
        onPressConfirmCancel={() => void decision.onPressConfirmCancel()}
        onPressTurnOffRentPayments={decision.onPressTurnOffRentPayments}
      />
      <CancelMembershipSuccessModal ref={cancelMembershipSuccessModalRef} />
      <UserFeedbackModal
        ref={rateLimitErrorModalRef}
        testID="rate-limit-error-modal"
        type="warning"
        title={t('rateLimitErrorModalTitle')}
        message={t('rateLimitErrorModalMessage')}
        ctaText={t('rateLimitErrorModalButtonText')}
        closeModal={decision.closeRateLimitErrorModal}
      />
    </>
  );
}
