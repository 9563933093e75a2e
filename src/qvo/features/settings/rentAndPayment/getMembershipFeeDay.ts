import { getDayFromDate, ordinalSuffixFor } from '@qvo/utils/dates';

/** The membership fee is charged with the month's first payment: "5th", by default "1st". */
export const getMembershipFeeDay = (firstDueDate: string | undefined) =>
  ordinalSuffixFor(getDayFromDate(firstDueDate) || 1);
