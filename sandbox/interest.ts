import type { LineItem } from '@qvo/providers/api/codegen/models';

import type { Payment } from './types';

export const INTEREST_RATE = 0.015;
const INTEREST_FREE_BEFORE_DAY = 10;

export const isInterest = ({ lineItemType }: LineItem) => lineItemType === 'PERIODIC_FEE';

/** A repayment under the pricing with interest, which is waived early in the month. */
export function withInterest(row: Payment): Payment {
  const lineItems = row.lineItems.filter((line) => !isInterest(line));
  if (Number(row.dueDate.slice(8)) >= INTEREST_FREE_BEFORE_DAY) {
    lineItems.push({
      lineItemType: 'PERIODIC_FEE',
      modelCategory: 'PERIODIC_FEE_MODAL',
      displayTitle: 'Interest',
      amountCents: Math.round((lineItems[0]?.amountCents ?? 0) * INTEREST_RATE),
    });
  }
  const total = lineItems.reduce((sum, { amountCents = 0 }) => sum + amountCents, 0);
  return { ...row, lineItems, totalAmountCents: total, cardChargeAmount: total };
}
