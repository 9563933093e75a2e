/*
 * Wraps the horizontal date picker for layouts that show it in a card of their own, and replaces
 * it with the read's notice when the days could not be loaded. The picker is tied to the form by
 * the field name paymentDay, while onSelectDate serves the parent's logging and warning.
 */
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { HorizontalDatePicker } from '@qvo/design-system/pickers/HorizontalDatePicker';
import { getTheme } from '@qvo/design-system/theme/theme';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import type { DateTime } from '@qvo/utils/dates';
import { HorizontalDatePickerNudgeMessage } from '@qvo/features/reschedule/HorizontalDatePickerNudgeMessage';
import type { DatePickerNudgeVariant } from '@qvo/features/reschedule/useDatePickerNudgeVariant';
import type { useRescheduleRangeMultiMonth } from '@qvo/features/reschedule/useRescheduleRangeMultiMonth';

import { RECOMMENDED_DAY } from './repaymentDay';

const { stacks } = getTheme().spacing;

export interface RepaymentDayPickerProps {
  /**
   * Derived from the hook's return type, so a change to the hook shows up here as a type error.
   */
  range: ReturnType<typeof useRescheduleRangeMultiMonth>;
  nudge?: DatePickerNudgeVariant;
  onSelectDate: (date: DateTime) => void;
  scrollCenterOffset?: number;
  testID: string;
  nudgeTestID: string;
}

export function RepaymentDayPicker({
  range: { dayNumbers, getRescheduleDateFromDay, isError, read },
  nudge,
  onSelectDate,
  scrollCenterOffset,
  testID,
  nudgeTestID,
}: RepaymentDayPickerProps) {
  // Without this the picker would be drawn from a window that failed to load.
  if (isError) return <NotLoaded reads={[read]} />;
  // A window without the recommended day gives indexOf -1, and Math.max turns that into 0, the
  // first cell. The nudge takes no space when there is no variant.
  return (
    <Stack space={stacks.spacing_50}>
      <HorizontalDatePicker
        name="paymentDay"
        testID={testID}
        hideDefaultHeader
        dayNumbers={dayNumbers}
        getRescheduleDateFromDay={getRescheduleDateFromDay}
        recommendedDate={getRescheduleDateFromDay(RECOMMENDED_DAY)}
        initialScrollIndex={Math.max(0, dayNumbers.indexOf(RECOMMENDED_DAY))}
        scrollCenterOffset={scrollCenterOffset}
        onSelectDate={onSelectDate}
      />
      {nudge && (
        <Box testID={nudgeTestID}>
          <HorizontalDatePickerNudgeMessage variant={nudge} />
        </Box>
      )}
    </Stack>
  );
}
