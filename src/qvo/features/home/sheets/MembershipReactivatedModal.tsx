/*
 * Confirms that a membership is active again, logs when the sheet is seen and when its button is
 * pressed, and closes itself.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { CtaType } from '@qvo/analytics/eventValues';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { CheckCircleGreenIcon } from '@qvo/assets/icons';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';

export function MembershipReactivatedModal({
  ref,
  testID,
}: {
  ref?: Ref<ModalHandle>;
  testID: string;
}) {
  const { t } = useTranslation('accountState', { keyPrefix: 'membershipReactivationModal' });
  const { logEvent } = useAnalytics();
  // The caller opens the sheet through its own ref, while this hook supplies the close function
  // used inside, so no close callback is needed as a prop.
  const { modalRef, closeModal } = useOwnModal(ref);
  const events = AnalyticsV2.MmfEnforcementEvents;

  return (
    <BottomSheet
      ref={modalRef}
      variant="status"
      icon={<CheckCircleGreenIcon width={32} height={32} />}
      title={t('title')}
      body={t('description')}
      primaryButtonText={t('ctaLabel')}
      onPrimaryPress={() => {
        // The log call is not awaited, so a slow request does not hold the sheet open.
        void logEvent(
          events.MembershipReactivatedModalClickedAnalyticsEvent({ object_name: CtaType.DONE }),
        );
        closeModal();
      }}
      onOpen={() => logEvent(events.MembershipReactivatedModalViewedAnalyticsEvent())}
      testID={testID}
    />
  );
}
