import {
  activity,
  billOf,
  currentBill,
  currentMonth,
  currentMonthOf,
  isLent,
  offerOf,
  openFromBefore,
  openRows,
  planPayments,
  rowsOf,
} from './billing';
import { dayOf, firstOfMonth, isPlainDate } from './calendar';
import { isRemoved } from './householdBills';
import { nextChargeDate } from './passingTime';
import { offeredActions } from './paymentViews';
import { connectionOfBiller, isBillCategory, type BillerAccount, type Person } from './state';
import type { Payment } from './types';
import type { CustomerCall } from './wire';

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
  const bill = currentBill(person, account, now());
  return planPayments(person, account, offer, bill, override || offer.estimatedBillAmountCent);
}

/** A month that is over for all bills, since the app asks for all of them by the date of one. */
const isPastMonth = (person: Person, date: string, now: Date): boolean =>
  [
    currentMonth(now),
    ...Object.values(person.billerAccounts).map((account) => currentMonthOf(person, account, now)),
  ].every((month) => firstOfMonth(date) < month);

function rowsAsked(call: CustomerCall, account: BillerAccount): Payment[] {
  const { person, query, param } = call;
  const now = call.now();
  const isPending = connectionOfBiller(person, account.id)?.status === 'PENDING';
  const isGeneralized = query('generalizedSchedule') === 'true';
  // An offer that is not accepted has no payments, only a preview for whoever asks about it.
  if (isPending && !isGeneralized && account.id !== param('billerAccountPublicId')) return [];
  if (isPending || isGeneralized) {
    return isRemoved(person, account) ? [] : previewRows(call, account);
  }
  if (query('isActivity') === 'true') {
    return activity(person, account, now).filter((row) => row.status === 'COMPLETE');
  }

  // What is still owed for a removed bill stays listed until it is paid.
  if (isRemoved(person, account)) {
    const open = openRows(person).filter((row) => row.billerAccountPublicId === account.id);
    const ids = open.map(({ billTransactionId }) => billTransactionId);
    return Object.values(person.bills)
      .filter(({ billTransactionId }) => ids.includes(billTransactionId))
      .flatMap((bill) => rowsOf(person, bill));
  }

  const bill = currentBill(person, account, now);
  const asked = query('overrideBpMonth');
  if (isPlainDate(asked) && firstOfMonth(asked) < firstOfMonth(bill.billDueDate)) {
    const past = billOf(person, account, firstOfMonth(asked), now);
    // The page of a paid bill names its day, and other bills may still be at that month.
    const isNamed =
      account.id === param('billerAccountPublicId') && past.billDueDate === asked && isLent(past);
    if (isNamed || isPastMonth(person, asked, now)) return rowsOf(person, past);
  }
  const current = rowsOf(person, bill);
  // The second payment of a portal bill is locked until the first one is made.
  const isLocked = bill.orvaVozezarePayType && current[0]?.status !== 'COMPLETE';
  const lock = (row: Payment): Payment =>
    row.category === 'REPAYMENT' ? { ...row, availableActions: ['RESCHEDULE'] } : row;
  const earlier = openFromBefore(person, account, bill, now);
  const overdue = earlier.filter(({ dueDate }) => dueDate < dayOf(now));
  return [
    ...overdue,
    ...(isLocked ? current.map(lock) : current),
    ...earlier.filter((row) => !overdue.includes(row)),
  ];
}

/**
 * The payment status for product MULTI_BILL: the rows of all bills, whichever the path names. Activity
 * also lists the rent, for which the bills tab has no page.
 */
export const householdPayments = (call: CustomerCall): Payment[] =>
  Object.values(call.person.billerAccounts)
    .filter(
      ({ categoryType }) =>
        isBillCategory(categoryType) ||
        (categoryType === 'SPLIT_RENT' && call.query('isActivity') === 'true'),
    )
    .flatMap((account) => rowsAsked(call, account))
    .map((row) => ({
      ...row,
      availableActions: offeredActions(call.person, row, call.now()),
      nextChargeDate: nextChargeDate(call.person, row),
      displayItems: {
        ...row.displayItems,
        billPayTitle: connectionOfBiller(call.person, row.billerAccountPublicId)?.billerConnection
          ?.billerName,
      },
    }));
