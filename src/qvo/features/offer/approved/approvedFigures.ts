/*
 * Turns the payment schedule into the amounts for the approved page. Payments are found by
 * category and their line items by type, then added up in cents. A missing fee counts as 0 in the
 * totals, while the full rent stays undefined unless both of its parts are known. The comparison
 * with the credit limit takes the same figures, but there a missing part counts as 0.
 */
import { getMembershipFeeDay } from '@qvo/features/fees/membershipFeeDate';
import type { LineItem, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';

type ItemType = LineItem['lineItemType'];

const { BASE, BILL_PAYMENT_FEE, DRAW_FEE, PROCESSING_FEE, PROPERTY_PASSTHROUGH_FEE } =
  LineItemLineItemType;
const { DOWN_PAYMENT, MMF, REPAYMENT } = PaymentStatusFullCategory;

/** The amount of the first line item with one of these types. */
export const getLineAmount = (
  payment: PaymentStatusFull | undefined,
  ...types: ItemType[]
): number | undefined =>
  payment?.lineItems?.find(({ lineItemType }) => types.includes(lineItemType))?.amountCents;

/** The monthly costs of the offer, in cents. */
export function readApprovedFigures(payments: readonly PaymentStatusFull[] = []) {
  // If a category occurs twice, the first payment in the list is used.
  const first = payments.find(({ category }) => category === DOWN_PAYMENT);
  const second = payments.find(({ category }) => category === REPAYMENT);
  const membership = payments.find(({ category }) => category === MMF);

  const firstRent = getLineAmount(first, BASE);
  const secondRent = getLineAmount(second, BASE);
  // Either type may carry the fee. If a payment has both, the item that comes first in the payment
  // counts, not the type named first here, and the two are not added.
  const firstFee = getLineAmount(first, PROCESSING_FEE, BILL_PAYMENT_FEE) ?? 0;
  const secondFee = getLineAmount(second, PROCESSING_FEE, DRAW_FEE) ?? 0;
  const passthroughFee = getLineAmount(second, PROPERTY_PASSTHROUGH_FEE);

  // A second rent of 900_00 with a fee of 50 and no passthrough fee gives a secondTotal of 900_50.
  // A membershipFee of 0 means waived, while undefined means the schedule has no membership
  // payment.
  return {
    firstRent,
    secondRent,
    firstFee,
    secondFee,
    firstTotal: (firstRent ?? 0) + firstFee,
    secondTotal: (secondRent ?? 0) + secondFee + (passthroughFee ?? 0),
    /** Undefined if either part is missing. */
    rent: firstRent === undefined || secondRent === undefined ? undefined : firstRent + secondRent,
    drawFee: getLineAmount(second, DRAW_FEE),
    passthroughFee,
    membershipFee: membership?.totalAmountCents,
    membershipDay: membership && getMembershipFeeDay(payments),
  };
}

/** A credit line above half the rent needs a disclosure. */
export const exceedsHalfOfRent = (
  creditLimit: number,
  { firstRent = 0, secondRent = 0 }: { firstRent?: number; secondRent?: number },
): boolean => creditLimit > (firstRent + secondRent) / 2;
