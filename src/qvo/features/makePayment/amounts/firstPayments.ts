/*
 * Finds the first payments of a bill among the live rows and decides whether one of them should
 * take the place of a previewed row. Rows are narrowed to the bill first, so a payment for another
 * month has no influence.
 */
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { getIsFirstPayment } from '@qvo/utils/payments';
import { isRefunded } from '@qvo/utils/payments/isRefunded';

const { COMPLETE, PARTIAL_PAID } = PaymentStatusFullStatus;
const { NO_ISSUE } = BillStatusServiceIssueCode;

type Bill = Pick<
  MultiBillStatus,
  'billTransactionId' | 'serviceIssueCode' | 'actualBalance' | 'estimatedBalance'
>;

const getRowsOfBill = (rows: readonly PaymentStatusFull[], bill: Bill | undefined) =>
  rows.filter(({ billTransactionId }) => billTransactionId === bill?.billTransactionId);

export const getFirstPayments = (rows: readonly PaymentStatusFull[], bill: Bill | undefined) =>
  getRowsOfBill(rows, bill).filter(({ category }) => getIsFirstPayment(category));

/**
 * A previewed row always looks unpaid. Once money has gone toward it, this returns the real row to
 * use instead. It returns nothing when the preview may be for a further payment.
 */
export function findLiveRow(
  liveRows: readonly PaymentStatusFull[],
  bill: Bill | undefined,
  { paymentId, rentAmount = 0 }: { paymentId?: string; rentAmount?: number },
): PaymentStatusFull | undefined {
  const rows = getRowsOfBill(liveRows, bill);
  const named = rows.find(({ id }) => id === paymentId);
  // Comes before the refund and rent checks: a partly paid row, or a named row that is no first
  // payment, is returned regardless of them.
  if (named && (named.status === PARTIAL_PAID || !getIsFirstPayment(named.category))) return named;

  const firstPayments = getFirstPayments(rows, bill);
  const paid = firstPayments.find(({ status }) => status === COMPLETE);
  // A refund can appear as a transaction on a first payment or as a separate row of the bill, so
  // both places are searched.
  const wasRefunded =
    firstPayments.some(isRefunded) ||
    rows.some(({ category }) => category === PaymentStatusFullCategory.REFUND);
  // The rent must exceed both balances. With 1900_00 actual and 2000_00 estimated, a rent of
  // 2000_00 is not raised.
  const isRentRaised = rentAmount > Math.max(bill?.actualBalance ?? 0, bill?.estimatedBalance ?? 0);
  if (!paid || wasRefunded || isRentRaised) return undefined;

  // An unfinished first payment beside a paid one takes precedence, even if the bill has an issue.
  // Without one, an issue suppresses the paid row, as more money may be needed.
  const additional = firstPayments.find(({ status }) => status !== COMPLETE);
  const hasIssue = (bill?.serviceIssueCode ?? NO_ISSUE) !== NO_ISSUE;
  return additional ?? (hasIssue ? undefined : paid);
}
