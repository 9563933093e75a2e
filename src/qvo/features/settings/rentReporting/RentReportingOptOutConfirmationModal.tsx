/*
 * Asks for a confirmation before rent reporting is turned off. The parent opens it through the ref
 * and supplies both the saving and the closing; this component adds the analytics and the texts.
 */
import { Analytics } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';

import { SOURCE } from './useRentReportingPreference';

interface Props {
  ref?: Ref<ModalHandle>;
  onConfirm: () => void;
  closeModal: () => void;
}

export function RentReportingOptOutConfirmationModal({ ref, onConfirm, closeModal }: Props) {
  const { t } = useTranslation('rentReporting');
  const { logEvent } = useAnalytics();

  // The sheet closes without waiting for the save. The switch already shows the new value by then,
  // and a failure is reported by the hook's error modal.
  const handleConfirmOptOut = () => {
    void logEvent(Analytics.Events.RENT_REPORTING_OPT_OUT_CLICKED, SOURCE);
    onConfirm();
    closeModal();
  };
  const handleNevermind = () => {
    void logEvent(Analytics.Events.RENT_REPORTING_OPT_OUT_NEVERMIND_CLICKED, SOURCE);
    closeModal();
  };

  // Not dismissable, so the renter answers with one of the two buttons and each answer is logged.
  return (
    <BottomSheet
      ref={ref}
      variant="info"
      testID="rent-reporting-opt-out-confirmation-modal"
      dismissable={false}
      title={t('rentReportingOptOutHeader')}
      body={t('rentReportingOptOutDescription')}
      primaryButtonText={t('rentReportingOptOut')}
      onPrimaryPress={handleConfirmOptOut}
      secondaryButtonText={t('rentReportingOptOutNevermind')}
      onSecondaryPress={handleNevermind}
    />
  );
}
