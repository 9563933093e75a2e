import { Analytics } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';

interface LinkSentModalProps {
  ref?: Ref<ModalHandle>;
  testID?: string;
  closeModal: () => void;
}

/** Never reveals whether an account exists for the phone number and email. */
export function LinkSentModal({ ref, testID = 'link-sent-modal', closeModal }: LinkSentModalProps) {
  const { t } = useTranslation('accountRecovery');
  const { logEvent } = useAnalytics();
  return (
    <BottomSheet
      ref={ref}
      variant="info"
      testID={testID}
      title={t('successTitle')}
      body={t('successMessage')}
      primaryButtonText={t('successOk')}
      onPrimaryPress={() => {
        logEvent(Analytics.Events.EMAIL_LOGIN_MODAL_CTA);
        // The form stays, since no email comes until its details are right.
        closeModal();
      }}
    />
  );
}
