import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { getDateTimeFromISO } from '@qvo/utils/dates';
import { getAmountOwed } from '@qvo/utils/payments/getAmountOwed';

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

export interface Visit {
  paymentId?: string;
  /** In cents. Without it the amount comes from the payment rows. */
  paymentAmount?: number;
  isOverdue: boolean;
}

export const isDue = (date?: string) => getDateTimeFromISO(date).toMillis() <= Date.now();

export const getUnpaidInstallments = (payments: readonly PaymentStatusFull[]) =>
  payments.filter(
    ({ category, status }) =>
      category !== PaymentStatusFullCategory.DOWN_PAYMENT &&
      status !== PaymentStatusFullStatus.COMPLETE,
  );

const sum = (amounts: (number | undefined)[]) =>
  amounts.reduce<number>((total, amount) => total + (amount ?? 0), 0);

const sumLines = (payments: readonly PaymentStatusFull[], type: LineItemLineItemType) =>
  sum(
    payments.map((row) => row.lineItems?.find((line) => line.lineItemType === type)?.amountCents),
  );

/** "2", "2 and 3" or "2, 3 and 4" */
export function getPastDueNumbers({ nonMembershipPayments, pastDuePayments }: Loan): string {
  const numbers = pastDuePayments.map((row) => nonMembershipPayments.indexOf(row) + 1);
  return [numbers.slice(0, -1).join(', '), numbers.at(-1)].filter(Boolean).join(' and ');
}

/** What a choice costs and how many installments it pays. */
export function getInstallmentQuote(loan: Loan, visit: Visit, choice: PaymentOptions) {
  const { nonMembershipPayments, pastDuePayments } = loan;
  const isNext = choice === PaymentOptions.nextPayment;
  const hasPastDue = pastDuePayments.length > 0;
  const listed = isNext && hasPastDue ? pastDuePayments : nonMembershipPayments;
  const payment = listed.find(({ id }) => id === visit.paymentId);
  const unpaid = getUnpaidInstallments(listed);
  const covered = isNext && !hasPastDue ? [payment ?? {}] : unpaid;

  const remainingCents = loan.totalAmount - loan.amountPaid;
  const paysAllPastDue = visit.isOverdue && hasPastDue;
  // Every past-due installment is charged, so the amount must cover all of them, not the tapped one.
  const nextCents = paysAllPastDue
    ? getAmountOwed(pastDuePayments)
    : (visit.paymentAmount ?? payment?.cardChargeAmount ?? 0);
  const isFullBalance = choice === PaymentOptions.fullBalance;
  const nextCount = paysAllPastDue ? pastDuePayments.length : 1;
  const chargeCents = isFullBalance ? remainingCents : nextCents;
  // The lines of a partly paid installment still name all of it.
  const feeCents = Math.min(sumLines(covered, LineItemLineItemType.ORIGINATION_FEE), chargeCents);
  const baseCents = Math.min(sumLines(covered, LineItemLineItemType.BASE), chargeCents - feeCents);

  return {
    payment,
    remainingCents,
    nextCents,
    chargeCents,
    baseCents,
    feeCents,
    numberOfInstallments: Math.max(isFullBalance ? unpaid.length : nextCount, 1),
  };
}
