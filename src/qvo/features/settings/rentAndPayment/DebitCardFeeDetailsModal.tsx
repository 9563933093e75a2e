/*
 * Explains the bill payment fee in a sheet that a parent opens through its ref.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { Typography } from '@qvo/design-system/theme/Typography';

interface Props {
  ref?: Ref<ModalHandle>;
  /**
   * Inserted into the subtitle as given, without rounding or a percent sign added here, so both
   * are up to the caller and the translation.
   */
  billPaymentFeePercent?: number;
}

export function DebitCardFeeDetailsModal({ ref, billPaymentFeePercent }: Props) {
  const { t } = useTranslation('feeBreakdown', { keyPrefix: 'modal' });
  // Takes the caller's ref and returns the one for the sheet along with closeModal, so the close
  // button works without a callback from the parent.
  const { modalRef, closeModal } = useOwnModal(ref);
  return (
    <BottomSheet
      ref={modalRef}
      variant="info"
      testID="debit-card-fee-details-modal"
      title={t('title')}
      body={
        <Stack space={2}>
          <Typography type="body.md">
            <Typography type="body.md.bold">{t('billPaymentFee')}</Typography>
            {` ${t('billPaymentFeeSubtitle', { billPaymentFeePercentage: billPaymentFeePercent })}`}
          </Typography>
          <Typography type="body.md">{t('billPaymentFeeDescription')}</Typography>
        </Stack>
      }
      primaryButtonText={t('closeButton')}
      onPrimaryPress={closeModal}
    />
  );
}
