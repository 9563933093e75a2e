/*
 * Turns one payment into the month, amount, date and address to display, and accepts undefined
 * while there is no payment yet.
 */
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { formatLocalDate, getMonthNameFromDate } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';

/** The texts of a rent payment. Each is missing when the row lacks its source. */
export function usePaymentStatusContent(payment: PaymentStatusFull | undefined) {
  // The completion date wins over the due date. An amount of 0 gives undefined, the same as a
  // missing one.
  const { billPayMonth, totalAmountCents, completionDate, dueDate, headingAddress } = payment ?? {};
  const address = headingAddress?.address;
  return {
    bpMonth: getMonthNameFromDate(billPayMonth),
    amount: totalAmountCents
      ? formatDollarAmount(totalAmountCents, { showCents: false })
      : undefined,
    date: formatLocalDate(completionDate || dueDate, false) || undefined,
    address: address && {
      ...address,
      streetAddress: [address.addressLine1, address.addressLine2].filter(Boolean).join(', '),
    },
  };
}
