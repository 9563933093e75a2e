/*
 * Checks getScheduleDates against a due date of 15 March 2026: the default range, the matching of
 * a selected day, the late limit and a given range.
 */
import { getDateTimeFromISO } from '@qvo/utils/dates';

import { getScheduleDates } from './scheduleDates';

const utc = (day: string) => getDateTimeFromISO(day, { zone: 'utc' });
const dueDate = utc('2026-03-15');

it('offers 7 to 30 days after the due date and recommends the 15th of them', () => {
  // Index 0 is 15 March plus 7 days, index 8 plus 15, and index 23 plus 30.
  const { options, recommended } = getScheduleDates(dueDate, [], null);
  expect([options[0], recommended, options.at(-1)]).toMatchObject([
    { month: 'March', day: 22 },
    { month: 'March', day: 30 },
    { month: 'April', day: 14 },
  ]);
});

// Of 24 options the last 8 are late, so from index 16: 22 March plus 16 days is 7 April.
it.each([
  ['2026-04-06T00:00:00.000Z', 6, false],
  ['2026-04-07T00:00:00.000Z', 7, true],
  // A preset date matches by day, whatever its time and zone.
  ['2026-04-07', 7, true],
  ['2026-04-07T23:00:00.000-08:00', 7, true],
  ['2026-04-20', undefined, false],
  [null, undefined, false],
])('finds %s among the options and tells whether it is late', (selectedDate, day, isLate) => {
  const result = getScheduleDates(dueDate, undefined, selectedDate);
  expect([result.selected?.day, result.isLate]).toEqual([day, isLate]);
});

it('recommends the middle of a short range, in which every day is late', () => {
  const range = [8, 9, 10, 11].map((day) => utc('2026-04-01').set({ day }));
  expect(getScheduleDates(dueDate, range, '2026-04-08')).toMatchObject({
    recommended: { day: 10 },
    isLate: true,
  });
  // An unknown day has index -1, which stays below the late limit of 0.
  expect(getScheduleDates(dueDate, range, '2026-04-20').isLate).toBe(false);
});
