/*
 * Turns raw payment rows and connected bills into the rows the hub shows, then into groups per due
 * day. `toHubPayments` filters first, attaches the matching bill and marks to each remaining row
 * and sorts by due date; `groupPaymentsByDate` takes that result. The marks for refunds and paid
 * first payments are worked out from the full list, because the rows they depend on may have been
 * filtered out. The inputs are not changed.
 */
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { MultiBillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/multiBillStatusServiceIssueCode';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { formatToWeekdayMonthDay, getDateTimeFromISO } from '@qvo/utils/dates';
import { isRepaymentWithPaidDp } from '@qvo/utils/payments';

const { DOWN_PAYMENT, MMF, REFUND, RENT_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;
const { COMPLETE } = PaymentStatusFullStatus;

const UNLISTED_CATEGORIES: readonly (string | undefined)[] = [MMF, RENT_PAYMENT, REFUND];
const COMPLETED_STAYS_MS = 24 * 60 * 60 * 1000;

export interface ConnectedBill extends MultiBillStatus {
  imageUrl: string;
  /** A repayment is still open although the next bill has posted. */
  hasRepaymentOverlap?: boolean;
}

export interface MultiBillPayment
  extends PaymentStatusFull, Pick<MultiBillStatus, 'billerName' | 'serviceType' | 'autopayStatus'> {
  imageUrl: string;
  connectedBill?: ConnectedBill;
  /** A repayment whose first payment is complete. */
  isDpPaid: boolean;
  /** A first payment that was refunded. */
  isRefunded: boolean;
}

export interface PaymentDateGroup {
  dateKey: string;
  dateLabel: string;
  payments: MultiBillPayment[];
  shouldMarkAsDue: boolean;
}

const toMillis = (date: string) => getDateTimeFromISO(date).toMillis();

/**
 * A payment completed 23 hours ago is still listed, one completed 25 hours ago is not. Open
 * payments are never hidden here.
 */
const isPaymentHidden = ({ status, completionDate }: PaymentStatusFull) =>
  status === COMPLETE && Date.now() - toMillis(completionDate ?? '') > COMPLETED_STAYS_MS;

/** Nothing is repaid for a bill that Orva could not pay. */
const isOfUnpaidBill = (payment: PaymentStatusFull, bill: ConnectedBill | undefined) =>
  payment.category === REPAYMENT &&
  bill?.serviceIssueCode === MultiBillStatusServiceIssueCode.BILL_PAYMENT_ISSUE &&
  payment.billPayMonth === bill.billDueDate;

/**
 * A refund counts only when it is complete and has the same biller account and bill month, so a
 * refund for another month leaves the payment unmarked.
 */
const isRefunded = (payment: PaymentStatusFull, all: PaymentStatusFull[]) =>
  payment.category === DOWN_PAYMENT &&
  all.some(
    (other) =>
      other.category === REFUND &&
      other.status === COMPLETE &&
      other.billerAccountPublicId === payment.billerAccountPublicId &&
      other.billPayMonth === payment.billPayMonth,
  );

/** Returns a copy, so the marks disappear with the overlap. */
function withOverlapMarks(bill: ConnectedBill, listed: PaymentStatusFull[]): ConnectedBill {
  const own = listed.filter(
    (payment) => payment.billerAccountPublicId === bill.billerAccountPublicId,
  );
  if (!own.some((payment) => payment.isRepaymentOverlap)) return bill;
  // The first unfinished down payment supplies the date; with none, `overlappingDpDate` is
  // undefined although the overlap is still marked.
  const nextDownPayment = own.find(
    ({ category, status }) => category === DOWN_PAYMENT && status !== COMPLETE,
  );
  return { ...bill, hasRepaymentOverlap: true, overlappingDpDate: nextDownPayment?.dueDate };
}

/**
 * The payments that the hub lists, each with its bill, in the order they are due. What is still owed
 * for a removed bill has only the biller's name.
 */
export function toHubPayments(
  all: PaymentStatusFull[],
  bills: ConnectedBill[],
  getBillerName?: (payment: PaymentStatusFull) => string | undefined,
): MultiBillPayment[] {
  const billOf = (payment: PaymentStatusFull) =>
    bills.find((bill) => bill.billerAccountPublicId === payment.billerAccountPublicId);

  // A payment whose id starts with `risk` is dropped too. The result is also what
  // `withOverlapMarks` looks at, so a hidden payment cannot mark an overlap.
  const listed = all.filter(
    (payment) =>
      !UNLISTED_CATEGORIES.includes(payment.category) &&
      !payment.id?.startsWith('risk') &&
      !isPaymentHidden(payment) &&
      !isOfUnpaidBill(payment, billOf(payment)),
  );
  // `sort` works in place, but on the new array from `map`. A pair in which either due date is
  // missing compares as equal.
  return listed
    .map((payment) => {
      const bill = billOf(payment);
      return {
        ...payment,
        imageUrl: bill?.imageUrl ?? '',
        billerName: bill?.billerName ?? getBillerName?.(payment),
        serviceType: bill?.serviceType,
        autopayStatus: bill?.autopayStatus,
        connectedBill: bill && withOverlapMarks(bill, listed),
        isDpPaid: isRepaymentWithPaidDp(payment, all),
        isRefunded: isRefunded(payment, all),
      };
    })
    .sort((a, b) => (a.dueDate && b.dueDate ? toMillis(a.dueDate) - toMillis(b.dueDate) : 0));
}

/**
 * Cuts off a time part, so payments at different hours of one day share a key.
 */
const getDateKey = ({ dueDate }: PaymentStatusFull) => dueDate?.split('T')[0];

/** The first group with something left to pay is marked as due. */
export function groupPaymentsByDate(payments: MultiBillPayment[]): PaymentDateGroup[] {
  // Payments without a due date yield no key and appear in no group. ISO keys sort by date as
  // plain text.
  const groups = [...new Set(payments.flatMap((payment) => getDateKey(payment) || []))]
    .sort()
    .map((dateKey) => ({
      dateKey,
      dateLabel: formatToWeekdayMonthDay(getDateTimeFromISO(dateKey)),
      payments: payments.filter((payment) => getDateKey(payment) === dateKey),
    }));
  // With the 1st fully complete and the 5th and 9th still open, only the 5th is marked. When
  // everything is complete `find` returns undefined and no group is.
  const due = groups.find((group) => group.payments.some(({ status }) => status !== COMPLETE));
  return groups.map((group) => ({ ...group, shouldMarkAsDue: group === due }));
}
