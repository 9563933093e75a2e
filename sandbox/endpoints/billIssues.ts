import { billOf, currentMonth, offerOf, planPayments, rowsOf } from '../billing';
import { isFirstPayment } from '../charges';
import { ApiError } from '../errors';
import type { BillerAccount, Person } from '../state';
import type { Bill } from '../types';
import { cents, type CustomerCall, type Handlers } from '../wire';
import { personNamed, type Switch } from './admin';
import { billerAccount } from './billers';
import { chargeWithFees } from './charging';

const currentBill = (call: CustomerCall): Bill =>
  billOf(call.person, billerAccount(call), currentMonth(call.now()), call.now());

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

export const billIssueHandlers = {
  getBillPayConfiguration: (call) => {
    const isAllowed = !billerAccount(call).forbidsOverwrite;
    return {
      canOverwriteToHigherAmount: isAllowed,
      canOverwriteToLowerAmount: isAllowed,
      canOverwriteNoRentPosted: isAllowed,
    };
  },
  createBillOverwrite: (call) => {
    const account = billerAccount(call);
    const bill = currentBill(call);
    postRent(call.person, account, bill, cents(call.body, 'revisedAmount'));
    Object.assign(bill, { billStatus: 'SCHEDULED', serviceIssueCode: 'NO_ISSUE' });
    if (account.autopay !== 'ENABLED') return;

    // The overwrite stands even if the card fails; the bill then shows that issue instead.
    try {
      if (!chargeWithFees(call, rowsOf(call.person, bill).find(isFirstPayment)).stripe3dsRequired)
        return;
    } catch (error) {
      if (!(error instanceof ApiError)) throw error;
    }
    Object.assign(bill, {
      billStatus: 'SERVICE_ISSUE',
      serviceIssueCode: 'GENERIC_PAYMENT_FAILURE',
    });
  },
  extendBillPayEndDate: (call) => {
    const bill = currentBill(call);
    bill.bpEndDate = bill.maximumBpEndDate;
    bill.hasExtendedBpWindow = true;
    bill.canPayExtendedBpWindowFlow = true;
    bill.eligibleForBpExtension = false;
  },
  cancelBill: (call) => {
    const bill = currentBill(call);
    removeRows(call.person, bill);
    bill.billStatus = 'NOT_COVERED';
    bill.serviceIssueCode = 'NO_ISSUE';
  },
} satisfies Partial<Handlers>;

export const billIssueSwitches: Record<string, Switch> = {
  /** Sets any fields of this month's rent bill, so that every service-issue tile can be shown. */
  'bill-fields': async (call) => {
    const person = await personNamed(call);
    const account = Object.values(person.billerAccounts).find(({ startMonth }) => startMonth);
    if (!account) throw new ApiError('G20000', 'This person has no bill.');
    const { phone: _, ...fields } = call.body;
    Object.assign(billOf(person, account, currentMonth(call.now()), call.now()), fields);
  },
};
