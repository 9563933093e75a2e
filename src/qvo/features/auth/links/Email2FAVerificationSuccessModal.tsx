/*
 * Confirms the passed step-up in a status sheet that the parent opens through `ref`. The sheet is
 * not dismissable, so its primary button is the way out, and that only calls `closeModal`:
 * whatever should follow is up to the parent.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { ShieldCheckIcon } from '@qvo/assets/icons';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';

interface Email2FAVerificationSuccessModalProps {
  ref?: Ref<ModalHandle>;
  testID?: string;
  closeModal: () => void;
}

/** Shown after a sign-in that required an email step-up. */
export function Email2FAVerificationSuccessModal({
  ref,
  testID,
  closeModal,
}: Email2FAVerificationSuccessModalProps) {
  const { t } = useTranslation('authEmail2fa');
  return (
    <BottomSheet
      ref={ref}
      variant="status"
      testID={testID}
      icon={<ShieldCheckIcon />}
      title={t('successTitle')}
      primaryButtonText={t('successDone')}
      onPrimaryPress={closeModal}
      dismissable={false}
    />
  );
}
