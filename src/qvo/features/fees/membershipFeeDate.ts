import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import {
  DateTime,
  formatLocalDateMonthYear,
  getDateTimeFromISO,
  getISOFormatDateString,
} from '@qvo/utils/dates';

type Payments = readonly PaymentStatusFull[] | undefined;

const isFee = ({ category }: PaymentStatusFull) => category === PaymentStatusFullCategory.MMF;
const toDay = (payment: PaymentStatusFull | undefined) =>
  getDateTimeFromISO(payment?.dueDate?.slice(0, 10));

const findLatestFee = (payments: Payments = []) =>
  payments
    .filter((payment) => isFee(payment) && payment.dueDate)
    .sort((a, b) => a.dueDate!.localeCompare(b.dueDate!))
    .at(-1);

/** The day of the month on which the membership fee is charged, with the month's first payment. */
export function getMembershipFeeDay(payments: Payments): number | undefined {
  const first = toDay(payments?.find((payment) => !isFee(payment)));
  const fee = toDay(findLatestFee(payments));
  if (!fee.isValid) return first.isValid ? first.day : undefined;
  // The last day of a short month can stand for a later one.
  const isMonthEnd = fee.day === fee.daysInMonth;
  return isMonthEnd && first.isValid ? Math.max(fee.day, first.day) : fee.day;
}

/** When the membership renews next, as "Mar 5th, 2025"; empty without a fee. */
export function getRenewalDate(payments: Payments): string {
  const fee = findLatestFee(payments);
  const due = toDay(fee);
  if (!fee || !due.isValid) return '';
  const today = DateTime.now().startOf('day');
  // A waived fee is never charged, so its status does not tell whether its day has passed.
  const isAhead =
    fee.totalAmountCents === 0
      ? due > today
      : due >= today && fee.status === PaymentStatusFullStatus.SCHEDULED;
  if (isAhead) return formatLocalDateMonthYear(fee.dueDate);

  const feeDay = getMembershipFeeDay(payments) ?? due.day;
  const inMonthOf = (date: DateTime) =>
    date.set({ day: Math.min(feeDay, date.daysInMonth ?? feeDay) });
  const next = inMonthOf(DateTime.max(due.plus({ months: 1 }), today.startOf('month')));
  return formatLocalDateMonthYear(
    getISOFormatDateString(next < today ? inMonthOf(next.plus({ months: 1 })) : next),
  );
}
