/*
 * Explains the property passthrough fee in an info sheet with fixed text. The parent needs to pass
 * no close function, because the sheet gets one from `useOwnModal`.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';

export function PropertyPassthroughFeeModal({ ref }: { ref?: Ref<ModalHandle> }) {
  const { t } = useTranslation('rentAndPayment');
  // The sheet takes `modalRef` and not `ref`: `closeModal` belongs to the same hook, and `ref` is
  // optional.
  const { modalRef, closeModal } = useOwnModal(ref);
  return (
    <BottomSheet
      ref={modalRef}
      variant="info"
      testID="property-passthrough-fee-modal"
      title={t('propertyPassthroughFeeModalHeader')}
      body={t('propertyPassthroughFeeModalExplanation')}
      primaryButtonText={t('done')}
      onPrimaryPress={closeModal}
    />
  );
}
