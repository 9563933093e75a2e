/*
 * Asks the user to confirm that a low amount really is the income for a whole year. The parent
 * owns the amount and opens the sheet through the ref; both buttons close it, but only the primary
 * one runs the callback.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { formatDollarAmount } from '@qvo/utils/money';

interface Props {
  ref?: Ref<ModalHandle>;
  /** In cents. */
  incomeAmount: number;
  onConfirmCallback: () => void;
  closeModal: () => void;
}

export function IncomeBelowThresholdModal({
  ref,
  incomeAmount,
  onConfirmCallback,
  closeModal,
}: Props) {
  const { t } = useTranslation('incomeBelowThreshold');
  // Closes without waiting for the report, whose progress and errors are shown outside this sheet.
  const confirm = () => {
    onConfirmCallback();
    closeModal();
  };
  // Not dismissable, so the user leaves it by one of its two buttons.
  return (
    <BottomSheet
      ref={ref}
      variant="info"
      dismissable={false}
      title={t('incomeBelowThresholdModalHeader', {
        incomeAmount: formatDollarAmount(incomeAmount),
      })}
      body={t('incomeBelowThresholdModalBody')}
      primaryButtonText={t('incomeBelowThresholdModalCTA')}
      onPrimaryPress={confirm}
      secondaryButtonText={t('incomeBelowThresholdModalCancel')}
      onSecondaryPress={closeModal}
      testID="income-below-threshold-modal"
    />
  );
}
