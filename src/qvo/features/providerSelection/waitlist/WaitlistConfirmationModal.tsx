/*
 * Shows the status sheet that confirms a joined waitlist. The parent holds the sheet through
 * `ref`, while its single button closes it from inside.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { CheckCircleGreenIcon } from '@qvo/assets/icons';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';

export function WaitlistConfirmationModal({ ref }: { ref?: Ref<ModalHandle> }) {
  const { t } = useTranslation('selectProvider', { keyPrefix: 'waitlistModal' });
  // The hook joins the parent's ref to the sheet's own, so the sheet must get `modalRef` and not
  // `ref`.
  const { modalRef, closeModal } = useOwnModal(ref);
  return (
    <BottomSheet
      ref={modalRef}
      variant="status"
      icon={<CheckCircleGreenIcon width={32} height={32} />}
      title={t('confirmationTitle')}
      body={t('confirmationBody')}
      primaryButtonText={t('confirmationCta')}
      onPrimaryPress={closeModal}
      testID="waitlist-confirmation-modal"
    />
  );
}
