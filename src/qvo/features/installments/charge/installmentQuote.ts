/*
 * Turns the loan's rows and a payment choice into the amounts, in cents, and the rows that a
 * charge covers. It has no side effects.
 */
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { getAmountOwed } from '@qvo/utils/payments/getAmountOwed';
import { getUnpaidInstallments } from '@qvo/utils/payments/installments';

export const PaymentOptions = Object.freeze({
  nextPayment: 'nextPayment',
  custom: 'custom',
  fullBalance: 'fullBalance',
});
export type PaymentOptions = keyof typeof PaymentOptions;

export interface Loan {
  nonMembershipPayments: readonly PaymentStatusFull[];
  pastDuePayments: readonly PaymentStatusFull[];
  totalAmount: number;
  amountPaid: number;
}

const sum = (amounts: (number | undefined)[]) =>
  amounts.reduce<number>((total, amount) => total + (amount ?? 0), 0);

/**
 * Takes the first line of the type in each row; rows without one add 0.
 */
const sumLines = (payments: readonly PaymentStatusFull[], type: LineItemLineItemType) =>
  sum(
    payments.map((row) => row.lineItems?.find((line) => line.lineItemType === type)?.amountCents),
  );

/** "2", "2 and 3" or "2, 3 and 4" */
export function getPastDueNumbers({ nonMembershipPayments, pastDuePayments }: Loan): string {
  // `indexOf` compares by identity, so the overdue rows must be the same objects as in the full
  // list; a copy would be numbered 0.
  const numbers = pastDuePayments.map((row) => nonMembershipPayments.indexOf(row) + 1);
  return [numbers.slice(0, -1).join(', '), numbers.at(-1)].filter(Boolean).join(' and ');
}

/**
 * What a choice costs and how many installments it pays. The server charges the first unpaid
 * installments, so the amount comes from those, whichever payment opened the screen.
 */
export function getInstallmentQuote(loan: Loan, choice: PaymentOptions) {
  const unpaid = getUnpaidInstallments(loan.nonMembershipPayments);
  const pastDue = getUnpaidInstallments(loan.pastDuePayments);
  const payment: PaymentStatusFull | undefined = unpaid[0];
  const isOverdue = pastDue.length > 0;
  const next = isOverdue ? pastDue : unpaid.slice(0, 1);
  // A missing or zero `cardChargeAmount` falls back to what is owed. Overdue rows are always
  // summed.
  const nextCents = (!isOverdue && payment?.cardChargeAmount) || getAmountOwed(next);
  const remainingCents = loan.totalAmount - loan.amountPaid;

  const isFullBalance = choice === PaymentOptions.fullBalance;
  const covered = isFullBalance ? unpaid : next;
  const chargeCents = isFullBalance ? remainingCents : nextCents;
  // The lines of a partly paid installment still name all of it.
  const feeCents = Math.min(sumLines(covered, LineItemLineItemType.ORIGINATION_FEE), chargeCents);
  // The fee is taken first and the base gets the rest, so together they never exceed the charge. A
  // charge of 5000 against lines of 1000 fee and 10000 base gives 1000 and 4000.
  const baseCents = Math.min(sumLines(covered, LineItemLineItemType.BASE), chargeCents - feeCents);

  // The count is at least 1, even when no row is covered.
  return {
    payment,
    isOverdue,
    remainingCents,
    nextCents,
    chargeCents,
    baseCents,
    feeCents,
    installments: covered,
    numberOfInstallments: Math.max(covered.length, 1),
  };
}
