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
  isSameMonth,
} from '@qvo/utils/dates';
import {
  getIsFirstPayment,
  isLatestTransactionFailed,
  isRepaymentWithPaidDp,
  PAYMENT_FAILURES,
} from '@qvo/utils/payments';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';
import {
  matchTemplate,
  type Template,
  type TemplateTable,
} from '@qvo/utils/templates/matchTemplate';
import { isSettlementRejected } from '@qvo/features/serviceIssues/SETTLEMENT_REJECTED_CODES';

import { isComplete, isFunded } from './cardState';

const { DOWN_PAYMENT, REFUND, REPAYMENT } = PaymentStatusFullCategory;
const { CAN_REFUND, PAY_NOW } = PaymentStatusFullAvailableActionsItem;
const { INSUFFICIENT_FUNDS, UPDATE_DEBIT_CARD, VC_AUTO_REFUNDED } = MultiBillStatusServiceIssueCode;

type Text = TFunction<'multiBill'>;

export type CCOAPaymentIconStatus =
  'REFUND' | 'CHECK' | 'LOCK' | 'ALERT' | 'HOURGLASS' | 'CALENDAR';

export interface CCOAPaymentItem {
  payment: PaymentStatusFull;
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

const canPayNow = ({ availableActions }: PaymentStatusFull) =>
  availableActions?.includes(PAY_NOW) ?? false;

const getPaymentSortDate = (payment: PaymentStatusFull) =>
  payment.dueDate || payment.completionDate || payment.nextChargeDate || '';

const bySortDate = (a: PaymentStatusFull, b: PaymentStatusFull) =>
  getPaymentSortDate(a).localeCompare(getPaymentSortDate(b));

const getPaymentCompletionDate = (payment: PaymentStatusFull) =>
  payment.completionDate || payment.dueDate || payment.nextChargeDate || '';

const toWeekdayDate = (date?: string) =>
  date ? formatToWeekdayMonthDay(getDateTimeFromISO(date)) : '';

export function getCCOAPaymentIconStatus(
  payment: PaymentStatusFull,
  isBillFunded: boolean,
  serviceIssueCode?: string,
): CCOAPaymentIconStatus {
  if (payment.category === REFUND) return 'REFUND';
  if (isComplete(payment)) return 'CHECK';
  if (payment.category === REPAYMENT && !isBillFunded) return 'LOCK';
  const hasFailed =
    PAYMENT_FAILURES.includes(serviceIssueCode) || isLatestTransactionFailed(payment);
  if (payment.status === PaymentStatusFullStatus.PENDING && hasFailed) return 'ALERT';
  return getIsFirstPayment(payment.category) ? 'HOURGLASS' : 'CALENDAR';
}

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

function getPaymentSubtitle(iconStatus: CCOAPaymentIconStatus, bill: MultiBillStatus, t: Text) {
  if (iconStatus === 'REFUND') return t('ccOaPayments.refundLabel');
  if (iconStatus !== 'ALERT') return undefined;
  if (bill.serviceIssueCode === INSUFFICIENT_FUNDS)
    return t('ccOaPayments.insufficientFundsSubtitle');
  if (bill.serviceIssueCode === UPDATE_DEBIT_CARD) return t('ccOaPayments.cardFailureSubtitle');
  return t('ccOaPayments.paymentFailedSubtitle');
}

/**
 * The payments section of a portal bill. It also lists the second payments that are still owed for
 * earlier months and for other bills, such as a removed one: the tab has no other place for them.
 */
export function describePayments(
  oaBill: MultiBillStatus,
  all: PaymentStatusFull[],
  t: Text,
  getBillerName?: (payment: PaymentStatusFull) => string | undefined,
) {
  const ofBill = paymentsOfBill(all, oaBill.billerAccountPublicId);
  const payments = ofBill
    .filter(
      ({ category }) =>
        getIsFirstPayment(category) || category === REPAYMENT || category === REFUND,
    )
    .sort(bySortDate);
  const downPayments = payments.filter(({ category }) => category === DOWN_PAYMENT);
  const { template } = matchTemplate(
    { oaBill, downPayment: downPayments[0] },
    ccoaPaymentsTemplates,
    [],
  );
  const isPayable = template?.paymentLineItemVariant === 'payable';

  const feeFraction = payments
    .find(({ category }) => category !== REFUND)
    ?.lineItems?.find(
      ({ lineItemType }) => lineItemType === LineItemLineItemType.PROCESSING_FEE,
    )?.processingFeePercent;
  const feePercent =
    typeof feeFraction === 'number' ? getFeePercentageFromPricingOffer(feeFraction) : undefined;

  // Once the first payment is refunded and the bill is open again, nothing is left to repay.
  const hidesRepayments =
    oaBill.billStatusGeneral === MultiBillStatusBillStatusGeneral.AVAILABLE &&
    payments.some(({ category }) => category === REFUND);
  const isOwed = (payment: PaymentStatusFull) =>
    !isComplete(payment) &&
    isRepaymentWithPaidDp(payment, all) &&
    !(ofBill.includes(payment) && isSameMonth(payment.billPayMonth, oaBill.billDueDate));
  const shown = payments.filter(
    (payment) =>
      isOwed(payment) || (template && !(hidesRepayments && payment.category === REPAYMENT)),
  );
  const ofOtherBills = all.filter((payment) => !ofBill.includes(payment) && isOwed(payment));
  const getOwner = (payment: PaymentStatusFull) =>
    ofOtherBills.includes(payment)
      ? t('billerDetails:activity.billerBill', { billerName: getBillerName?.(payment) })
      : t('ccOaReviewPayments:inputLabel', { month: getFullMonthName(payment.billPayMonth ?? '') });

  const paymentItems = [...shown, ...ofOtherBills].sort(bySortDate).map((payment) => {
    const isOther = ofOtherBills.includes(payment);
    const iconStatus = getCCOAPaymentIconStatus(
      payment,
      isOwed(payment) || isFunded(oaBill, downPayments.find(isComplete) ?? downPayments[0]),
      isOther ? undefined : oaBill.serviceIssueCode,
    );
    return {
      payment,
      iconStatus,
      // The details belong to a bill that the tab shows.
      isPayable: isPayable && !isOther,
      label: getPaymentLabel(payment, isPayable, oaBill, t),
      subtitle: isOwed(payment) ? getOwner(payment) : getPaymentSubtitle(iconStatus, oaBill, t),
      subdued: iconStatus === 'LOCK',
      footnoteMarker: !isPayable && feePercent && payment.category !== REFUND ? '*' : undefined,
      hasPayNow: canPayNow(payment),
      isRefundAvailable: payment.availableActions?.includes(CAN_REFUND) ?? false,
    } satisfies CCOAPaymentItem;
  });
  return { template, payments, paymentItems, feePercent };
}
