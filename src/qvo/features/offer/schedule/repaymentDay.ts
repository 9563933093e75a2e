import { DateTime } from '@qvo/utils/dates';

export const RECOMMENDED_DAY = 15;
const FIRST_CLOSE_DAY = 28;

/** Whether the second payment would fall just before next month's rent. */
export const isCloseToNextRent = (day: number): boolean => day >= FIRST_CLOSE_DAY;

/** Clamps the day to the length of the month in which the window ends. */
export function getRepaymentDay(chosenDay: number, dates: readonly DateTime[]): number {
  const month = dates.find(({ day }) => day === 1) ?? dates[0] ?? DateTime.now();
  return Math.min(chosenDay, month.daysInMonth ?? chosenDay);
}
