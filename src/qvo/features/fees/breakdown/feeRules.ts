import type { ChangedLineItem, LineItem } from '@qvo/providers/api/codegen/models';
import { ChangedLineItemChangeType } from '@qvo/providers/api/codegen/schemas/changedLineItemChangeType';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { LineItemModelCategory } from '@qvo/providers/api/codegen/schemas/lineItemModelCategory';

const { CREDIT_CARD_MODAL, DEBIT_CARD_MODAL, PERIODIC_FEE_MODAL, PROPERTY_PASSTHROUGH_FEE_MODAL } =
  LineItemModelCategory;
const { MEMBERSHIP_FEE } = LineItemLineItemType;

const DESCRIBED = [
  PROPERTY_PASSTHROUGH_FEE_MODAL,
  PERIODIC_FEE_MODAL,
  CREDIT_CARD_MODAL,
  DEBIT_CARD_MODAL,
] as const;
export type DescribedFee = (typeof DESCRIBED)[number] | typeof MEMBERSHIP_FEE;

/** Display percentages, as `usePaymentFees` returns them. */
export interface PricingOfferData {
  periodicFeePercent: number;
  billPaymentFeePercent: number;
  creditCardFeePercent: number;
}

/** Splits a payment into its base and its fees, and applies a pending change to their total. */
export function summarizeFees(lineItems: readonly LineItem[], changes: readonly ChangedLineItem[]) {
  const { BASE, PERIODIC_FEE } = LineItemLineItemType;
  const fees = lineItems.filter(({ lineItemType }) => lineItemType !== BASE);
  const added = changes.filter(({ changeType }) => changeType === ChangedLineItemChangeType.ADDED);
  const removed = changes.filter(
    ({ changeType }) => changeType === ChangedLineItemChangeType.REMOVED,
  );
  const difference = [...added, ...removed].reduce(
    (sum, { current, projected }) =>
      sum + (projected?.amountCents ?? 0) - (current?.amountCents ?? 0),
    0,
  );
  return {
    base: lineItems.find(({ lineItemType }) => lineItemType === BASE),
    fees,
    added,
    periodicChange: changes.find(({ lineItemType }) => lineItemType === PERIODIC_FEE),
    isPeriodicFeeRemoved: removed.some(({ lineItemType }) => lineItemType === PERIODIC_FEE),
    totalFeesCents: fees.reduce((sum, { amountCents }) => sum + (amountCents ?? 0), difference),
  };
}

/** Its category is that of interest. A sum of several fees has none, and is not explained. */
export const isMembershipFee = ({ lineItemType, modelCategory }: LineItem) =>
  lineItemType === MEMBERSHIP_FEE && modelCategory !== undefined;

/** A credit card fee comes on top of the bill payment fee, so that one is explained with it. */
export function getDescribedFees(lineItems: readonly LineItem[], billPaymentFee: number) {
  const described = lineItems.flatMap((line): readonly DescribedFee[] =>
    isMembershipFee(line)
      ? [MEMBERSHIP_FEE]
      : DESCRIBED.filter((fee) => fee === line.modelCategory),
  );
  const fees = [...new Set(described)];
  const isBillFeeImplied =
    billPaymentFee !== 0 && fees.includes(CREDIT_CARD_MODAL) && !fees.includes(DEBIT_CARD_MODAL);
  return isBillFeeImplied ? [...fees, DEBIT_CARD_MODAL] : fees;
}
