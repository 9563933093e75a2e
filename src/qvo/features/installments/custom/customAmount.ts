/*
 * Helps the custom-amount screens turn a typed amount into payment data. A route parameter in
 * dollars is parsed to cents, the installments that the amount covers are merged into one row, and
 * the fee line can be looked up in a row's line items. The inputs are left unchanged.
 */
import type { LineItem, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { toCents } from '@qvo/utils/money';

const FEE_TYPES: readonly (LineItemLineItemType | undefined)[] = [
  LineItemLineItemType.PROCESSING_FEE,
  LineItemLineItemType.FINANCE_CHARGE,
  LineItemLineItemType.ORIGINATION_FEE,
  LineItemLineItemType.DRAW_FEE,
  LineItemLineItemType.PERIODIC_FEE,
  LineItemLineItemType.PROPERTY_PASSTHROUGH_FEE,
];

/** The two custom-amount screens pass the amount in dollars. */
export function readDollarsParam(text: string | undefined): number | undefined {
  // "64.35" gives 6435, while "-5" and "abc" give undefined. A missing parameter becomes NaN,
  // which isSafeInteger rejects.
  const cents = toCents(Number(text));
  return Number.isSafeInteger(cents) && cents > 0 ? cents : undefined;
}

/**
 * Returns the first fee line in list order, or undefined if there is none.
 */
export const getFeeItem = (lineItems: readonly LineItem[] = []) =>
  lineItems.find(({ lineItemType }) => FEE_TYPES.includes(lineItemType));

/** Folds the installments that a custom amount would pay into one row, dated like the last. */
export function combineRepayments(payments: readonly PaymentStatusFull[]): PaymentStatusFull {
  const repayments = payments.filter(
    ({ category }) => category === PaymentStatusFullCategory.REPAYMENT,
  );
  // Keyed by type: two rows with 9500 base and 500 fee each become 19,000 and 1000.
  const lines = new Map<LineItem['lineItemType'], LineItem>();
  for (const line of repayments.flatMap(({ lineItems }) => lineItems ?? [])) {
    const earlier = lines.get(line.lineItemType);
    const amountCents = (earlier?.amountCents ?? 0) + (line.amountCents ?? 0);
    lines.set(line.lineItemType, { ...(earlier ?? line), amountCents });
  }
  // Without repayments the spread adds nothing, leaving zero totals and no lines.
  return {
    ...repayments.at(-1),
    cardChargeAmount: repayments.reduce((sum, row) => sum + (row.cardChargeAmount ?? 0), 0),
    totalAmountCents: repayments.reduce((sum, row) => sum + (row.totalAmountCents ?? 0), 0),
    lineItems: [...lines.values()],
  };
}
