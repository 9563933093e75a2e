/*
 * Shows how a charge ended, using state held by `useMakeInstallmentPayment`. The error modal is
 * opened through its ref, while the result modal follows from `outcome` being set.
 */
import { useTranslation } from 'react-i18next';

import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { InstallmentPaymentModal } from '@qvo/features/makePayment/InstallmentPaymentModal';

import { useMakeInstallmentPayment } from './useMakeInstallmentPayment';

interface InstallmentOutcomeModalsProps {
  charge: ReturnType<typeof useMakeInstallmentPayment>;
  maskMessageForSessionReplay?: boolean;
}

export function InstallmentOutcomeModals({ charge, ...errorModal }: InstallmentOutcomeModalsProps) {
  const { t } = useTranslation('makePayment');
  const { failure, outcome, errorModalRef } = charge;
  // After a lost response the error modal cannot be dismissed, and its button leaves for home,
  // because the charge may have succeeded and a second try here could pay twice. Other failures
  // can be closed.
  return (
    <>
      <UserFeedbackModal
        {...errorModal}
        ref={errorModalRef}
        testID="installment-payment-error-modal"
        type={failure?.type}
        title={failure?.title}
        message={failure?.message}
        ctaText={t('successModal.button')}
        canClose={!failure?.isLost}
        onCtaPress={failure?.isLost ? charge.leaveAfterLostResponse : undefined}
        closeModal={charge.closeErrorModal}
      />
      <InstallmentPaymentModal
        {...outcome}
        testID="installment-payment-success-modal"
        visible={outcome !== undefined}
        onClose={() => void charge.closeResult()}
      />
    </>
  );
}
