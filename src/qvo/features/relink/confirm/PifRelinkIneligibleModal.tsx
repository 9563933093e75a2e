/*
 * Presents a refused pay-in-full relink as a bottom sheet with two ways out: the main button,
 * which the confirm screen connects to canceling the account, and a link that only closes the
 * sheet.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';

interface Props {
  ref: Ref<ModalHandle>;
  /**
   * Affects the main button alone.
   */
  isLoading: boolean;
  /**
   * Confirming does not close the sheet by itself; the handler has to do that when its work ends.
   */
  onConfirm: () => void;
  closeModal: () => void;
}

/** The new property can't be paid in full through the service; a credit line needs a new account. */
export function PifRelinkIneligibleModal({ ref, isLoading, onConfirm, closeModal }: Props) {
  const { t } = useTranslation('confirmSchedule', { keyPrefix: 'pif' });
  return (
    <BottomSheet
      ref={ref}
      variant="info"
      testID="pif-relink-ineligible-modal"
      title={t('relinkIneligibleModalTitle')}
      body={t('relinkIneligibleModalBody')}
      primaryButtonText={t('relinkIneligibleModalCta')}
      primaryButtonLoading={isLoading}
      onPrimaryPress={onConfirm}
      secondaryButtonText={t('relinkIneligibleModalDismiss')}
      secondaryButtonAsLink
      onSecondaryPress={closeModal}
    />
  );
}
