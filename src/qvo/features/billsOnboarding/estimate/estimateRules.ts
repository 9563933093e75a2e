import type { DateItem } from '@qvo/design-system/pickers/DatePicker';
import {
  MAX_BILLS_ESTIMATE_AMOUNT_CENTS,
  MIN_BILLS_ESTIMATE_AMOUNT_CENTS,
} from '@qvo/features/billConnect/billEstimateBounds';
import { DateTime } from '@qvo/utils/dates';

const DUE_DATE_CHOICES = 45;
const DAY_FORMAT = 'yyyy-MM-dd';

export const isAmountInBounds = (cents: number | null | undefined): cents is number =>
  typeof cents === 'number' &&
  Number.isInteger(cents) &&
  cents >= MIN_BILLS_ESTIMATE_AMOUNT_CENTS &&
  cents <= MAX_BILLS_ESTIMATE_AMOUNT_CENTS;

export const isCalendarDay = (text: string | undefined): text is string =>
  DateTime.fromFormat(text ?? '', DAY_FORMAT).isValid;

/** The days that a bill can be due on, from today in the device's time zone. */
export const listDueDates = (today: DateTime): DateItem[] =>
  Array.from({ length: DUE_DATE_CHOICES }, (_, days) => {
    const date = today.plus({ days });
    return { id: date.toFormat(DAY_FORMAT), day: date.day, month: date.toFormat('MMMM') };
  });

export interface BillEstimate {
  amountCents: number | undefined;
  dueDate: string | undefined;
}

/** False only when the user confirmed both values exactly as the biller gave them. */
export const isUserEstimation = (estimate: BillEstimate, prefill: BillEstimate) =>
  !prefill.amountCents ||
  !prefill.dueDate ||
  estimate.amountCents !== prefill.amountCents ||
  estimate.dueDate !== prefill.dueDate;
