/*
 * Explains in a bottom sheet that a bill payment is under way, with one button to close it and one
 * to contact support. The owner holds `ref`, which goes through `useOwnModal`; the `closeModal`
 * from there lets both buttons close the sheet from inside.
 */
import { Analytics } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { openUrl } from '@qvo/utils/links/openUrl';
import { OrvaLink } from '@qvo/utils/links/orvaLink';

/** Why nothing can be canceled yet. `usePaymentInProgress` tells when to open it. */
export function BillPaymentInProgressModal({ ref }: { ref?: Ref<ModalHandle> }) {
  const { t } = useTranslation('billPaymentInProgress');
  const { logEvent } = useAnalytics();
  const { modalRef, closeModal } = useOwnModal(ref);
  return (
    <BottomSheet
      ref={modalRef}
      variant="info"
      testID="bill-payment-in-progress-modal"
      title={t('billPaymentInProgressHeader')}
      body={t('billPaymentInProgressBody')}
      primaryButtonText={t('billPaymentInProgressCta')}
      onPrimaryPress={closeModal}
      secondaryButtonText={t('billPaymentInProgressContactSupport')}
      onSecondaryPress={() => {
        // Logging is not awaited, so it cannot hold up the link. The sheet is told to close before
        // the support page opens.
        void logEvent(Analytics.Events.CONTACT_SUPPORT_CTA_CLICKED);
        closeModal();
        openUrl(OrvaLink.CONTACT_SUPPORT);
      }}
    />
  );
}
