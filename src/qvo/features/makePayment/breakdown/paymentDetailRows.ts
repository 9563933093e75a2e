/*
 * Merges a payment's current lines with the projected changes into rows for display. Existing
 * lines keep their order and are matched to a change by line type, and newly added lines follow at
 * the end.
 */
import type { ChangedLineItem } from '@qvo/providers/api/codegen/models';
import { ChangedLineItemChangeType } from '@qvo/providers/api/codegen/schemas/changedLineItemChangeType';

import type { BreakdownLineItem } from './useOrvaFundsBreakdown';

export interface PaymentDetailRow extends BreakdownLineItem {
  /** What the line cost before the change; shown struck through. */
  previousAmountCents?: number;
}

/**
 * A line of 25_00 that is removed becomes 0 with 25_00 struck through; modified to 30_00, it shows
 * 30_00 with 25_00 struck through. In the default case no previous amount is set, so nothing is
 * struck through.
 */
function applyChange(
  item: BreakdownLineItem,
  change: ChangedLineItem | undefined,
): PaymentDetailRow {
  // A change may lack its projection, in which case the line's own values are kept.
  const projected = change?.projected;
  const amountCents = projected?.amountCents ?? item.amountCents;
  const previousAmountCents = item.amountCents ?? 0;
  switch (change?.changeType) {
    case ChangedLineItemChangeType.REMOVED:
      return { ...item, previousAmountCents, amountCents: 0 };
    case ChangedLineItemChangeType.MODIFIED:
      return {
        ...item,
        previousAmountCents,
        amountCents,
        displayTitle: projected?.displayTitle ?? item.displayTitle,
        modelCategory: projected?.modelCategory ?? item.modelCategory,
      };
    default:
      return { ...item, amountCents };
  }
}

/** The payment's lines as they will be after a change of card, date or pricing. */
export function getPaymentDetailRows(
  lineItems: BreakdownLineItem[] = [],
  changes: ChangedLineItem[] = [],
): PaymentDetailRow[] {
  // Only title and amount are copied, so an added row has no category and therefore no info
  // button.
  const added = changes.flatMap(({ changeType, projected }) =>
    changeType === ChangedLineItemChangeType.ADDED && projected
      ? { displayTitle: projected.displayTitle, amountCents: projected.amountCents }
      : [],
  );
  const changeOf = (item: BreakdownLineItem) =>
    changes.find(({ lineItemType }) => lineItemType === item.lineItemType);
  return [...lineItems.map((item) => applyChange(item, changeOf(item))), ...added];
}
