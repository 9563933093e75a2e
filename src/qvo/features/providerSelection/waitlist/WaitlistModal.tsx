/*
 * Offers a category's waitlist in a sheet, or tells the user that they are on it already. A button
 * press records a choice and closes the sheet. The sheet's `onDismiss` then settles the opening:
 * it logs a dismissal if nothing was chosen, reports a join to the parent, and clears the choice
 * for the next opening.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useRef, type Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import {
  NudgeBanner,
  NudgeBannerGraphic,
  NudgeBannerIntent,
} from '@qvo/design-system/pickers/NudgeBanner';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';

const { CcOaCategoryWaitlistClickedAnalyticsEvent } = AnalyticsV2.ControlCenterOaBillsEvents;

type Choice = 'join_waitlist' | 'dismiss';

interface Props {
  ref?: Ref<ModalHandle>;
  categoryName: string;
  categoryDisplayName: string;
  isAlreadyWaitlisted: boolean;
  /** Called once the sheet has closed after a join. */
  onJoinedWaitlist?: () => void;
}

export function WaitlistModal({
  ref,
  categoryName,
  categoryDisplayName,
  isAlreadyWaitlisted,
  onJoinedWaitlist,
}: Props) {
  const { t } = useTranslation('selectProvider', { keyPrefix: 'waitlistModal' });
  const { logEvent } = useAnalytics();
  const { modalRef, closeModal } = useOwnModal(ref);
  // A ref, because the choice must be readable at once by the close that follows in the same
  // opening, and changing it needs no new render.
  const choice = useRef<Choice>(undefined);

  /** Only the first choice of each opening counts. */
  const record = (object_name: Choice) => {
    if (choice.current) return;
    choice.current = object_name;
    void logEvent(
      CcOaCategoryWaitlistClickedAnalyticsEvent({ object_name, category_name: categoryName }),
    );
  };
  const logDismiss = () => record('dismiss');
  const handleJoinWaitlist = () => {
    record('join_waitlist');
    closeModal();
  };
  const handleSecondaryDismiss = () => {
    logDismiss();
    closeModal();
  };
  // Runs for button presses and for a sheet that is closed in another way. After a join,
  // `logDismiss` finds `join_waitlist` already recorded and does nothing, so one event is logged
  // and the callback runs. The reset must come last: earlier, it would hide the join from the
  // check above it, and without it the next opening would log nothing.
  const handleOnDismiss = () => {
    logDismiss();
    if (choice.current === 'join_waitlist') onJoinedWaitlist?.();
    choice.current = undefined;
  };

  const sheet = {
    variant: 'status',
    title: t('title', { category: categoryDisplayName }),
    onDismiss: handleOnDismiss,
    testID: 'waitlist-modal',
  } as const;

  return isAlreadyWaitlisted ? (
    <BottomSheet
      {...sheet}
      ref={modalRef}
      body={
        <NudgeBanner
          intent={NudgeBannerIntent.SUCCESS}
          graphic={NudgeBannerGraphic.ICON}
          testID="waitlist-nudge-banner"
        >
          {t('alreadyWaitlistedNudge')}
        </NudgeBanner>
      }
      primaryButtonText={t('dismissCta')}
      onPrimaryPress={handleSecondaryDismiss}
    />
  ) : (
    <BottomSheet
      {...sheet}
      ref={modalRef}
      body={t('body')}
      primaryButtonText={t('primaryCta')}
      onPrimaryPress={handleJoinWaitlist}
      secondaryButtonText={t('secondaryCta')}
      onSecondaryPress={handleSecondaryDismiss}
    />
  );
}
