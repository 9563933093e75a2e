/*
 * Pins down the day limits at which the nudge changes and the lists of days that a date range
 * produces. It calls the plain functions behind the hooks, so no component has to be rendered.
 */
import { getNudgeVariant } from './useDatePickerNudgeVariant';
import { generateDateRange } from './useRescheduleRangeMultiMonth';

// The rows sit on either side of each change: 23 to 24, 28 to 29, and 31. Day 32 checks that a day
// outside the month gives no nudge.
it.each([
  // day, in the app, during sign-up with the warning, during sign-up without it
  [23, 'recommended', 'recommended', 'recommended'],
  [24, 'warning', 'warning', undefined],
  [28, 'warning', 'warning', undefined],
  [29, 'warning', 'warningWithDay', undefined],
  [31, 'lastDayOfMonth', 'warningWithDay', 'lastDayOfMonth'],
  [32, undefined, undefined, undefined],
])('nudges a repayment on day %i', (selectedDay, ...expected) => {
  expect([
    getNudgeVariant({ selectedDay, isInAppReschedule: true }, true),
    getNudgeVariant({ selectedDay }, true),
    getNudgeVariant({ selectedDay }, false),
  ]).toEqual(expected);
});

it('warns of late fees for a first payment from the 2nd to the 25th', () => {
  // The days 1 and 26 lie just outside the range and 2 and 25 are its ends, so moving either limit
  // by one fails the test.
  const variants = [1, 2, 25, 26].map((selectedDay) =>
    getNudgeVariant({ selectedDay, category: 'ADDITIONAL_DOWN_PAYMENT' }, false),
  );
  expect(variants).toEqual([undefined, 'checkDueDate', 'checkDueDate', undefined]);
});

// The first range crosses a month end, and the second spans the night in March 2026 when US clocks
// go forward, where counting in hours could drop or repeat a day. A missing end, or one before the
// start, gives an empty list.
it.each([
  ['2026-06-28', '2026-07-03', [28, 29, 30, 1, 2, 3]],
  ['2026-03-07', '2026-03-09', [7, 8, 9]],
  ['2026-06-28', undefined, []],
  ['2026-06-28', '2026-06-27', []],
])('offers the days from %s to %s', (earliest, latest, days) => {
  expect(generateDateRange(earliest, latest).map(({ day }) => day)).toEqual(days);
});
