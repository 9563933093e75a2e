/*
 * Serves the payment lists, the preview of a changed payment and the moving of a payment to
 * another day. Lists are gathered as raw rows, either stored on the person or computed as a
 * preview, and put into their outward form at the end. Rescheduling is split in two: one request
 * offers a range of days, and a later one checks the chosen day by itself and changes the stored
 * row. Dates are compared as year-month-day strings, whose text order is also their order in time.
 */
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';

import {
  activity,
  billOn,
  currentBill,
  currentMonth,
  findBill,
  movedTo,
  openRows,
} from '../billing';
import { addDays, dayInMonth, dayOf, firstOfMonth, isPlainDate } from '../calendar';
import { isFirstPayment, pricedForCard } from '../charges';
import { ApiError } from '../errors';
import { isRemoved } from '../householdBills';
import { householdPayments } from '../householdPayments';
import { compareDates, present, previewCustomPayment, previewSchedule } from '../paymentViews';
import { connectionOfBiller, newId, type BillerAccount, type Person } from '../state';
import type { Payment } from '../types';
import { text, type CustomerCall, type Handlers } from '../wire';
import { billerAccount } from './billers';

const FIRST_PAYMENTS = ['DOWN_PAYMENT', 'ADDITIONAL_DOWN_PAYMENT'];

/** Whoever has moved, or applies again, keeps the history of the rent before. */
const formerHomes = (person: Person, { id, categoryType }: BillerAccount): BillerAccount[] =>
  categoryType === 'SPLIT_RENT'
    ? Object.values(person.billerAccounts).filter(
        (other) =>
          other.id !== id && other.categoryType === categoryType && isRemoved(person, other),
      )
    : [];

/**
 * The order of the cases decides when several flags are set: a custom payment wins over activity,
 * and activity over a preview. Only the last case reads the rows of one stored bill.
 */
function paymentRows(call: CustomerCall): Payment[] {
  const { person, query, now } = call;
  const account = billerAccount(call);
  if (query('isCustomPayment') === 'true') return previewCustomPayment(call, account);
  if (query('isActivity') === 'true') {
    return [account, ...formerHomes(person, account)].flatMap((home) =>
      activity(person, home, now()),
    );
  }
  // A product still being applied for is shown as a preview even if the request doesn't ask for
  // one.
  const isPreview =
    query('generalizedSchedule') === 'true' ||
    connectionOfBiller(person, account.id)?.status === 'PENDING';
  if (isPreview) return previewSchedule(call, account);
  const bill = billOn(person, account, query('overrideBpMonth'), now());
  const homes = formerHomes(person, account).map(({ id }) => id);
  // Adds what is still open from former homes for the same month, so a mover sees both rents
  // together. A row for 2025-03-01 matches a bill due 2025-03-31, as both shorten to 2025-03; a
  // row without billPayMonth never matches.
  const leftToPay = openRows(person).filter(
    (row) =>
      homes.includes(row.billerAccountPublicId) &&
      row.billPayMonth?.slice(0, 7) === bill.billDueDate.slice(0, 7),
  );
  return [
    ...person.payments.filter((row) => row.billTransactionId === bill.billTransactionId),
    ...leftToPay,
  ];
}

function paymentStatus(call: CustomerCall): PaymentStatusFull[] {
  const { person, query, now } = call;
  const product = query('product');
  // Household payments are used as they come, while other rows still have to pass through present.
  const rows =
    product === 'MULTI_BILL'
      ? householdPayments(call)
      : paymentRows(call).map((row) => present(person, row, now()));
  // A loan's Activity takes each of its rows for a payment of the loan.
  const listsTransfers = query('isActivity') === 'true' && product !== 'MOVE_IN';
  return listsTransfers ? [...rows, ...person.listedTransfers] : rows;
}

/** Whether a renter without a first payment still has to confirm this month's schedule. */
function awaitsConfirmation(call: CustomerCall): boolean {
  const bill = currentBill(call.person, billerAccount(call), call.now());
  return Boolean(call.person.hasNoDownPayment) && bill.billStatus === 'SCHEDULED';
}

export const paymentHandlers = {
  paymentStatus,
  paymentStatusComparisonV2: (call) => {
    const { person, query } = call;
    // A first payment may not be stored yet, so it is taken as the first row of a schedule
    // previewed for the given total. Other payments are looked up by their public id.
    const row =
      query('paymentCategoryType') === 'DOWN_PAYMENT'
        ? previewSchedule(call, billerAccount(call), Number(query('totalBillAmountCents')))[0]
        : person.payments.find(
            (entry) => entry.userPaymentPublicId === query('userPaymentPublicId'),
          );
    if (!row) throw new ApiError('G20000', 'There is no such payment.', 404);
    // A missing or non-numeric id becomes NaN, which the || turns into undefined.
    const priced = pricedForCard(person, row, Number(query('paymentMethodId')) || undefined);
    const comparison = compareDates(person, priced, query('estimatedRepaymentDate'));
    const [current, projected] = [row.lineItems[1], priced.lineItems[1]];
    // Compares the objects themselves, not their contents. It relies on pricedForCard keeping the
    // same line item when the fee doesn't change, since an equal copy would be listed as MODIFIED.
    if (current === projected) return comparison;
    const feeChange = {
      lineItemType: current?.lineItemType,
      changeType: 'MODIFIED',
      current,
      projected,
    } as const;
    const changedLineItems = [feeChange, ...comparison.changes.changedLineItems];
    return { ...comparison, changes: { ...comparison.changes, changedLineItems } };
  },
  getAvailableActions: (call) => ({
    availableActions: awaitsConfirmation(call) ? ['START_FULFILLMENT_NO_DP'] : [],
  }),
  getPartialPaymentEligibility: () => ({ isEligible: true }),

  getRescheduleOptions: (call) => {
    const { person, query } = call;
    const due = query('currentDueDate');
    const isFirst = FIRST_PAYMENTS.includes(query('paymentType') ?? '');
    // The review before a payment names no installment: it moves the rent's latest second payment.
    const row = query('installmentId')
      ? person.payments.find((entry) => entry.installmentId === query('installmentId'))
      : openRows(person).findLast(
          (entry) =>
            !isFirst &&
            entry.category === 'REPAYMENT' &&
            entry.billerAccountPublicId === call.param('billerAccountPublicId'),
        );
    // The date in the request comes first, then the due date of the row found, and only then a
    // month derived from today.
    const month = isPlainDate(due)
      ? due
      : (row?.dueDate ?? firstOfMonth(currentMonth(call.now()), 1));
    const bill = findBill(person, row?.billTransactionId ?? '');

    const tomorrow = addDays(dayOf(call.now()), 1);
    // Payments other than first ones open on day 8 of the month, yet never before tomorrow, which
    // the next steps ensure.
    const opens = isFirst ? tomorrow : dayInMonth(month, 8);
    // A first payment has to be made before the month's window closes.
    const closes =
      isFirst && bill
        ? bill.bpEndDate.slice(0, 10)
        : dayInMonth(month, isFirst || isPlainDate(due) ? 31 : 25);
    const earliest = opens < tomorrow ? tomorrow : opens;
    // Keeps the range from ending before it starts. On 28 March, a second payment due 20 March
    // with no date in the request would close on the 25th; both ends become 29 March, leaving one
    // day to choose.
    const latest = closes < earliest ? earliest : closes;
    return {
      earliest,
      latest,
      earliestDay: Number(earliest.slice(8)),
      latestDay: Number(latest.slice(8)),
    };
  },
  suggestedPaymentDate: ({ query, now }) => {
    const date = query('date');
    if (!isPlainDate(date)) throw new ApiError('G20000', 'There is no such date.');
    const today = dayOf(now());
    // Midnight UTC read with getUTCDay gives the weekday of the written date, whatever time zone
    // the server runs in.
    const weekday = new Date(`${date.slice(0, 10)}T00:00:00Z`).getUTCDay();
    const daysToMonday = weekday === 6 ? 2 : weekday === 0 ? 1 : 0;
    if (date === dayInMonth(date, 31)) {
      const reason = daysToMonday > 0 ? 'END_OF_MONTH_WEEKEND' : 'END_OF_MONTH_WEEKDAY';
      // Steps back to the latest Friday, then one week more. For Sunday 31 August 2025, weekday 0
      // gives 2 + 7 = 9 days, which is Friday 22 August. It is suggested only while still ahead;
      // from the 22nd on, the date stays as asked.
      const fridayOfWeekBefore = addDays(date, -((weekday + 2) % 7) - 7);
      if (fridayOfWeekBefore > today) return { suggestedDate: fridayOfWeekBefore, reason };
      return { suggestedDate: date, reason: 'NO_CHANGE' };
    }
    // Other weekend dates move forward to Monday: Saturday 7 June 2025 becomes 9 June.
    return {
      suggestedDate: addDays(date, daysToMonday),
      reason: daysToMonday > 0 ? 'WEEKEND' : 'NO_CHANGE',
    };
  },
  reschedulePayment: ({ person, query, body, now }) => {
    const date = text(body, 'date');
    if (!isPlainDate(date) || date <= dayOf(now())) {
      throw new ApiError('G20000', 'A payment can only be moved to a later day.');
    }
    const publicId = query('paymentPublicId');
    // Only open rows can be moved. Without a public id, the first open row of the given category
    // is taken.
    const payment = openRows(person).find((row) =>
      publicId ? row.userPaymentPublicId === publicId : row.category === query('paymentType'),
    );
    if (!payment) throw new ApiError('G20000', 'There is no such payment.', 404);
    const bill = findBill(person, payment.billTransactionId);
    // The limit holds for first payments alone, and the closing day itself is still allowed.
    if (isFirstPayment(payment) && bill && date.slice(0, 10) > bill.bpEndDate.slice(0, 10)) {
      throw new ApiError('G20000', 'The deadline for this month is before that day.');
    }
    const id = newId('payment');
    // The row is changed in place and gets a new identity, with the new ids placed last so that
    // they win over those from movedTo. The old public id finds nothing afterwards, so the caller
    // has to go on with the one returned.
    Object.assign(payment, movedTo(person, payment, date), {
      id,
      userPaymentPublicId: `user_${id}`,
    });
    return { paymentDetailId: payment.userPaymentPublicId };
  },
} satisfies Partial<Handlers>;
