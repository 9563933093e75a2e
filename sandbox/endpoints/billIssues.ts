/*
 * Handles what a renter can do when a rent bill has a problem: correct its amount, extend its
 * payment window or cancel it. The handlers find the biller account, take its current bill and
 * change that bill in place. A corrected amount may also trigger the first payment at once, and
 * its outcome decides the status the bill ends up with.
 */
import { currentBill, rowsOf } from '../billing';
import { charge, dropBill, isFirstPayment, owed } from '../charges';
import { ApiError } from '../errors';
import { postRent } from '../postRent';
import type { Bill } from '../types';
import { cents, type CustomerCall, type Handlers } from '../wire';
import { personNamed, type Switch } from './admin';
import { billerAccount } from './billers';

/**
 * The handlers write straight to the bill this returns, so it has to be the stored object and not
 * a copy.
 */
const billAsked = (call: CustomerCall): Bill =>
  currentBill(call.person, billerAccount(call), call.now());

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
    const bill = billAsked(call);
    postRent(call.person, account, bill, cents(call.body, 'revisedAmount'));
    Object.assign(bill, { billStatus: 'SCHEDULED', serviceIssueCode: 'NO_ISSUE' });
    // For a portal, the first payment is always made by hand.
    if (account.autopay !== 'ENABLED' || bill.billerType === 'ORVA_VOZEZARE') return;

    // The overwrite stands even if the card fails; the bill then shows that issue instead.
    try {
      // Looked up after postRent, so that the amount owed follows from the revised rent.
      const first = rowsOf(call.person, bill).find(isFirstPayment);
      const reply = charge({ ...call, now: call.now() }, first, {
        amount: first ? owed(first) : 0,
      });
      // Without a 3-D Secure check the payment is done and the bill stays SCHEDULED. A demanded
      // check counts as a failed payment and falls through to the service issue.
      if (!reply.stripe3dsRequired) return;
    } catch (error) {
      // Only an ApiError is taken as a refused payment; a programming error must not be disguised
      // as a card problem.
      if (!(error instanceof ApiError)) throw error;
    }
    Object.assign(bill, {
      billStatus: 'SERVICE_ISSUE',
      serviceIssueCode: 'GENERIC_PAYMENT_FAILURE',
    });
  },
  extendBillPayEndDate: (call) => {
    const bill = billAsked(call);
    bill.bpEndDate = bill.maximumBpEndDate;
    bill.hasExtendedBpWindow = true;
    bill.canPayExtendedBpWindowFlow = true;
    // The window is already at its maximum, so no further extension is offered.
    bill.eligibleForBpExtension = false;
  },
  cancelBill: (call) => {
    dropBill(call.person, billerAccount(call), billAsked(call), call.now());
  },
} satisfies Partial<Handlers>;

export const billIssueSwitches: Record<string, Switch> = {
  /** Sets any fields of this month's rent bill, so that every service-issue tile can be shown. */
  'bill-fields': async (call) => {
    const person = await personNamed(call);
    const account = Object.values(person.billerAccounts).find(({ startMonth }) => startMonth);
    if (!account) throw new ApiError('G20000', 'This person has no bill.');
    // The phone number only tells whose bill is meant, so it is removed; all other fields are
    // copied onto the bill as given.
    const { phone: _, ...fields } = call.body;
    Object.assign(currentBill(person, account, call.now()), fields);
  },
};
