/*
 * Holds a fixed payment schedule for tests: two rent payments with their line items and a
 * membership payment that has none.
 */
import type { LineItem, PaymentStatusFull } from '@qvo/providers/api/codegen/models';

/**
 * Amounts are in cents, and the totals are typed in rather than added up: 900_00 and 50 make
 * 900_50, so a changed line needs a changed total.
 */
const line = (lineItemType: LineItem['lineItemType'], amountCents: number): LineItem => ({
  lineItemType,
  amountCents,
  displayTitle: lineItemType,
});

/** Half of a rent of $1,800 on rent day, the rest on the 15th, and the membership. */
export const schedule: PaymentStatusFull[] = [
  {
    category: 'DOWN_PAYMENT',
    totalAmountCents: 909_00,
    dueDate: '2026-04-01',
    billPayMonth: '2026-04-01',
    displayItems: { ordinalLabel: '1st payment' },
    lineItems: [line('BASE', 900_00), line('PROCESSING_FEE', 9_00)],
  },
  {
    category: 'REPAYMENT',
    totalAmountCents: 900_50,
    dueDate: '2026-04-15',
    displayItems: { ordinalLabel: '2nd payment' },
    lineItems: [line('BASE', 900_00), line('DRAW_FEE', 50)],
  },
  { category: 'MMF', totalAmountCents: 14_99, dueDate: '2026-04-15T00:00:00Z' },
];
