/*
 * Shows an info sheet about credit usage, whose button logs the press and then closes it. A parent
 * opens the sheet through the ref it passes in; useOwnModal takes that ref and returns the one for
 * BottomSheet together with closeModal. The logging hook is exported so that other clicks on a
 * rent payment can share its event and category.
 */
import { Analytics } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { TransactionDetailsEvent } from '@qvo/analytics/eventValues';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';

export function useLogRentPaymentClick() {
  const { logEvent } = useAnalytics();
  return (object_name: string) =>
    void logEvent(Analytics.Events.TRANSACTION_DETAILS_CLICKED, {
      object_name,
      transaction_category: 'rent_payment',
    });
}

export function CreditUsageModal({ ref }: { ref?: Ref<ModalHandle> }) {
  const { t } = useTranslation('rentTransactionDetails');
  const logClick = useLogRentPaymentClick();
  const { modalRef, closeModal } = useOwnModal(ref);
  return (
    <BottomSheet
      ref={modalRef}
      variant="info"
      testID="credit-usage-modal"
      title={t('creditUsageModalTitle')}
      body={t('creditUsageModalBody')}
      primaryButtonText={t('creditUsageModalCTA')}
      onPrimaryPress={() => {
        logClick(TransactionDetailsEvent.CREDIT_USAGE_MODAL_CTA);
        closeModal();
      }}
    />
  );
}
