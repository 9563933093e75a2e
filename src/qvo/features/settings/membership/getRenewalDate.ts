import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { formatLocalDateMonthYear, getNextMonthDate, isAfterBP } from '@qvo/utils/dates';

/** When the membership renews, as "Mar 5th, 2025"; empty without a due date. */
export function getRenewalDate(fee: PaymentStatusFull | undefined): string {
  const dueDate = fee?.dueDate?.slice(0, 10);
  if (!dueDate) return '';
  // A waived fee is never charged, so its status does not tell whether its day has passed.
  const isPast =
    fee?.totalAmountCents === 0
      ? isAfterBP(dueDate)
      : fee?.status !== PaymentStatusFullStatus.SCHEDULED;
  return formatLocalDateMonthYear(isPast ? getNextMonthDate(dueDate) : dueDate);
}
