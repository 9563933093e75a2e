/*
 * Checks when a previewed first payment is replaced by a live row, with one table entry for each
 * situation of the bill.
 */
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';

import { findLiveRow } from './firstPayments';

type Inputs = Parameters<typeof findLiveRow>;

/**
 * The defaults describe a completed down payment for the bill under test, so a case spells out
 * only what differs.
 */
const row = (fields: PaymentStatusFull): PaymentStatusFull => ({
  id: 'first',
  billTransactionId: 'march',
  category: 'DOWN_PAYMENT',
  status: 'COMPLETE',
  ...fields,
});
const paid = row({});
const additional = row({ id: 'more', category: 'ADDITIONAL_DOWN_PAYMENT', status: 'SCHEDULED' });
/**
 * The status remains COMPLETE here; only the transactions reveal the refund.
 */
const refunded = row({
  transactions: [
    { transactionType: 'CHARGE', transactionStatus: 'SUCCESS' },
    { transactionType: 'REFUND', transactionStatus: 'SUCCESS' },
  ],
});

// The columns are the name, the live rows, the changed bill fields and the id expected back, where
// undefined means that the preview stays in use.
it.each<[string, Inputs[0], Inputs[1], string | undefined]>([
  ['is paid', [paid], {}, 'first'],
  ['is partly paid', [row({ status: 'PARTIAL_PAID' })], {}, 'first'],
  ['is open', [row({ status: 'SCHEDULED' })], {}, undefined],
  ['has no row yet', [], {}, undefined],
  ['was paid for another bill', [row({ billTransactionId: 'february' })], {}, undefined],
  ['is followed by an additional one', [paid, additional], {}, 'more'],
  ['was refunded', [refunded], {}, undefined],
  ['has a refund row', [paid, row({ id: 'refund', category: 'REFUND' })], {}, undefined],
  ['fell short', [paid], { serviceIssueCode: 'ADDITIONAL_DEPOSIT_NEEDED' }, undefined],
  ['was paid on a lower rent', [paid], { actualBalance: 1900_00 }, undefined],
])('a previewed first payment that %s', (_, rows, fields, liveId) => {
  // Rent and balance are equal by default. The last case lowers the balance to 1900_00, which
  // makes the rent of 2000_00 count as raised.
  const bill = { billTransactionId: 'march', actualBalance: 2000_00, ...fields };
  expect(findLiveRow(rows, bill, { paymentId: 'first', rentAmount: 2000_00 })?.id).toBe(liveId);
});
