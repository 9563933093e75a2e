/*
 * Turns stored payments into the rows the app displays, and works out previews of payments that do
 * not exist yet. The preview functions plan or split rows from an offer or an amount and return
 * new objects, so a preview leaves the stored rows as they are. For a stored row, control runs
 * through one path: rent that went to the property is first broken down by source, then titles,
 * dates, the next charge day and the allowed actions are added. Amounts are in cents throughout,
 * and a row's first line item is taken to be its base amount.
 */
import { currentBill, findBill, movedTo, offerOf, planMonth, rowsOf } from './billing';
import { dayOf, isPlainDate } from './calendar';
import { awaitsFirstPayment, isFirstPayment, owed } from './charges';
import { isInterest } from './interest';
import { nextChargeDate } from './passingTime';
import { connectionOfBiller, type BillerAccount, type Person } from './state';
import type { Payment } from './types';
import type { CustomerCall } from './wire';

/**
 * A plain date such as 2024-03-01 is parsed as midnight UTC. Formatted in a time zone west of
 * that, it would come out as February, so all three formatters are pinned to UTC.
 */
const monthName = new Intl.DateTimeFormat('en-US', { month: 'long', timeZone: 'UTC' });
export const shortDate = new Intl.DateTimeFormat('en-US', {
  month: 'short',
  day: 'numeric',
  timeZone: 'UTC',
});

export const weekdayAndDate = new Intl.DateTimeFormat('en-US', {
  weekday: 'short',
  month: 'short',
  day: 'numeric',
  timeZone: 'UTC',
});

/**
 * Relies on the order of line items that paymentRow sets up: the base comes first and a fee after
 * it. A missing row counts as 0.
 */
const baseOf = (row: Payment | undefined) => row?.lineItems[0]?.amountCents ?? 0;

/** The schedule that the account's offer would give, also before it is accepted. */
export function previewSchedule(
  { person, query, now }: CustomerCall,
  account: BillerAccount,
  amount = Number(query('overrideEstimatedBillAmountCent')),
): Payment[] {
  const offer = offerOf(person, account);
  if (!offer) return [];
  const bill = currentBill(person, account, now());
  // Without a usable override the amount is NaN or 0, both falsy, so the offer's own estimate is
  // planned instead.
  const rows = planMonth(person, account, offer, bill, amount || offer.estimatedBillAmountCent);
  const live = rowsOf(person, bill);
  const repaymentDate = query('estimatedRepaymentDate');
  // A comparison with NaN is false, so the flag has no effect unless an amount above the estimate
  // comes with it.
  const isOverlimit =
    query('isEnableOverlimitPreview') === 'true' && amount > offer.estimatedBillAmountCent;

  return rows.map((row) => {
    // A reschedule gives the live row new ids, and a preview has to name the same ones.
    const { id, userPaymentPublicId } =
      live.find(({ installmentId }) => installmentId === row.installmentId) ?? row;
    // The date from the query moves repayments only. The other rows stay on the day the plan gave
    // them.
    const isMoved = row.category === 'REPAYMENT' && isPlainDate(repaymentDate);
    return {
      ...(isMoved ? movedTo(person, row, repaymentDate) : row),
      id,
      userPaymentPublicId,
      // The credit line never stretches, so the first payment takes the extra rent.
      ...(isOverlimit && { overlimitDecision: false }),
    };
  });
}

/** The parts of the open installments that a custom amount would pay, in order. */
export function previewCustomPayment(
  { person, query }: CustomerCall,
  account: BillerAccount,
): Payment[] {
  // Text that is no number becomes 0, and the result is then an empty list.
  let left = Number(query('overrideEstimatedBillAmountCent')) || 0;
  // The order of person.payments decides which installment is served first. With 150_000 to spend
  // and installments owing 100_000 and 80_000, the first gets 100_000, the second 50_000, and
  // later ones are dropped.
  return person.payments.flatMap((row) => {
    const isInstallment = row.billerAccountPublicId === account.id && row.category === 'REPAYMENT';
    const part = isInstallment ? Math.min(left, owed(row)) : 0;
    if (part <= 0) return [];
    left -= part;
    // The part is divided in the row's own proportion of base to total. A row of 101_000 with a
    // base of 100_000, paid with 50_500, gives a base of 50_000 and leaves 500 for the fee line.
    // Subtracting instead of rounding twice keeps the two equal to the part.
    const base = Math.round((baseOf(row) * part) / row.totalAmountCents);
    const lineItems = row.lineItems.map((line, index) => ({
      ...line,
      amountCents: index === 0 ? base : part - base,
    }));
    const amounts = { totalAmountCents: part, totalAmountPaidCents: 0, cardChargeAmount: part };
    return [{ ...row, ...amounts, status: 'SCHEDULED', lineItems }];
  });
}

/** What changes about a payment's interest when it is made on another day. */
export function compareDates(person: Person, row: Payment, date: string | undefined) {
  const projected = isPlainDate(date) ? movedTo(person, row, date) : row;
  const [before, after] = [row, projected].map(({ lineItems }) => lineItems.find(isInterest));
  // Reported only when the interest line appears or disappears with the move. If both days carry
  // interest, or neither does, the list stays empty and the projected total alone tells the
  // difference.
  const change = {
    lineItemType: 'PERIODIC_FEE',
    changeType: before ? 'REMOVED' : 'ADDED',
    current: before,
    projected: after,
  } as const;
  return {
    paymentStatus: { totalAmountCents: row.totalAmountCents },
    changes: {
      totalAmountCents: { projected: projected.totalAmountCents },
      changedLineItems: Boolean(before) === Boolean(after) ? [] : [change],
    },
  };
}

/** Where the rent that went to the property came from. */
function describeRentPayment(person: Person, row: Payment): Payment {
  // If the bill or its first payment is not found, the base counts as 0 and the whole amount is
  // shown as credit usage. For rent of 200_000 with a first base of 120_000, the credit line is
  // 80_000. Lines of 0 are left out.
  const bill = findBill(person, row.billTransactionId);
  const first = bill && rowsOf(person, bill).find(({ category }) => category === 'DOWN_PAYMENT');
  const biller = connectionOfBiller(person, row.billerAccountPublicId)?.billerConnection;
  const lineItems: Payment['lineItems'] = [
    { lineItemType: 'BASE', displayTitle: 'Your 1st payment', amountCents: baseOf(first) },
    {
      lineItemType: 'CREDIT_UTILIZATION_USAGE',
      displayTitle: 'Credit usage',
      amountCents: row.totalAmountCents - baseOf(first),
    },
  ];
  return {
    ...row,
    lineItems: lineItems.filter(({ amountCents }) => amountCents),
    headingAddress: { propertyName: biller?.propertyName, address: biller?.billerAddress },
    displayItems: {
      ...row.displayItems,
      rentPaymentFeeAmount: first && first.totalAmountCents - baseOf(first),
    },
  };
}

const pastOrDue = ({ category, completionDate }: Payment): string => {
  if (category === 'REFUND') return 'Refunded';
  return completionDate ? 'Paid' : 'Due';
};

/** Adds what the server works out for display to a stored row. */
export function present(person: Person, stored: Payment, now: Date): Payment {
  // The stored row is kept beside the display row because the check for date titles compares
  // object identity: a preview row is not in person.payments and keeps its own title.
  const row = stored.category === 'RENT_PAYMENT' ? describeRentPayment(person, stored) : stored;
  const isFee = row.category === 'MMF';
  const month = monthName.format(new Date(isFee ? row.dueDate : (row.billPayMonth ?? row.dueDate)));
  const isMoveIn =
    person.billerAccounts[row.billerAccountPublicId ?? '']?.categoryType === 'MOVE_IN';
  // Home and the loan's timeline show no date but the one in the title.
  const isTitledByDate =
    person.payments.includes(stored) && ['DOWN_PAYMENT', 'REPAYMENT'].includes(row.category);
  // A completion date is a point in time and is cut to its day, while a due date is already a
  // plain day.
  const day = row.completionDate ? dayOf(new Date(row.completionDate)) : row.dueDate;
  // Order matters here. Actions and the next charge day replace what is stored, but the card
  // amounts and display items are defaults that the row's own values override.
  return {
    ...row,
    ...(isTitledByDate && { displayTitle: weekdayAndDate.format(new Date(day)) }),
    availableActions: offeredActions(person, row, now),
    nextChargeDate: nextChargeDate(person, row),
    lineItems: row.lineItems.map((line, index) =>
      index === 0 && row.category === 'REPAYMENT' && row.status !== 'COMPLETE'
        ? { ...line, subtitle: `Due ${shortDate.format(new Date(row.dueDate))}` }
        : line,
    ),
    ...(row.status === 'PARTIAL_PAID' && { cardChargeAmount: owed(row) }),
    paymentMethod: row.paymentMethod && {
      cardPaidAmount: row.totalAmountPaidCents,
      fundPaidAmount: 0,
      ...row.paymentMethod,
    },
    displayItems: {
      billPayTitle: isMoveIn ? 'Move-in costs' : `${month} ${isFee ? 'membership' : 'rent'}`,
      activityExtraLineItem: `${pastOrDue(row)} ${shortDate.format(new Date(day))}`,
      ...row.displayItems,
    },
  };
}

/**
 * A repayment waits for the first payment, which cannot move beyond its month's last day. Rent that
 * has reached the property is not refunded.
 */
export function offeredActions(
  person: Person,
  row: Payment,
  now: Date,
): Payment['availableActions'] {
  const bill = findBill(person, row.billTransactionId ?? '');
  if (!bill) return row.availableActions;
  const isEarly = awaitsFirstPayment(person, row);
  const isLastDay = isFirstPayment(row) && bill.bpEndDate.slice(0, 10) <= dayOf(now);
  // Both sides of the last-day check are dates in year-month-day form, so comparing them as text
  // is comparing them in time. On the end date itself, rescheduling a first payment is already
  // gone.
  return row.availableActions?.filter(
    (action) =>
      !(action === 'PAY_NOW' && isEarly) &&
      !(action === 'RESCHEDULE' && isLastDay) &&
      !(action === 'CAN_REFUND' && bill.billStatus === 'COMPLETE'),
  );
}
