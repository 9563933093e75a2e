import type { Drawing } from '@qvo/assets/icons';
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { MultiBillStatusBillStatusGeneral } from '@qvo/providers/api/codegen/schemas/multiBillStatusBillStatusGeneral';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import type { Read } from '@qvo/providers/api/reads';
import { formatLocalDate, getEasternDay, isSameMonth, ordinalSuffixFor } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { getIsFirstPayment } from '@qvo/utils/payments';
import { findSecondPaymentDue } from '@qvo/utils/payments/findSecondPaymentDue';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';
import { isStillToPay } from '@qvo/utils/payments/isStillToPay';
import { isBillSubmitted } from '@qvo/utils/payments/isSubmitted';
import type { Template } from '@qvo/utils/templates/matchTemplate';

import type { OAPaymentMethodData } from '../oaCard/PaymentMethodBody';
import type { OACardThemes } from '../OACardThemes';

const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;

export interface OACardTemplate<Context> extends Template<Context> {
  keys: { header: string; subtitle?: string; toast?: string };
  namespace: 'multiBill';
  /** Whether the card has its header row. */
  showCardAndHeader: boolean;
  icon: Drawing;
  theme: OACardThemes;
}

/** What the status card of a household bill shows. Only `context` is there while it loads. */
export interface OACardState<Context> {
  isLoading: boolean;
  /** Of the payments, and of the card or the bank account. */
  unread: Read[];
  /** Absent without a bill. */
  context?: Context;
  translationKeys?: OACardTemplate<Context>['keys'];
  translationNamespace?: string;
  translationOptions?: Record<string, string>;
  showCardAndHeader?: boolean;
  icon?: Drawing;
  theme?: OACardThemes;
  paymentMethodData?: OAPaymentMethodData;
  headerOverride?: string;
}

export const toCardLook = <Context>(template: OACardTemplate<Context> | undefined) => ({
  translationKeys: template?.keys,
  translationNamespace: template?.namespace,
  showCardAndHeader: template?.showCardAndHeader,
  icon: template?.icon,
  theme: template?.theme,
});

export const isComplete = (payment: PaymentStatusFull | undefined) =>
  payment?.status === PaymentStatusFullStatus.COMPLETE;

export const isBillComplete = (bill: MultiBillStatus) =>
  bill.billStatusGeneral === MultiBillStatusBillStatusGeneral.COMPLETE;

/** Posted or not, the biller has not been paid yet. */
export const isBillOpen = ({ billStatusGeneral }: MultiBillStatus) =>
  billStatusGeneral === MultiBillStatusBillStatusGeneral.AVAILABLE ||
  billStatusGeneral === MultiBillStatusBillStatusGeneral.NOT_AVAILABLE;

/** Whether the biller can be paid: by the first payment or, if the plan has none, once confirmed. */
export const isFunded = (bill: MultiBillStatus, downPayment: PaymentStatusFull | undefined) =>
  downPayment ? isComplete(downPayment) : isBillSubmitted(bill);

/** The two payments of the bill's own month. What is owed for earlier ones is listed with them. */
export function pickPayments(payments: PaymentStatusFull[]) {
  const downPayment = payments.find(({ category }) => category === DOWN_PAYMENT);
  const repayments = payments.filter(
    ({ category, billPayMonth }) =>
      category === REPAYMENT &&
      (!downPayment || isSameMonth(billPayMonth, downPayment.billPayMonth)),
  );
  return {
    downPayment,
    repayment: repayments.find(isStillToPay) ?? repayments[0],
  };
}

/** Whether a second payment is still to come, also of an earlier month. */
export const owesRepayment = (payments: PaymentStatusFull[]) =>
  payments.some((payment) => payment.category === REPAYMENT && !isComplete(payment));

export const formatPaymentAmount = (payment: PaymentStatusFull | undefined) =>
  payment ? formatDollarAmount(getCurrentAmount(payment), { showCents: false }) : '';

/** The placeholder values that the texts of both kinds of card use. */
export function getCardTextValues(
  bill: MultiBillStatus | undefined,
  payments: PaymentStatusFull[],
) {
  const { downPayment, repayment: planned } = pickPayments(payments);
  const submitted = bill && isBillSubmitted(bill) ? [bill] : [];
  // That of an earlier month is often due first.
  const repayment = findSecondPaymentDue(payments, submitted) ?? planned;
  const ofMonth = payments.filter(
    ({ category, billPayMonth }) =>
      (getIsFirstPayment(category) || category === REPAYMENT) &&
      billPayMonth === repayment?.billPayMonth,
  );
  // The server leaves out the first payment of an earlier month, which has been made.
  const hidden =
    downPayment && !ofMonth.some(({ category }) => getIsFirstPayment(category)) ? 1 : 0;
  const position = repayment ? ofMonth.indexOf(repayment) + 1 + hidden : 1;
  return {
    bpStartDate: formatLocalDate(bill?.bpStartDate),
    bpEndDate: formatLocalDate(getEasternDay(bill?.bpEndDate)),
    paymentOrdinal: ordinalSuffixFor(position),
    repaymentAmount: formatPaymentAmount(repayment),
    repaymentDueDate: formatLocalDate(repayment?.nextChargeDate),
    billerName: bill?.billerName ?? '',
  };
}
