/*
 * Answers questions about payments from the server's rows: what kind they are, whether their month
 * was paid, whether a charge failed and whether the user can pay now. Most functions are pure
 * filters over a list that the caller passes in, so their answers are only as complete as that
 * list. The repayment check builds on the first-payment check, which in turn leaves out refunded
 * payments. The pay-now check relies on the search for the latest failed transaction.
 */
import type {
  AutopayStatus,
  LineItem,
  PaymentStatusFull,
  ProductConnection,
  RiskOffer,
  Transaction,
} from '@qvo/providers/api/codegen/models';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { MultiBillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/multiBillStatusServiceIssueCode';
import { PaymentStatusFullAvailableActionsItem } from '@qvo/providers/api/codegen/schemas/paymentStatusFullAvailableActionsItem';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { TransactionTransactionStatus } from '@qvo/providers/api/codegen/schemas/transactionTransactionStatus';

import { isRefunded } from './isRefunded';

type Payment = PaymentStatusFull;

/**
 * An additional down payment counts as well, so a month can have more than one first payment.
 */
export function getIsFirstPayment(category: string | undefined): boolean {
  return (
    category === PaymentStatusFullCategory.DOWN_PAYMENT ||
    category === PaymentStatusFullCategory.ADDITIONAL_DOWN_PAYMENT
  );
}

/** A rate in percent, rounded up to hundredths: 12.341 gives "12.35%", 36 gives "36%". */
export function formatAPRPercentage(rate: number): string {
  // 1.1 * 100 is slightly more than 110, which must not round up another hundredth.
  const hundredths = Number((rate * 100).toPrecision(15));
  return `${Math.ceil(hundredths) / 100}%`;
}

export function getSelectedInstallmentPlanType(
  offer: RiskOffer | undefined,
  payments: Payment[] | undefined,
): PaymentStatusFullInstallmentPlanType | undefined {
  // The offer only holds the key of the chosen option; the type is read from the first payment
  // that carries the same key.
  return payments?.find(
    ({ installmentPlanKey }) => installmentPlanKey === offer?.selectedInstallmentOption,
  )?.installmentPlanType;
}

/** Whether the user repays a loan: every product but a move-in that is paid in full. */
export function isLoanProduct(
  productConnection: ProductConnection,
  offer: RiskOffer | undefined,
  payments: Payment[] | undefined,
): boolean {
  if (productConnection.categoryType !== ProductConnectionCategoryType.MOVE_IN) return true;
  const planType = getSelectedInstallmentPlanType(offer, payments);
  // While the plan of a move-in is unknown, it doesn't count as a loan.
  return Boolean(planType) && planType !== PaymentStatusFullInstallmentPlanType.FULL;
}

type Translate = (
  key: 'lineItemDisplayTitle.base' | 'lineItemDisplayTitle.processingFee',
  values: Record<string, unknown>,
) => string;

/** The fallback title of a line item, from the transaction details texts. */
export function getLineItemDisplayTitle(
  { lineItemType, processingFeePercent }: LineItem,
  translate: Translate,
  position = 0,
  feeNamingContext?: string,
): string {
  switch (lineItemType) {
    case LineItemLineItemType.BASE:
      return translate('lineItemDisplayTitle.base', { count: position });
    case LineItemLineItemType.PROCESSING_FEE:
      return translate('lineItemDisplayTitle.processingFee', {
        context: feeNamingContext,
        processingFeePercent,
      });
    default:
      return '';
  }
}

/** The membership fees that were charged together with a first payment. */
export function getMatchedCompletedMmfs(payment: Payment, payments: Payment[] = []): Payment[] {
  // Cuts the ISO text to its date, so two charges match by the day as written, with no time zone
  // conversion.
  const getDay = ({ completionDate }: Payment) => completionDate?.slice(0, 10);
  const isComplete = ({ status }: Payment) => status === PaymentStatusFullStatus.COMPLETE;
  // The day must be known, or fees without a completion date would match a payment without one.
  if (!getIsFirstPayment(payment.category) || !isComplete(payment) || !getDay(payment)) return [];

  // Nothing links a fee to the payment directly, so the same day, card brand and payment method id
  // stand in for a link.
  return payments.filter(
    (candidate) =>
      candidate.category === PaymentStatusFullCategory.MMF &&
      isComplete(candidate) &&
      getDay(candidate) === getDay(payment) &&
      candidate.paymentMethod?.cardBrand === payment.paymentMethod?.cardBrand &&
      candidate.paymentMethod?.paymentMethodId === payment.paymentMethod?.paymentMethodId,
  );
}

/** A single fee is the month's own; only with more than one were owed fees enforced. */
export function getCompletedEnforcedMmfAmount(fees: Payment[]): number {
  // One fee of 1000 gives 0, while two of 1000 give 2000, the first included.
  if (fees.length < 2) return 0;
  return fees.reduce((sum, { totalAmountCents = 0 }) => sum + totalAmountCents, 0);
}

/**
 * Takes the payment first and returns a predicate for `filter`. Two rows without an account id
 * count as the same bill.
 */
const isOfSameBill = (payment: Payment) => (row: Payment) =>
  row.billerAccountPublicId === payment.billerAccountPublicId;

/** Whether the month of a payment was paid. Undefined if no first payment of it is listed. */
export function isFirstPaymentMade(
  payment: Payment,
  payments: readonly Payment[],
): boolean | undefined {
  const firstPayments = payments
    .filter(isOfSameBill(payment))
    .filter((row) => getIsFirstPayment(row.category) && row.billPayMonth === payment.billPayMonth);
  // Must come before `every`, which is true for an empty list and would report the month as paid.
  if (firstPayments.length === 0) return undefined;
  // All of them have to be complete: with a paid down payment and an open additional one, the
  // month is not paid yet.
  return firstPayments.every(
    (first) => first.status === PaymentStatusFullStatus.COMPLETE && !isRefunded(first),
  );
}

/**
 * Tells whether a repayment belongs to a month whose first payment went through. Any other
 * category gives false.
 */
export function isRepaymentWithPaidDp(
  payment: Payment,
  payments: readonly Payment[] = [],
): boolean {
  if (payment.category !== PaymentStatusFullCategory.REPAYMENT) return false;
  // Of an earlier month, the server lists the open payments alone, and only if it was paid.
  const isOfEarlierMonth = () =>
    payments
      .filter(isOfSameBill(payment))
      .some(({ billPayMonth = '' }) => billPayMonth > (payment.billPayMonth ?? ''));
  // `??` falls back only on undefined; a first payment that is listed but unpaid stays false.
  // Without one, a repayment of "2024-03" passes if the same bill has a row for "2024-04". Months
  // are compared as text, which needs the year first.
  return isFirstPaymentMade(payment, payments) ?? isOfEarlierMonth();
}

export const PAYMENT_FAILURES: readonly (string | undefined)[] = [
  MultiBillStatusServiceIssueCode.DEFAULT_PAYMENT_FAILURE,
  MultiBillStatusServiceIssueCode.GENERIC_PAYMENT_FAILURE,
  MultiBillStatusServiceIssueCode.INSUFFICIENT_FUNDS,
  MultiBillStatusServiceIssueCode.UPDATE_DEBIT_CARD,
];

/**
 * The order of the checks matters: a bill payment issue rules out paying, whatever follows, and a
 * failed charge allows it even when the server doesn't list the action.
 */
export function isPayNowAvailable(
  payment: Payment,
  bill: { serviceIssueCode?: string; autopayStatus?: AutopayStatus } | undefined,
): boolean {
  const issue = bill?.serviceIssueCode;
  if (issue === MultiBillStatusServiceIssueCode.BILL_PAYMENT_ISSUE) return false;
  // The issue code alone is not enough, as this very payment must have a failed transaction too.
  if (PAYMENT_FAILURES.includes(issue) && getLatestFailedTransaction(payment)) return true;
  if (!payment.availableActions?.includes(PaymentStatusFullAvailableActionsItem.PAY_NOW)) {
    return false;
  }
  // With autopay on, or its status unknown, only repayments can be paid by hand.
  return (
    bill?.autopayStatus?.status === AutopayStatusStatus.DISABLED ||
    payment.category === PaymentStatusFullCategory.REPAYMENT
  );
}

/**
 * Looks at the newest transaction of any status, so a success after a failure gives false.
 */
export function isLatestTransactionFailed(payment: Payment | undefined): boolean {
  return isFailed(getLatest(payment?.transactions));
}

/**
 * Filters before it picks the newest, so a failure is still found when a later charge succeeded.
 * Use `isLatestTransactionFailed` to learn whether the last attempt failed.
 */
export function getLatestFailedTransaction(payment: Payment | undefined): Transaction | undefined {
  return getLatest(payment?.transactions?.filter(isFailed));
}

function isFailed(transaction: Transaction | undefined): boolean {
  return transaction?.transactionStatus === TransactionTransactionStatus.FAILURE;
}

/** The most recent one; on a tie, the first in the list. */
function getLatest(transactions: Transaction[] = []): Transaction | undefined {
  const getTime = ({ dtCreated = '' }: Transaction) => Date.parse(dtCreated);
  // Rows without a creation time can't be ordered and are dropped. An empty list gives undefined,
  // the start value of `reduce`.
  return transactions
    .filter(({ dtCreated }) => dtCreated)
    .reduce<Transaction | undefined>(
      (latest, next) => (latest && !(getTime(next) > getTime(latest)) ? latest : next),
      undefined,
    );
}
