/*
 * Lets the user pick a new day for a payment and save it. The allowed dates feed the picker, and a
 * pick updates the heading, the nudge and the host's comparison date. Saving runs through
 * useSaveDate, which ends in one of three ways: the host's onSave, the sheet that suggests another
 * date, or the error modal. The picked date lives here and stays undefined until the user chooses,
 * which is what keeps Save disabled.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { HorizontalDatePicker } from '@qvo/design-system/pickers/HorizontalDatePicker';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { DateTime, getDateTimeFromISO, getISOFormatDateString } from '@qvo/utils/dates';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { ActionsWrapper } from './ActionsWrapper';
import { getDefaultWindow } from './defaultOptions';
import { HorizontalDatePickerNudgeMessage } from './HorizontalDatePickerNudgeMessage';
import { RescheduleNudge } from './panel/RescheduleNudge';
import { SuggestADateModal } from './panel/SuggestADateModal';
import { useSaveDate } from './panel/useSaveDate';
import type { SuggestADateModalContent } from './panel/useSuggestADate';
import { PaymentDate } from './PaymentDate';
import { useDatePickerNudgeVariant } from './useDatePickerNudgeVariant';
import { useRescheduleRangeMultiMonth } from './useRescheduleRangeMultiMonth';

const { stacks } = getTheme().spacing;

const RECOMMENDED_DAY = 15;

export interface RescheduleProps {
  /**
   * Used to look up the allowed dates, whereas userPaymentPublicId identifies a repayment when the
   * new date is saved.
   */
  installmentId?: string;
  userPaymentPublicId?: string;
  category?: PaymentStatusFullCategory;
  /** When the payment is due now. */
  dueDate?: string;
  /** A picked date that goes out with the coming payment. */
  newDate?: string;
  /**
   * Called with the day of the month on each accepted pick, before anything is saved.
   */
  onSelectedDay?: (day: number) => void;
  onCancel: () => void;
  /** Gets no id when the date is sent with the coming payment. */
  onSave: (paymentDetailId?: string) => Promise<void> | void;
  /** Gets each picked date as yyyy-MM-dd, and null once nothing is pending. */
  handleUpdateComparisonDate?: (date: string | null) => void;
  /**
   * Removes the side padding around the nudge.
   */
  fullWidthMessage?: boolean;
}

/**
 * Asks for the dates with a default window of days chosen by category: 8 to 25 for a repayment, 1
 * to 4 for anything else, including no category.
 */
function useAllowedDates({ category, installmentId, dueDate }: RescheduleProps) {
  const { firstDay, lastDay } = getDefaultWindow(category);
  const { availableDates, isLoading, isError, read } = useRescheduleRangeMultiMonth(
    firstDay,
    lastDay,
    category,
    installmentId,
    dueDate,
  );
  const isReady = useIsReadyOnce(!isLoading);
  return { availableDates, isReady, isError, read };
}

/** The panel in which the user moves a payment to another day. */
export function Reschedule(props: RescheduleProps) {
  const { category, handleUpdateComparisonDate, fullWidthMessage = false } = props;
  const { t } = useTranslation('reschedule');
  const { isOrvaVozezare } = useAccount();
  const { availableDates, isReady, isError, read } = useAllowedDates(props);
  // Holds the user's own choice and not the due date, so that Save and the heading can tell a new
  // date from the one already set.
  const [picked, setPicked] = useState<DateTime>();
  // Kept in state because the sheet is mounted from the start and opened through its ref; until
  // the first suggestion it renders with no content.
  const [suggestion, setSuggestion] = useState<SuggestADateModalContent>();
  const { modalRef: errorRef, openModal: openError, closeModal: closeError } = useModalRef();
  const { modalRef: suggestRef, openModal: openSuggest, closeModal: closeSuggest } = useModalRef();
  const nudge = useDatePickerNudgeVariant({
    selectedDay: picked?.day,
    category,
    isInAppReschedule: true,
  });

  const { onSavePress, isSaving } = useSaveDate({
    date: picked && getISOFormatDateString(picked),
    category,
    userPaymentPublicId: props.userPaymentPublicId,
    // The comparison date is cleared after the host's onSave has finished. If that rejects, the
    // comparison stays.
    onSaved: async (paymentDetailId) => {
      await props.onSave(paymentDetailId);
      handleUpdateComparisonDate?.(null);
    },
    // The content is set before the sheet opens, so that it does not open with the previous
    // suggestion.
    onSuggestion: (content) => {
      setSuggestion(content);
      openSuggest();
    },
    onError: openError,
  });

  const pick = (date: DateTime) => {
    // Picks are ignored during a save, because the panel would otherwise show a date other than
    // the one being sent.
    if (isSaving) return;
    props.onSelectedDay?.(date.day);
    setPicked(date);
    handleUpdateComparisonDate?.(getISOFormatDateString(date));
  };
  // A save that is under way cannot be taken back, and its outcome shows in this panel.
  const onCancelPress = () => {
    if (isSaving) return;
    // Clears the host's comparison before leaving, since the pick will not be saved.
    handleUpdateComparisonDate?.(null);
    props.onCancel();
  };

  // This return has to stay below the hooks, which must run in the same order on every render.
  if (!isReady) {
    return (
      <Box alignX="center" paddingY={stacks.spacing_200} testID="loading-indicator">
        <LoadingSpinner size="sm" color="light" />
      </Box>
    );
  }

  // A date waiting to go out with the coming payment wins over the current due date. The first ten
  // characters are the calendar day, so '2026-07-03T00:00:00Z' becomes '2026-07-03' and a time
  // zone in the string cannot move it to a neighbouring day.
  const dueDate = getDateTimeFromISO((props.newDate ?? props.dueDate)?.slice(0, 10));
  // The user's pick comes first, then a valid due date. With neither, nothing is selected and the
  // heading asks for a date.
  const selectedDate = picked ?? (dueDate.isValid ? dueDate : undefined);
  // Finds the first 15th in the list, which can span months. A list with days 1 to 4 has none: the
  // index is then -1 and the recommended date undefined.
  const recommendedIndex = availableDates.findIndex((date) => date.day === RECOMMENDED_DAY);
  // Gives the picker its month title. An empty list falls back to the selected date's month, and
  // then to the current one.
  const firstDate = availableDates[0] ?? selectedDate ?? DateTime.now();

  // When the dates fail to load, NotLoaded takes the picker's place and the buttons remain. The
  // error modal's button runs onCancelPress, so dismissing a failed save that way also tells the
  // host to cancel.
  return (
    <Stack space={stacks.spacing_100}>
      <PaymentDate isNew={Boolean(picked)} date={selectedDate} />
      <ActionsWrapper
        onCancel={onCancelPress}
        onSave={onSavePress}
        loading={isSaving}
        disabled={!picked}
      >
        {isError ? (
          <NotLoaded reads={[read]} />
        ) : (
          <HorizontalDatePicker
            testID="reschedule-test-id"
            dates={availableDates}
            selectedDate={selectedDate}
            recommendedDate={availableDates[recommendedIndex]}
            initialScrollIndex={recommendedIndex}
            onSelectDate={pick}
            isReschedule
            showDayNames
            showMonthDisplay
            monthToDisplay={firstDate.toFormat('MMMM')}
            showDDAContent={isOrvaVozezare}
          />
        )}
        {nudge && (
          <Box
            paddingX={fullWidthMessage ? 0 : stacks.spacing_100}
            testID="date-picker-nudge-container"
          >
            <RescheduleNudge selectedDay={nudge.selectedDay} category={category}>
              <HorizontalDatePickerNudgeMessage variant={nudge} isInAppReschedule />
            </RescheduleNudge>
          </Box>
        )}
      </ActionsWrapper>
      <UserFeedbackModal
        ref={errorRef}
        testID="reschedule-user-feedback-modal"
        type="warning"
        title={t('reschedulingErrorTitle')}
        message={t('reschedulingErrorMessage')}
        ctaText={t('reschedulingErrorCTA')}
        onCtaPress={onCancelPress}
        closeModal={closeError}
      />
      <SuggestADateModal ref={suggestRef} closeModal={closeSuggest} {...suggestion} />
    </Stack>
  );
}
