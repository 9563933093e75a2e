/*
 * Shows a warning sheet with fixed texts and logs when it opens and when it is dismissed.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackIcon } from '@qvo/design-system/sheets/UserFeedbackIcon';

const { PifErrorModalClosedAnalyticsEvent, PifErrorModalViewedAnalyticsEvent } =
  AnalyticsV2.PaymentPlanEvents;

/**
 * The button only calls `onDone`, so the caller has to close the sheet through `ref`. The closed
 * event hangs on the dismissal rather than on the press, so a press that does not close the sheet
 * logs nothing.
 */
export function PifErrorModal({ ref, onDone }: { ref?: Ref<ModalHandle>; onDone: () => void }) {
  const { t } = useTranslation('paymentPlan');
  const { logEvent } = useAnalytics();
  return (
    <BottomSheet
      ref={ref}
      variant="status"
      testID="pif-error-modal"
      icon={<UserFeedbackIcon type="warning" size={32} />}
      title={t('pifError.title')}
      body={t('pifError.body')}
      primaryButtonText={t('pifError.ctaDone')}
      onPrimaryPress={onDone}
      onOpen={() => void logEvent(PifErrorModalViewedAnalyticsEvent())}
      onDismiss={() => void logEvent(PifErrorModalClosedAnalyticsEvent())}
    />
  );
}
