import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';

import { useFeeNamingContext } from './useFeeNamingContext';

interface BillPaymentCardFeeModalProps {
  ref?: Ref<ModalHandle>;
  billPaymentFeePercent?: number;
  creditProcessingFeePercent?: number;
  closeModal?: () => void;
}

export function BillPaymentCardFeeModal({
  ref,
  billPaymentFeePercent,
  creditProcessingFeePercent,
  closeModal,
}: BillPaymentCardFeeModalProps) {
  const { t } = useTranslation('rentAndPayment');
  const { feeNamingContext: context } = useFeeNamingContext();
  const { modalRef, closeModal: dismiss } = useOwnModal(ref);
  return (
    <BottomSheet
      ref={modalRef}
      variant="info"
      testID="bill-payment-card-fee-modal"
      title={t('billPaymentFeeCardModalHeader', { context })}
      body={t('billPaymentFeeCardModalFeeExplanation', {
        context,
        billPaymentFeePercent,
        creditProcessingFeePercent,
      })}
      primaryButtonText={t('done')}
      onPrimaryPress={() => {
        dismiss();
        closeModal?.();
      }}
    />
  );
}
