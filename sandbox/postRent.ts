import { offerOf, planPayments, rowsOf } from './billing';
import { ApiError } from './errors';
import type { BillerAccount, Person } from './state';
import type { Bill } from './types';

function removeRows(person: Person, bill: Bill): void {
  const rows = rowsOf(person, bill);
  if (rows.some((row) => row.totalAmountPaidCents > 0)) {
    throw new ApiError('G20000', 'A payment has already been made on this bill.');
  }
  person.payments = person.payments.filter((row) => !rows.includes(row));
}

/** Gives a bill its actual amount and rebuilds its rows. The estimate stays. */
export function postRent(person: Person, account: BillerAccount, bill: Bill, amount: number): void {
  const offer = offerOf(person, account);
  if (!offer) throw new ApiError('G20000', 'There is no offer.');
  removeRows(person, bill);
  bill.actualBalance = amount;
  person.payments.push(...planPayments(person, account, offer, bill, amount));
}
