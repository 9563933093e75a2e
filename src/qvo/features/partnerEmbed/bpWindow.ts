import { DateTime } from '@qvo/utils/dates';

const inNewYork = (date: Date) =>
  DateTime.fromJSDate(date, { zone: 'America/New_York' }).setLocale('en');

/** True from 5 p.m. on the 4th until the month's last three days begin, New York time. */
export function isOutsideKelvoBpOnboardingWindow(date: Date): boolean {
  const { day, hour, daysInMonth = 0 } = inNewYork(date);
  const hasWindowClosed = day > 4 || (day === 4 && hour >= 17);
  return hasWindowClosed && day <= daysInMonth - 3;
}

export const getCurrentBpMonthLabel = (date: Date) => inNewYork(date).toFormat('LLLL');

export const getNextBpMonthLabel = (date: Date) =>
  inNewYork(date).plus({ months: 1 }).toFormat('LLLL');
