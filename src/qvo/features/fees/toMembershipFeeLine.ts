/*
 * Turns an owed membership fee into a line item titled with its month. It sets both the type and a
 * category, the pair by which isMembershipFee recognizes a single fee that can be explained.
 */
import type { TFunction } from 'i18next';

import type { LineItem } from '@qvo/providers/api/codegen/models';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { LineItemModelCategory } from '@qvo/providers/api/codegen/schemas/lineItemModelCategory';
import { getDateTimeFromISO } from '@qvo/utils/dates';

/** A membership fee as a line of the first payment that it is charged with. */
export function toMembershipFeeLine(
  t: TFunction,
  { dueDate, amountCents }: { dueDate?: string; amountCents?: number },
): LineItem {
  // A missing or unreadable date leaves the month in the title empty; the line is still made.
  const date = getDateTimeFromISO(dueDate);
  return {
    lineItemType: LineItemLineItemType.MEMBERSHIP_FEE,
    modelCategory: LineItemModelCategory.PERIODIC_FEE_MODAL,
    amountCents: amountCents ?? 0,
    displayTitle: t('pastDueMMFLabel', { bpDate: date.isValid ? date.toFormat('MMM yyyy') : '' }),
  };
}
