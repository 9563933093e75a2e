/*
 * Replaces a bill's estimate with a posted amount and has planBill lay out the payments for it,
 * once an offer is found and neither a loan nor a paid first payment stands in the way.
 */
import { dueRowsOf, isLent, offerOf, planBill } from './billing';
import { isFirstPayment } from './charges';
import { ApiError } from './errors';
import type { BillerAccount, Person } from './state';
import type { Bill } from './types';

/** Gives a bill its actual amount and plans its payments anew. The estimate stays. */
export function postRent(person: Person, account: BillerAccount, bill: Bill, amount: number): void {
  const offer = offerOf(person, account);
  if (!offer) throw new ApiError('G20000', 'There is no offer.');
  const first = dueRowsOf(person, bill).find(isFirstPayment);
  // Both refusals come before the first write, so a refused call leaves actualBalance as it was.
  if (isLent(bill) || (first && first.totalAmountPaidCents > 0)) {
    throw new ApiError('G20000', 'A payment has already been made on this bill.');
  }
  bill.actualBalance = amount;
  planBill(person, account, offer, bill, amount);
}
