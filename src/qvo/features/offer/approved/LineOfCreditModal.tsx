/*
 * Shows an information sheet that explains the line of credit, with the caller in charge of
 * opening and closing it.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';

interface LineOfCreditModalProps {
  /**
   * The parent opens the sheet through this handle.
   */
  ref?: Ref<ModalHandle>;
  closeModal: () => void;
  /**
   * Already formatted; it is inserted into the body text as it stands.
   */
  creditLine: string;
}

export function LineOfCreditModal({ ref, closeModal, creditLine }: LineOfCreditModalProps) {
  const { t } = useTranslation('approved');
  return (
    <BottomSheet
      ref={ref}
      variant="info"
      testID="line-of-credit-modal"
      title={t('learnMoreModal.header')}
      body={t('learnMoreModal.body', { creditLine })}
      primaryButtonText={t('learnMoreModal.cta')}
      onPrimaryPress={closeModal}
    />
  );
}
