import type { LineItem } from '@qvo/providers/api/codegen/models';

import { addMonths } from './calendar';
import { FEES, paymentRow } from './paymentRow';
import type { BillerAccount } from './state';
import type { Bill, Offer, Payment } from './types';

const APR = 35.99;
const MONTHS = { '3M': 3, '6M': 6 };

type BillName = Pick<Bill, 'billDueDate' | 'billTransactionId'>;

/** The fee for paying all costs at once. The app works it out too, and rounds it down. */
const feeOnCosts = (costs: number): number =>
  Math.floor(Number((costs * FEES.processing).toPrecision(15)));

/** The costs in equal parts: one today, and one for each month that follows. */
const moveInPlan = (
  account: BillerAccount,
  bill: BillName,
  amount: number,
  type: 'FULL' | keyof typeof MONTHS,
): Payment[] => {
  const months = type === 'FULL' ? 0 : MONTHS[type];
  const part = Math.floor(amount / (months + 1));
  const plan = { installmentPlanType: type, installmentPlanKey: type };
  const first = paymentRow(account, bill, {
    category: 'DOWN_PAYMENT',
    amount: amount - part * months,
    dueDate: bill.billDueDate,
    title: months === 0 ? 'Payment' : 'First payment',
    ordinal: '1st payment',
    full: months === 0,
    fee: {
      lineItemType: 'PROCESSING_FEE',
      displayTitle: '1% bill payment fee',
      part: FEES.processing,
      ...(months === 0 && { feeAmount: feeOnCosts(amount) }),
    },
  });
  const repayments = Array.from({ length: months }, (_, index) => {
    const dueDate = addMonths(bill.billDueDate, index + 1);
    const row = paymentRow(account, bill, {
      category: 'REPAYMENT',
      amount: part,
      dueDate,
      title: 'Monthly payment',
      ordinal: `Payment ${index + 2}`,
      full: false,
      fee: { lineItemType: 'ORIGINATION_FEE', displayTitle: '2% origination fee', part: 0.02 },
    });
    const id = `${row.id}_${dueDate}`;
    return { ...row, id, userPaymentPublicId: id, installmentId: `installment_${id}`, apr: APR };
  });
  return [{ ...first, displayTitle: 'Due today' }, ...repayments].map((row): Payment => ({
    ...row,
    ...plan,
    availableActions: ['PAY_NOW'],
  }));
};

/** Every way in which the offer lets the costs be paid. Without a credit line that is at once. */
export const moveInPlans = (
  account: BillerAccount,
  offer: Offer,
  bill: BillName,
  amount: number,
): Payment[] => {
  const types = offer.creditLimitAmount ? (['3M', '6M', 'FULL'] as const) : (['FULL'] as const);
  return types.flatMap((type) => moveInPlan(account, bill, amount, type));
};

export const chosenMoveInPlan = (
  account: BillerAccount,
  offer: Offer,
  bill: BillName,
  amount: number,
): Payment[] => {
  const plans = moveInPlans(account, offer, bill, amount);
  const chosen = plans.filter((row) => row.installmentPlanKey === offer.selectedInstallmentOption);
  return chosen.length > 0
    ? chosen
    : plans.filter(({ installmentPlanType }) => installmentPlanType === 'FULL');
};

const charges: readonly [title: string, amount: number][] = [
  ['Security deposit', 180_000],
  ['First month’s rent', 180_000],
  ['Application fee', 4_000],
];
export const MOVE_IN_COSTS = charges.reduce((sum, [, amount]) => sum + amount, 0);

/** A running loan lists the fees of its own payments, so that the lines add up to its total. */
function withFeesOfLoan(costs: number, costLines: LineItem[], loan: Payment[]) {
  const feesOf = (category: Payment['category']) =>
    loan
      .filter((row) => row.category === category)
      .flatMap((row) => row.lineItems.slice(1))
      .reduce((sum, { amountCents = 0 }) => sum + amountCents, 0);
  const [processing, origination] = [feesOf('DOWN_PAYMENT'), feesOf('REPAYMENT')];
  const fees: LineItem[] = [
    {
      lineItemType: 'GENERIC_BREAKDOWN',
      displayTitle: 'Bill payment fee',
      amountCents: processing,
    },
    {
      lineItemType: 'GENERIC_BREAKDOWN',
      displayTitle: 'Origination fee',
      amountCents: origination,
    },
  ];
  return {
    totalAmount: costs + processing + origination,
    lineItems: [...costLines, ...fees.filter(({ amountCents }) => amountCents)],
  };
}

/**
 * What the property asks for, until the customer has said that it is something else. The fee joins
 * only when it comes to the payment: before that, the customer confirms the amount without it.
 */
export function moveInCosts(
  account: BillerAccount,
  offer: Offer | undefined,
  isToBePaid: boolean,
  loan: Payment[],
): { totalAmount: number; lineItems: LineItem[] } {
  if (!account.billPulled) return { totalAmount: 0, lineItems: [] };
  const stated = offer?.estimatedBillAmountCent ?? MOVE_IN_COSTS;
  const fee = isToBePaid ? feeOnCosts(stated) : 0;
  const lines = stated === MOVE_IN_COSTS ? charges : ([['Move-in costs', stated]] as const);
  const lineItems = lines.map(([displayTitle, amountCents]): LineItem => ({
    lineItemType: 'GENERIC_BREAKDOWN',
    displayTitle,
    amountCents,
  }));
  if (loan[0]?.status === 'COMPLETE') return withFeesOfLoan(stated, lineItems, loan);

  const feeLine: LineItem = {
    lineItemType: 'GENERIC_BREAKDOWN',
    displayTitle: 'Bill payment fee',
    amountCents: fee,
    processingFeePercent: FEES.processing,
  };
  return { totalAmount: stated + fee, lineItems: fee ? [...lineItems, feeLine] : lineItems };
}
