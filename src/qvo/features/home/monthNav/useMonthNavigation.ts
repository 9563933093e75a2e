/*
 * Works out which month is selected, which neighbours can be reached, and how to step to them. It
 * holds no state: a step computes a new date from bpDate and hands it to onMonthChange.
 */
import {
  getFuturePaymentDate,
  getMonthIndexFromDate,
  getMonthNameFromDate,
} from '@qvo/utils/dates';

const DECEMBER = 11;

/** The user can move between the current month and the next one, but not past December. */
export function getMonthLimits(bpDate: string, bpStartDate = bpDate) {
  // Adding 12 before the modulo handles the turn of the year: from December (11) to January (0) is
  // (0 - 11 + 12) % 12 = 1. Without a start date the difference is 0, so there is no previous
  // month.
  const selectedMonthIndex = getMonthIndexFromDate(bpDate);
  const monthsAhead = (selectedMonthIndex - getMonthIndexFromDate(bpStartDate) + 12) % 12;
  return {
    shouldShowPreviousButton: monthsAhead !== 0,
    shouldShowNextButton: monthsAhead !== 1 && selectedMonthIndex < DECEMBER,
  };
}

interface Options {
  bpDate: string;
  bpStartDate?: string;
  onMonthChange: (bpDate: string) => void;
}

export function useMonthNavigation({ bpDate, bpStartDate, onMonthChange }: Options) {
  const step = (months: number) => onMonthChange(getFuturePaymentDate(bpDate, months));
  return {
    selectedMonth: getMonthNameFromDate(bpDate) ?? '',
    ...getMonthLimits(bpDate, bpStartDate),
    handlePreviousMonth: () => step(-1),
    handleNextMonth: () => step(1),
  };
}
