/*
 * Turns payments into the rows of a bill's payments section, each with an icon, a label, a
 * subtitle and flags for its actions. describePayments handles the bill's own payments: it sorts
 * them, picks a template that tells whether amounts are estimated or payable, drops rows that no
 * longer apply and then describes each one left. describeOtherPayments builds rows of the same
 * shape for other bills, so that a caller can merge both lists with bySortDate. The functions keep
 * no state, and translation is passed in as t.
 */
import type { TFunction } from 'i18next';

import { getFeePercentageFromPricingOffer } from '@qvo/features/fees/getFeePercentageFromPricingOffer';
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { MultiBillStatusBillStatusGeneral } from '@qvo/providers/api/codegen/schemas/multiBillStatusBillStatusGeneral';
import { MultiBillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/multiBillStatusOrvaVozezarePayType';
import { MultiBillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/multiBillStatusServiceIssueCode';
import { PaymentStatusFullAvailableActionsItem } from '@qvo/providers/api/codegen/schemas/paymentStatusFullAvailableActionsItem';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import {
  formatLocalDate,
  formatToWeekdayMonthDay,
  getDateTimeFromISO,
  getFullMonthName,
} from '@qvo/utils/dates';
import {
  getIsFirstPayment,
  isLatestTransactionFailed,
  isPayNowAvailable,
  PAYMENT_FAILURES,
} from '@qvo/utils/payments';
import { findEarlierPayments } from '@qvo/utils/payments/findEarlierPayments';
import {
  matchTemplate,
  type Template,
  type TemplateTable,
} from '@qvo/utils/templates/matchTemplate';
import { isSettlementRejected } from '@qvo/features/serviceIssues/SETTLEMENT_REJECTED_CODES';

import type { MultiBillPayment } from '../hub/hubPayments';
import { getPayNowRoute } from '../hub/payNowRoute';
import { isComplete, isFunded } from './cardState';

const { DOWN_PAYMENT, REFUND, REPAYMENT } = PaymentStatusFullCategory;
const { CAN_REFUND, PAY_NOW } = PaymentStatusFullAvailableActionsItem;
const { INSUFFICIENT_FUNDS, UPDATE_DEBIT_CARD, VC_AUTO_REFUNDED } = MultiBillStatusServiceIssueCode;

type Text = TFunction<'multiBill'>;

export type CCOAPaymentIconStatus =
  'REFUND' | 'CHECK' | 'LOCK' | 'ALERT' | 'HOURGLASS' | 'CALENDAR';

/**
 * One row of the list. isPayable comes from the template and is the same for all rows of the bill,
 * whereas hasPayNow and isRefundAvailable depend on the single payment.
 */
export interface CCOAPaymentItem {
  payment: PaymentStatusFull;
  /** Where "Pay now" leads for another bill. */
  payRoute?: ReturnType<typeof getPayNowRoute>;
  iconStatus: CCOAPaymentIconStatus;
  label: string;
  subtitle?: string;
  footnoteMarker?: '*';
  isPayable: boolean;
  subdued: boolean;
  hasPayNow: boolean;
  isRefundAvailable: boolean;
}

interface PaymentsTemplate extends Template<{
  oaBill: MultiBillStatus;
  downPayment?: PaymentStatusFull;
}> {
  paymentLineItemVariant: 'estimated' | 'payable';
}

/**
 * The two entries exclude each other, but together they do not cover every bill. One that is not
 * payable and carries VC_AUTO_REFUNDED matches neither, which leaves describePayments without a
 * template.
 */
export const ccoaPaymentsTemplates: TemplateTable<PaymentsTemplate> = {
  ESTIMATED: {
    matches: ({ oaBill, downPayment }) =>
      (!isFunded(oaBill, downPayment) || isSettlementRejected(oaBill)) &&
      oaBill.serviceIssueCode !== VC_AUTO_REFUNDED,
    paymentLineItemVariant: 'estimated',
  },
  PAYABLE: {
    matches: ({ oaBill, downPayment }) =>
      isFunded(oaBill, downPayment) && !isSettlementRejected(oaBill),
    paymentLineItemVariant: 'payable',
  },
};

/**
 * A payment without a list of actions counts as not payable now.
 */
const canPayNow = ({ availableActions }: PaymentStatusFull) =>
  availableActions?.includes(PAY_NOW) ?? false;

/**
 * The due date comes first, so a payment keeps its place in the list after it completes. With no
 * date at all it sorts to the front.
 */
const getPaymentSortDate = (payment: PaymentStatusFull) =>
  payment.dueDate || payment.completionDate || payment.nextChargeDate || '';

/**
 * Compares the date strings as text, which gives date order as long as they share one ISO format.
 */
export const bySortDate = (a: PaymentStatusFull, b: PaymentStatusFull) =>
  getPaymentSortDate(a).localeCompare(getPaymentSortDate(b));

/**
 * Same fields as for sorting but completion first, because a finished payment is labelled with the
 * day it went through. One due on March 1 and completed on February 27 sorts under March 1 and
 * reads February 27.
 */
const getPaymentCompletionDate = (payment: PaymentStatusFull) =>
  payment.completionDate || payment.dueDate || payment.nextChargeDate || '';

const toWeekdayDate = (date?: string) =>
  date ? formatToWeekdayMonthDay(getDateTimeFromISO(date)) : '';

/**
 * The checks run from the strongest state to the weakest, and the first hit wins. A completed
 * repayment therefore shows a check even on an unfunded bill, and an old failure code on the bill
 * cannot turn a finished payment into an alert.
 */
export function getCCOAPaymentIconStatus(
  payment: PaymentStatusFull,
  isBillFunded: boolean,
  serviceIssueCode?: string,
): CCOAPaymentIconStatus {
  if (payment.category === REFUND) return 'REFUND';
  if (isComplete(payment)) return 'CHECK';
  // Stands before the failure check, so a repayment on an unfunded bill stays locked even when the
  // bill has a payment failure.
  if (payment.category === REPAYMENT && !isBillFunded) return 'LOCK';
  // The service issue code belongs to the whole bill, so it can mark more than one pending payment
  // as failed.
  const hasFailed =
    PAYMENT_FAILURES.includes(serviceIssueCode) || isLatestTransactionFailed(payment);
  if (payment.status === PaymentStatusFullStatus.PENDING && hasFailed) return 'ALERT';
  return getIsFirstPayment(payment.category) ? 'HOURGLASS' : 'CALENDAR';
}

/**
 * Refunds and completed payments show the day they went through, others the due date. The
 * exception is an open down payment on a bill that is not payable yet: it gets a text instead,
 * with the bill's due date when a virtual card is used.
 */
function getPaymentLabel(
  payment: PaymentStatusFull,
  isPayable: boolean,
  bill: MultiBillStatus,
  t: Text,
): string {
  if (payment.category === REFUND || isComplete(payment)) {
    return toWeekdayDate(getPaymentCompletionDate(payment));
  }
  if (isPayable || payment.category !== DOWN_PAYMENT) return toWeekdayDate(payment.dueDate);
  return bill.orvaVozezarePayType === MultiBillStatusOrvaVozezarePayType.VIRTUAL_CARD
    ? t('ccOaPayments.downPaymentLabel_VIRTUAL_CARD', { date: formatLocalDate(bill.billDueDate) })
    : t('ccOaPayments.downPaymentLabel');
}

/**
 * Depends on the icon already chosen, so getCCOAPaymentIconStatus must run first. Icons other than
 * REFUND and ALERT get no subtitle, and an alert without a specific code falls back to the general
 * failure text.
 */
function getPaymentSubtitle(iconStatus: CCOAPaymentIconStatus, bill: MultiBillStatus, t: Text) {
  if (iconStatus === 'REFUND') return t('ccOaPayments.refundLabel');
  if (iconStatus !== 'ALERT') return undefined;
  if (bill.serviceIssueCode === INSUFFICIENT_FUNDS)
    return t('ccOaPayments.insufficientFundsSubtitle');
  if (bill.serviceIssueCode === UPDATE_DEBIT_CARD) return t('ccOaPayments.cardFailureSubtitle');
  return t('ccOaPayments.paymentFailedSubtitle');
}

/** The payments section of a portal bill, from that bill's own payments. */
export function describePayments(oaBill: MultiBillStatus, ofBill: PaymentStatusFull[], t: Text) {
  // The filter creates a new array, so the sort leaves the caller's list as it was.
  const payments = ofBill
    .filter(
      ({ category }) =>
        getIsFirstPayment(category) || category === REPAYMENT || category === REFUND,
    )
    .sort(bySortDate);
  // Already in date order, so the first entry is the earliest down payment. The template is chosen
  // by that one.
  const downPayments = payments.filter(({ category }) => category === DOWN_PAYMENT);
  const { template } = matchTemplate(
    { oaBill, downPayment: downPayments[0] },
    ccoaPaymentsTemplates,
    [],
  );
  const isPayable = template?.paymentLineItemVariant === 'payable';
  const isEstimated = template?.paymentLineItemVariant === 'estimated';

  // Read from the first payment in date order that is not a refund. If that payment has no
  // processing fee item, later payments are not searched and feePercent stays undefined.
  const feeFraction = payments
    .find(({ category }) => category !== REFUND)
    ?.lineItems?.find(
      ({ lineItemType }) => lineItemType === LineItemLineItemType.PROCESSING_FEE,
    )?.processingFeePercent;
  // Tests the type rather than truthiness, so a fraction of 0 is still converted. The footnote
  // marker below does need a non-zero percentage.
  const feePercent =
    typeof feeFraction === 'number' ? getFeePercentageFromPricingOffer(feeFraction) : undefined;

  // Once the first payment is refunded and the bill is open again, nothing is left to repay.
  const hidesRepayments =
    oaBill.billStatusGeneral === MultiBillStatusBillStatusGeneral.AVAILABLE &&
    payments.some(({ category }) => category === REFUND);
  // Rows for earlier payments skip both the template and the repayment filter, so they stay
  // visible even when no template matches.
  const earlier = findEarlierPayments(payments, oaBill.billDueDate);
  // Other payments need a matching template. With a refund on an available bill, the repayment
  // rows go while the down payment and the refund stay.
  const shown = payments.filter(
    (payment) =>
      earlier.includes(payment) ||
      (template && !(hidesRepayments && payment.category === REPAYMENT)),
  );

  const paymentItems = shown.map((payment): CCOAPaymentItem => {
    const isEarlier = earlier.includes(payment);
    // An earlier payment is treated as funded, so its repayment never shows a lock. For the rest a
    // completed down payment is preferred over the first one: if the earliest failed and a second
    // went through, funding is judged by the second.
    const iconStatus = getCCOAPaymentIconStatus(
      payment,
      isEarlier || isFunded(oaBill, downPayments.find(isComplete) ?? downPayments[0]),
      oaBill.serviceIssueCode,
    );
    return {
      payment,
      iconStatus,
      isPayable,
      label: getPaymentLabel(payment, isPayable, oaBill, t),
      subtitle: isEarlier
        ? t('ccOaReviewPayments:inputLabel', {
            month: getFullMonthName(payment.billPayMonth ?? ''),
          })
        : getPaymentSubtitle(iconStatus, oaBill, t),
      subdued: iconStatus === 'LOCK',
      footnoteMarker: isEstimated && feePercent && payment.category !== REFUND ? '*' : undefined,
      hasPayNow: canPayNow(payment),
      isRefundAvailable: payment.availableActions?.includes(CAN_REFUND) ?? false,
    };
  });
  // payments still holds the entries that have no row, so its length can differ from that of
  // paymentItems.
  return { template, payments, paymentItems, feePercent };
}

/**
 * What falls due for the other bills, for which the tab has no place next to a portal bill. The
 * first payment of another portal bill is left out: its card or bank account is not shown either.
 */
export const describeOtherPayments = (payments: MultiBillPayment[], t: Text): CCOAPaymentItem[] =>
  payments
    .filter(
      ({ status, isDpPaid, connectedBill }) =>
        status !== PaymentStatusFullStatus.COMPLETE &&
        (isDpPaid || (connectedBill && !connectedBill.orvaVozezarePayType)),
    )
    .map((payment) => ({
      payment,
      payRoute: getPayNowRoute(payment),
      iconStatus: getCCOAPaymentIconStatus(payment, true),
      isPayable: false,
      label: toWeekdayDate(payment.dueDate),
      subtitle: t('billerDetails:activity.billerBill', { billerName: payment.billerName }),
      subdued: false,
      hasPayNow: isPayNowAvailable(payment, payment.connectedBill),
      isRefundAvailable: false,
    }));
