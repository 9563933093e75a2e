import type { LineItem } from '@qvo/providers/api/codegen/models';

import { addDays } from './calendar';
import type { Payment } from './types';

export const INTEREST_RATE = 0.015;

/** A repayment that is made before this day, the 10th of its month, carries no interest. */
export const interestStartsOn = (billDueDate: string): string =>
  `${addDays(billDueDate, 15).slice(0, 7)}-10`;

export const isInterest = ({ lineItemType }: LineItem) => lineItemType === 'PERIODIC_FEE';

/** A repayment under the pricing with interest, as it costs on its day. */
export function withInterest(row: Payment): Payment {
  const lineItems = row.lineItems.filter((line) => !isInterest(line));
  if (row.dueDate >= interestStartsOn(row.billPayMonth ?? row.dueDate)) {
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
