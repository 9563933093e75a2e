/*
 * Explains the first payment in an info sheet, with default texts that the caller can replace one
 * by one.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';

interface FirstPaymentInfoModalProps {
  ref?: Ref<ModalHandle>;
  title?: string;
  description?: string;
  primaryButtonText?: string;
  secondaryButtonText?: string;
  secondaryButtonAsLink?: boolean;
}

/**
 * The secondary button's props have no defaults; they are gathered and passed on as they come.
 */
export function FirstPaymentInfoModal({
  ref,
  title,
  description,
  primaryButtonText,
  ...secondaryButton
}: FirstPaymentInfoModalProps) {
  const { t } = useTranslation('customizeYourSchedule');
  // The caller opens the sheet through its ref, while closeModal lets the sheet's own buttons
  // close it from in here.
  const { modalRef, closeModal } = useOwnModal(ref);
  // The ?? operator falls back on undefined or null, so an empty text from the caller is kept.
  return (
    <BottomSheet
      ref={modalRef}
      variant="info"
      testID="first-payment-info-modal"
      title={title ?? t('firstPaymentInfoModal.title')}
      body={description ?? t('firstPaymentInfoModal.description')}
      primaryButtonText={primaryButtonText ?? t('firstPaymentInfoModal.cta')}
      onPrimaryPress={closeModal}
      onSecondaryPress={closeModal}
      {...secondaryButton}
    />
  );
}
