/*
 * Turns a bill's payments into the steps that the schedule tracker draws. Categories other than
 * first and second payment, such as refunds, are dropped, the rest are ordered by due date, and
 * amounts and line items become finished texts.
 */
import type { TFunction } from 'i18next';

import { getFeePercentageFromPricingOffer } from '@qvo/features/fees/getFeePercentageFromPricingOffer';
import type { LineItem, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { formatLocalDate } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';

const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;

/** The schedule of a bill's first and second payments, by date. `t` reads the review's texts. */
export function toPaymentSteps(payments: readonly PaymentStatusFull[], t: TFunction) {
  // `filter` makes a new array, so sorting in place leaves the caller's list alone. Comparing text
  // gives date order for year-first dates: 2030-03-28 comes before 2030-04-02. A missing due date
  // sorts first.
  const scheduled = payments
    .filter(({ category }) => category === DOWN_PAYMENT || category === REPAYMENT)
    .sort((a, b) => (a.dueDate ?? '').localeCompare(b.dueDate ?? ''));

  // `position` counts from 1 in the sorted order, so the base item of the later of two payments
  // reads as 2 of 2.
  const getLabel = (item: LineItem, position: number) => {
    switch (item.lineItemType) {
      case LineItemLineItemType.BASE:
        return t('basePaymentLineItem', { position, total: scheduled.length });
      case LineItemLineItemType.BILL_PAYMENT_FEE:
      case LineItemLineItemType.PROCESSING_FEE:
        return t('billPaymentFeeLineItem', {
          percent: getFeePercentageFromPricingOffer(item.processingFeePercent),
        });
      default:
        return item.displayTitle ?? '';
    }
  };

  // An empty list of line items becomes undefined, just like a missing one.
  return scheduled.map(({ id, category, dueDate, totalAmountCents, lineItems }, index) => ({
    id: id ?? String(index),
    title: category === DOWN_PAYMENT ? t('downPaymentTitle') : formatLocalDate(dueDate),
    subtitle: '',
    estimatedAmount: formatDollarAmount(totalAmountCents),
    lineItems: lineItems?.length
      ? lineItems.map((item) => ({
          label: getLabel(item, index + 1),
          amount: formatDollarAmount(item.amountCents),
        }))
      : undefined,
  }));
}
