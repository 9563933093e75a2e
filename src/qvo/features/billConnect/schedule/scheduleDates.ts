/*
 * Builds the list of selectable days, from given dates or else from the due date, and works out
 * which one is selected, which is recommended and whether the selection is late.
 */
import type { DateItem } from '@qvo/design-system/pickers/DatePicker';
import { DateTime } from '@qvo/utils/dates';

import { toCalendarDay } from '../toCalendarDay';

const FIRST_DAY_AFTER_DUE_DATE = 7;
const DEFAULT_DAY_COUNT = 24;
/** 15 days after the due date. */
const DEFAULT_RECOMMENDED_INDEX = 8;
const LATE_DAY_COUNT = 8;

export const toDateOption = (date: DateTime): DateItem => ({
  id: date.toISO() ?? '',
  day: date.day,
  month: date.toFormat('MMMM'),
});

/** The days offered for the second payment, and the status of the selected one. */
export function getScheduleDates(
  billDueDate: DateTime,
  availableDates: readonly DateTime[] | undefined,
  selectedDate: string | null,
) {
  // An empty list is treated like a missing one, so there are always days to offer.
  const dates = availableDates?.length
    ? availableDates
    : Array.from({ length: DEFAULT_DAY_COUNT }, (_, index) =>
        billDueDate.plus({ days: FIRST_DAY_AFTER_DUE_DATE + index }),
      );
  const options = dates.map(toDateOption);
  const selectedIndex = selectedDate
    ? options.findIndex(({ id }) => toCalendarDay(id) === toCalendarDay(selectedDate))
    : -1;
  const recommendedIndex = availableDates?.length
    ? Math.floor(options.length / 2)
    : DEFAULT_RECOMMENDED_INDEX;

  // The lower bound of 0 keeps an unmatched selection from counting as late in a short range: with
  // 4 options the limit would be 4 - 8 = -4, and index -1 would pass it.
  return {
    options,
    selected: options[selectedIndex],
    recommended: options[recommendedIndex],
    isLate: selectedIndex >= Math.max(options.length - LATE_DAY_COUNT, 0),
  };
}
