/*
 * Splits the whole amount of a bill into three repayment rows, due on days 8, 15 and 22 of the
 * month after the bill's due date. Each row takes its shared fields from paymentRow and then gets
 * ids of its own.
 */
import { dayInMonth, firstOfMonth } from './calendar';
import { FEES, paymentRow } from './paymentRow';
import type { BillerAccount } from './state';
import type { Bill, Payment } from './types';

const REPAYMENTS = [
  { day: 8, ordinal: '1st payment', title: 'First payment' },
  { day: 15, ordinal: '2nd payment', title: 'Second payment' },
  { day: 22, ordinal: '3rd payment', title: 'Third payment' },
];

/** The plan without a first payment: the whole rent is repaid during the next month. */
export function planWithoutDownPayment(
  account: BillerAccount,
  bill: Pick<Bill, 'billDueDate' | 'billTransactionId'>,
  amount: number,
): Payment[] {
  // Rounding down can leave a remainder, which the first row takes: 100 gives a part of 33 and
  // rows of 34, 33 and 33, so the rows still add up to the amount.
  const part = Math.floor(amount / REPAYMENTS.length);
  return REPAYMENTS.map(({ day, ...names }, index) => {
    const row = paymentRow(account, bill, {
      ...names,
      category: 'REPAYMENT',
      amount: index === 0 ? amount - part * (REPAYMENTS.length - 1) : part,
      dueDate: dayInMonth(firstOfMonth(bill.billDueDate, 1), day),
      full: false,
      fee: { lineItemType: 'DRAW_FEE', displayTitle: 'Bill payment fee', part: FEES.draw },
    });
    // The rows share one account and bill, so the day is added to tell their ids apart: they end
    // in `_8`, `_15` and `_22`.
    const id = `${row.id}_${day}`;
    return {
      ...row,
      id,
      userPaymentPublicId: id,
      installmentId: `installment_${id}`,
      availableActions: ['RESCHEDULE'],
    };
  });
}
