/*
 * Checks how a chosen day is fitted to the month, including a window that stays within one month
 * and one without an end.
 */
import { generateDateRange } from '@qvo/features/reschedule/useRescheduleRangeMultiMonth';

import { getRepaymentDay } from './repaymentDay';

it.each([
  ['2026-01-08', '2026-02-07', 30, 28],
  ['2026-03-08', '2026-04-07', 31, 30],
  ['2026-01-08', '2026-01-31', 31, 31],
  ['2026-01-08', undefined, 15, 15],
])('between %s and %s asks for day %i as day %i', (earliest, latest, chosen, day) => {
  expect(getRepaymentDay(chosen, generateDateRange(earliest, latest))).toBe(day);
});
