/*
 * States the monthly membership fee in an info sheet. Opening and closing are the parent's
 * business: it reaches the sheet through `ref` and supplies `closeModal`. The amount is formatted
 * before it goes into the translation, which therefore receives finished text.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { formatDollarAmount } from '@qvo/utils/money';

interface MonthlyMembershipFeeModalProps {
  ref?: Ref<ModalHandle>;
  /** In cents. */
  monthlyMembershipFeeAmount?: number;
  /**
   * Has to close the sheet itself, since the done button does nothing else.
   */
  closeModal: () => void;
}

export function MonthlyMembershipFeeModal({
  ref,
  monthlyMembershipFeeAmount,
  closeModal,
}: MonthlyMembershipFeeModalProps) {
  const { t } = useTranslation('rentAndPayment');
  return (
    <BottomSheet
      ref={ref}
      variant="info"
      testID="monthly-membership-fee-modal"
      title={t('monthlyMembershipFeeModalHeader')}
      body={t('monthlyMembershipFeeModalFeeExplanation', {
        monthlyMembershipFeeAmount: formatDollarAmount(monthlyMembershipFeeAmount),
      })}
      primaryButtonText={t('done')}
      onPrimaryPress={closeModal}
    />
  );
}
