import { activity, billOf, currentMonth, offerOf, planPayments, rowsOf } from './billing';
import { dayOf, firstOfMonth, isPlainDate } from './calendar';
import { approve } from './offers';
import { connectionOfBiller, isBillCategory, type BillerAccount, type Person } from './state';
import type { Offer, Payment } from './types';
import type { CustomerCall } from './wire';

/** The cents of a bill's amount that choose the outcome of its evaluation. */
export const EVALUATION_CENTS = { denied: 2, payInFullOnly: 3, pending: 4, lateRows: 5 };

const READS_BEFORE_LATE_ROWS = 2;

/** The household bills that have not been removed. */
export const householdAccounts = (person: Person): BillerAccount[] =>
  Object.values(person.billerAccounts).filter(
    (account) =>
      isBillCategory(account.categoryType) &&
      connectionOfBiller(person, account.id)?.status !== 'CANCELED',
  );

/** A bill that is paid in full keeps its credit limit, so that it can be split later. */
export function approveBill(offer: Offer, isSplit: boolean): void {
  approve(offer);
  offer.repaymentAmount = offer.creditLimitAmount ?? 0;
  if (!isSplit) offer.creditUtilizationAmount = 0;
}

/** Decides the offer for a further bill. */
export function evaluateBill(account: BillerAccount, offer: Offer, wantsSplit: boolean): void {
  const cents = offer.estimatedBillAmountCent % 100;
  if (cents === EVALUATION_CENTS.denied) offer.offerState = 'DENIED';
  else if (cents !== EVALUATION_CENTS.pending) {
    offer.isPifOffer = cents === EVALUATION_CENTS.payInFullOnly;
    approveBill(offer, wantsSplit);
  }
  account.readsWithoutRows = cents === EVALUATION_CENTS.lateRows ? READS_BEFORE_LATE_ROWS : 0;
}

/** The rows that the offer gives for the estimate, also before it is accepted. */
function previewRows({ person, param, query, now }: CustomerCall, account: BillerAccount) {
  const offer = offerOf(person, account);
  if (!offer || offer.offerState === 'DENIED') return [];
  const isAsked = account.id === param('billerAccountPublicId');
  if (account.readsWithoutRows) {
    if (isAsked) account.readsWithoutRows -= 1;
    return [];
  }
  const override = isAsked ? Number(query('overrideEstimatedBillAmountCent')) : 0;
  const bill = billOf(person, account, currentMonth(now()), now());
  return planPayments(person, account, offer, bill, override || offer.estimatedBillAmountCent);
}

function rowsAsked(call: CustomerCall, account: BillerAccount): Payment[] {
  const { person, query, param } = call;
  const now = call.now();
  const isPending = connectionOfBiller(person, account.id)?.status === 'PENDING';
  const isGeneralized = query('generalizedSchedule') === 'true';
  // An offer that is not accepted has no payments, only a preview for whoever asks about it.
  if (isPending && !isGeneralized && account.id !== param('billerAccountPublicId')) return [];
  if (isPending || isGeneralized) return previewRows(call, account);
  if (query('isActivity') === 'true') {
    return activity(person, account, now).filter((row) => row.status === 'COMPLETE');
  }

  const asked = query('overrideBpMonth');
  if (isPlainDate(asked) && firstOfMonth(asked) < currentMonth(now)) {
    return rowsOf(person, billOf(person, account, firstOfMonth(asked), now));
  }
  const bill = billOf(person, account, currentMonth(now), now);
  const current = rowsOf(person, bill);
  const overdue = person.payments.filter(
    (row) =>
      row.billerAccountPublicId === account.id &&
      row.status !== 'COMPLETE' &&
      row.dueDate < dayOf(now) &&
      !current.includes(row),
  );
  // The second payment of a portal bill is locked until the first one is made.
  const isLocked = bill.orvaVozezarePayType && current[0]?.status !== 'COMPLETE';
  const lock = (row: Payment): Payment =>
    row.category === 'REPAYMENT' ? { ...row, availableActions: ['RESCHEDULE'] } : row;
  return [...overdue, ...(isLocked ? current.map(lock) : current)];
}

/** The payment status for product MULTI_BILL: the rows of all bills, whichever the path names. */
export const householdPayments = (call: CustomerCall): Payment[] =>
  householdAccounts(call.person).flatMap((account) => rowsAsked(call, account));
