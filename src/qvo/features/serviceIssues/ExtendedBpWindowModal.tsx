/*
 * Shows an info sheet with two paragraphs, the first of which names the month of `bpEndDate`. The
 * parent opens it through `ref`, and the sheet logs an event when it opens and another when its
 * button is pressed.
 */
import { Analytics } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { ObjectType } from '@qvo/analytics/eventValues';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { getEasternDay, getFullMonthName } from '@qvo/utils/dates';

interface Props {
  ref?: Ref<ModalHandle>;
  /**
   * Goes through `getEasternDay` before the month is named, so the text follows that day and not
   * the device's time zone.
   */
  bpEndDate: string;
}

export function ExtendedBpWindowModal({ ref, bpEndDate }: Props) {
  const { t } = useTranslation('extendedBpWindow');
  const { logEvent } = useAnalytics();
  // The sheet needs its own handle to close itself, while the parent's `ref` must still reach it.
  const { modalRef, closeModal } = useOwnModal(ref);

  return (
    <BottomSheet
      ref={modalRef}
      variant="info"
      title={t('modalTitle')}
      body={`${t('modalBodyOne', { month: getFullMonthName(getEasternDay(bpEndDate)) })}\n\n${t('modalBodyTwo')}`}
      primaryButtonText={t('modalCta')}
      onPrimaryPress={() => {
        // Not awaited, so the sheet closes without waiting for the event to be logged.
        void logEvent(Analytics.Events.EXTENDED_BP_WINDOW_MODAL_CLICKED, {
          object_name: ObjectType.PRIMARY_CTA,
        });
        closeModal();
      }}
      onOpen={() => logEvent(Analytics.Events.EXTENDED_BP_WINDOW_MODAL_VIEWED)}
      testID="extended-bp-window-modal"
    />
  );
}
