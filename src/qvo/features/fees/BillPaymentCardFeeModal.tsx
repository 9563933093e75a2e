/*
 * Explains the card fee in a bottom sheet, using percentages supplied by the caller. It also takes
 * the reads those percentages come from, and shows their loading state in place of the text while
 * some are unread. The sheet can be opened through the caller's ref and is closed by its own
 * button.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread, type Read } from '@qvo/providers/api/reads';

import { useFeeNamingContext } from './useFeeNamingContext';

interface BillPaymentCardFeeModalProps {
  ref?: Ref<ModalHandle>;
  billPaymentFeePercent?: number;
  creditProcessingFeePercent?: number;
  /** What the percentages come from. */
  reads?: Read[];
  /**
   * An extra callback for the caller; the sheet dismisses itself without it.
   */
  closeModal?: () => void;
}

export function BillPaymentCardFeeModal({
  ref,
  billPaymentFeePercent,
  creditProcessingFeePercent,
  reads = [],
  closeModal,
}: BillPaymentCardFeeModalProps) {
  const { t } = useTranslation('rentAndPayment');
  const { feeNamingContext: context } = useFeeNamingContext();
  const { modalRef, closeModal: dismiss } = useOwnModal(ref);
  // One unread source is enough to hold back the whole text, since both percentages appear in the
  // same explanation.
  const unread = getUnread(...reads);
  // The context selects the variant of the text that matches the fee's current name, and the title
  // uses the same one so that the two agree.
  const text = t('billPaymentFeeCardModalFeeExplanation', {
    context,
    billPaymentFeePercent,
    creditProcessingFeePercent,
  });
  return (
    <BottomSheet
      ref={modalRef}
      variant="info"
      testID="bill-payment-card-fee-modal"
      title={t('billPaymentFeeCardModalHeader', { context })}
      body={unread.length > 0 ? <NotLoaded reads={unread} /> : text}
      primaryButtonText={t('done')}
      onPrimaryPress={() => {
        // The sheet is dismissed first, then the caller is told, if it asked to be.
        dismiss();
        closeModal?.();
      }}
    />
  );
}
