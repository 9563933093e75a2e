/*
 * Tells the customer why an action was refused, putting the first failure's message, if it has
 * one, in front of a general text.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';

export interface Failure {
  message?: string;
}

export function ActionUnavailableModal({
  ref,
  failures,
}: {
  ref?: Ref<ModalHandle>;
  /**
   * May be empty, which leaves the general text alone. Entries after the first aren't shown.
   */
  failures: readonly Failure[];
}) {
  const { t } = useTranslation('actionUnavailable');
  const { modalRef, closeModal } = useOwnModal(ref);
  return (
    <BottomSheet
      ref={modalRef}
      variant="info"
      testID="action-unavailable-modal"
      title={t('header')}
      body={[failures[0]?.message, t('body')].filter(Boolean).join(' ')}
      primaryButtonText={t('cta')}
      onPrimaryPress={closeModal}
    />
  );
}
