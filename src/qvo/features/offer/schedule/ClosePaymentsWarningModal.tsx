/*
 * Warns in a bottom sheet that the selected payment day is close to another payment and offers a
 * recommended day. The user can go back to choose another day or keep the selected one; either
 * choice is logged before the parent is told. The sheet holds no state of its own: the parent
 * supplies both days and the callbacks, and controls the sheet through `ref`.
 */
import { Analytics } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import {
  Nudge28Image,
  Nudge29Image,
  Nudge30Image,
  Nudge31Image,
  type Drawing,
} from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { ordinalSuffixFor } from '@qvo/utils/dates';

const { stacks } = getTheme().spacing;
const {
  CUSTOMIZE_YOUR_SCHEDULE_CLOSE_PAYMENTS_MODAL_CHOOSE_ANOTHER_DAY,
  CUSTOMIZE_YOUR_SCHEDULE_CLOSE_PAYMENTS_MODAL_CONTINUE,
  CUSTOMIZE_YOUR_SCHEDULE_CLOSE_PAYMENTS_MODAL_DISMISSED,
} = Analytics.Events;

/**
 * Only days 28 to 31 have a picture. For another day, such as 27, the lookup gives undefined and
 * the sheet leaves the picture out.
 */
const pictures: Partial<Record<number, Drawing>> = {
  28: Nudge28Image,
  29: Nudge29Image,
  30: Nudge30Image,
  31: Nudge31Image,
};

interface ClosePaymentsWarningModalProps {
  ref?: Ref<ModalHandle>;
  selectedDay: number;
  recommendedDay: number;
  /**
   * Called only after choosing another day, not after continuing.
   */
  closeModal: () => void;
  onChooseAnotherDay: () => void;
  /**
   * The sheet does not close itself after this call, so closing it or leaving the screen is up to
   * the parent.
   */
  onContinueWithDate: () => void;
}

export function ClosePaymentsWarningModal({
  ref,
  selectedDay,
  recommendedDay,
  closeModal,
  onChooseAnotherDay,
  onContinueWithDate,
}: ClosePaymentsWarningModalProps) {
  const { t } = useTranslation('customizeYourSchedule');
  const { logEvent } = useAnalytics();
  const Picture = pictures[selectedDay];
  // Every event carries both days, so a choice can be compared with the recommendation. `void`
  // drops the promise, so a press does not wait for the logging.
  const log = (event: string) => void logEvent(event, { selectedDay, recommendedDay });

  return (
    <BottomSheet
      ref={ref}
      variant="custom"
      testID="close-payments-warning-modal"
      onDismiss={() => log(CUSTOMIZE_YOUR_SCHEDULE_CLOSE_PAYMENTS_MODAL_DISMISSED)}
    >
      <Stack space={stacks.spacing_100} padding={stacks.spacing_150}>
        {Picture && (
          <Stack align="center">
            <Picture />
          </Stack>
        )}
        <Typography type="page.title" align="center">
          {t('closePaymentsModalTitle')}
        </Typography>
        <Typography align="center">
          {t('closePaymentsModalMessage', { recommendedDay: ordinalSuffixFor(recommendedDay) })}
        </Typography>
        <Button
          testID="choose-another-day-button"
          label={t('closePaymentsModalPrimaryButton')}
          onPress={() => {
            // The parent hears of the choice while the sheet is still open; closing comes last.
            log(CUSTOMIZE_YOUR_SCHEDULE_CLOSE_PAYMENTS_MODAL_CHOOSE_ANOTHER_DAY);
            onChooseAnotherDay();
            closeModal();
          }}
        />
        <Button
          color="secondary"
          testID="continue-with-date-button"
          label={t('closePaymentsModalSecondaryButton', {
            selectedDay: ordinalSuffixFor(selectedDay),
          })}
          onPress={() => {
            // Logged first, so the event is on its way before the parent acts on the decision.
            log(CUSTOMIZE_YOUR_SCHEDULE_CLOSE_PAYMENTS_MODAL_CONTINUE);
            onContinueWithDate();
          }}
        />
      </Stack>
    </BottomSheet>
  );
}
