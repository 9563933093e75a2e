/*
 * Turns scheduled payments into display copies worded for an arrangement that repeats. Down
 * payments and repayments are kept, sorted and titled, and their line items pass through relabel.
 * The input stays unchanged: filter makes the array that sort reorders, and edited payments and
 * items are spread into new objects.
 */
import { getFeePercentageFromPricingOffer } from '@qvo/features/fees/getFeePercentageFromPricingOffer';
import type { LineItem, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { getDayFromDate, ordinalSuffixFor } from '@qvo/utils/dates';

const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;

type Translate = (key: string, values?: Record<string, unknown>) => string;

/** The server sends a fraction; a value of 1 or more is already a percentage. */
const toPercent = (fee: number | undefined) => {
  // Without a fee the title gets an empty text. A fee of 0.01 goes through the converter, while
  // 1.5 is used as it is.
  if (fee === undefined) return '';
  return fee < 1 ? getFeePercentageFromPricingOffer(fee) : fee;
};

/**
 * position counts from 1 in due order, so the base amount of the earliest payment is labelled as
 * the first.
 */
function relabel(item: LineItem, position: number, t: Translate): LineItem {
  switch (item.lineItemType) {
    case LineItemLineItemType.BASE:
      return {
        ...item,
        displayTitle: t('paymentAmount', { position: ordinalSuffixFor(position) }),
      };
    case LineItemLineItemType.PROCESSING_FEE:
      return {
        ...item,
        displayTitle: t('billPaymentFee', { percent: toPercent(item.processingFeePercent) }),
      };
    default:
      return item;
  }
}

/** A bill's recurring payments in due order, titled by when they come instead of by date. */
export function toEstimatedPayments(
  payments: readonly PaymentStatusFull[],
  paysByVirtualCard: boolean,
  t: Translate,
): PaymentStatusFull[] {
  // Dates are compared as text, which matches time order when they are written year first with
  // fixed widths. A missing date counts as '' and comes first.
  return payments
    .filter(({ category }) => category === DOWN_PAYMENT || category === REPAYMENT)
    .sort((a, b) => (a.dueDate ?? '').localeCompare(b.dueDate ?? ''))
    .map((payment, index) => ({
      ...payment,
      displayTitle:
        payment.category === DOWN_PAYMENT
          ? t(paysByVirtualCard ? 'whenYourBillIsDue' : 'afterSubmitBill')
          : t('dayOfMonth', { day: formatOrdinalDay(payment.dueDate) }),
      lineItems: payment.lineItems?.map((item) => relabel(item, index + 1, t)),
    }));
}

/** "15th" for the 15th of any month; empty without a date. */
export function formatOrdinalDay(date: string | null | undefined): string {
  const day = getDayFromDate(date);
  return day ? ordinalSuffixFor(day) : '';
}
