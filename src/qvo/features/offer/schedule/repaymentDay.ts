import { DateTime } from '@qvo/utils/dates';

export const RECOMMENDED_DAY = 15;
const FIRST_CLOSE_DAY = 28;

/** From this day on the second payment lies close to the next month's rent. */
export const isCloseToNextRent = (day: number): boolean => day >= FIRST_CLOSE_DAY;

/**
 * The day to ask the server for. It must exist in the month that the offered dates end in, or in the
 * only one that they touch.
 */
export function getRepaymentDay(chosenDay: number, dates: readonly DateTime[]): number {
  const month = dates.find(({ day }) => day === 1) ?? dates[0] ?? DateTime.now();
  return Math.min(chosenDay, month.daysInMonth ?? chosenDay);
}
