/*
 * Turns payments into what the rows of a schedule show: their order, the day they fall on and the
 * amount with its marks. `getMarkedAmount` and `hasMarks` apply the same rule, fees of anything
 * but a membership, so a change to one has to be made in the other, or marks and footnotes would
 * part ways.
 */
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { getDayFromDate, ordinalSuffixFor } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';

const { PROCESSING_FEE, PROPERTY_PASSTHROUGH_FEE } = LineItemLineItemType;

/**
 * Sorts a copy, as `sort` would otherwise reorder the caller's array in place. Dates written year
 * first sort correctly as text.
 */
export const sortByDueDate = (payments: readonly PaymentStatusFull[]): PaymentStatusFull[] =>
  [...payments].sort((a, b) => (a.dueDate ?? '').localeCompare(b.dueDate ?? ''));

/** "15th". Ignores the time, so the time zone can't shift the day. */
export const getOrdinalDay = (dueDate: string | undefined, otherwise: number): string =>
  ordinalSuffixFor(getDayFromDate(dueDate?.slice(0, 10)) ?? otherwise);

const isMembership = ({ category }: PaymentStatusFull) =>
  category === PaymentStatusFullCategory.MMF;

/**
 * A payment without line items counts as having no fees.
 */
const hasFee = ({ lineItems = [] }: PaymentStatusFull, fee: LineItemLineItemType): boolean =>
  lineItems.some(({ lineItemType }) => lineItemType === fee);

/** The amount with a footnote mark for each of its fees. */
export const getMarkedAmount = (payment: PaymentStatusFull): string => {
  const amount = formatDollarAmount(payment.totalAmountCents);
  // A membership fee stays unmarked whatever its line items are. For other payments, 200 cents
  // with both fees becomes "$2.00*†".
  if (isMembership(payment)) return amount;
  const processing = hasFee(payment, PROCESSING_FEE) ? '*' : '';
  return amount + processing + (hasFee(payment, PROPERTY_PASSTHROUGH_FEE) ? '†' : '');
};

export const hasMarks = (payments: readonly PaymentStatusFull[]): boolean =>
  payments.some(
    (payment) =>
      !isMembership(payment) &&
      (hasFee(payment, PROCESSING_FEE) || hasFee(payment, PROPERTY_PASSTHROUGH_FEE)),
  );
