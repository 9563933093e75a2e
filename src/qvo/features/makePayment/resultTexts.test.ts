/*
 * Checks the words and amounts that people read after paying: error messages, instalment results,
 * the split between stored funds and card, and the changed lines of a breakdown. The functions
 * behind them are called directly with small inputs and the app's real translations, so no screen
 * is rendered.
 */
import { i18n } from '@qvo/locales/i18n';

import { getPaymentDetailRows } from './breakdown/paymentDetailRows';
import { getErrorState } from './getErrorState';
import { getInstallmentResultContent } from './installments/installmentResultContent';
import { getCardAndOrvaFundsBreakdown } from './submission/resultParams';

/**
 * The null leaves the language to i18n's current one and fixes only the namespace.
 */
const t = i18n.getFixedT(null, 'makePayment');

// G20000 reads differently in the two flows. 'constructor' is a name that plain objects inherit,
// so a careless lookup by code would find a function there. The general card-issuer warning is
// expected instead.
it.each([
  ['P50017', undefined, 'warning', /\$12\.50 due to an issue with your card/],
  ['P50022', undefined, 'error', /insufficient funds/],
  ['G20000', 'payNow', 'error', /change your card\.$/],
  ['G20000', 'chargePayment', 'error', /as scheduled on March 5th/],
  ['constructor', undefined, 'warning', /contacting your card issuer/],
])('explains %s in the flow %s', (code, flow, type, message) => {
  expect(
    getErrorState(code, { t, flow, paymentAmount: 12_50, nextPaymentDate: 'March 5th' }),
  ).toMatchObject({
    type,
    message: expect.stringMatching(message),
  });
});

it.each([
  [
    1,
    'P50018',
    {
      title: '1 of 3 payments completed',
      message: expect.stringContaining('$150.00'),
      // The third one is not due yet.
      disclaimer: expect.stringMatching(/^\$200\.00 is still due/),
    },
  ],
  [0, 'P50018', { kind: 'error', message: expect.stringContaining('payment of $150.00') }],
  [0, 'P50025', { kind: 'error', message: expect.stringContaining('was declined') }],
  [0, 'P50026', { kind: 'error', message: expect.stringContaining('Please change your card') }],
])(
  'names the right amounts when %i of 3 installments pass before %s',
  (paid, stripeErrorCode, content) => {
    // The failed charge is 150.00, what the first instalment still lacks: 200.00 less the 50.00
    // already paid.
    const installmentDetails = {
      successfulNumberOfCharge: paid,
      totalNumberOfCharge: 3,
      failedCharge: { stripeErrorCode, totalAmountCents: 150_00 },
    };
    // The spread lets a row override the default date. Two rows are due on 2026-01-01, and the
    // year 2999 keeps the third in the future. With one charge passed, only the second row's
    // 200.00 is still due.
    const installments = [
      { status: 'PARTIAL_PAID', totalAmountCents: 200_00, totalAmountPaidCents: 50_00 } as const,
      { totalAmountCents: 200_00 },
      { totalAmountCents: 200_00, dueDate: '2999-01-01' },
    ].map((row) => ({ dueDate: '2026-01-01', ...row }));
    // isFullyPaid is true in all four cases, yet a partial or failed result is expected.
    const outcome = { installmentDetails, installments, isFullyPaid: true };
    expect(
      getInstallmentResultContent(outcome, i18n.getFixedT(null, 'installmentPaymentModal'), t),
    ).toMatchObject(content);
  },
);

it.each([
  [
    100_00,
    25_00,
    { usedOrvaFunds: 'true', orvaFundsAmount: '$25.00', cardPaymentAmount: '$75.00' },
  ],
  [20_00, 25_00, { usedOrvaFunds: 'true', orvaFundsAmount: '$20.00' }],
  [20_00, 0, { usedOrvaFunds: 'false' }],
])('splits %i cents with %i in stored funds', (amount, funds, split) => {
  // toEqual ignores undefined properties, so the case that funds cover in full need not list a
  // card amount.
  expect(getCardAndOrvaFundsBreakdown(amount, funds)).toEqual(split);
});

it('shows how each line of a breakdown changes', () => {
  const rows = getPaymentDetailRows(
    [
      { lineItemType: 'PROCESSING_FEE', displayTitle: 'Debit', amountCents: 10_00 },
      { lineItemType: 'PERIODIC_FEE', displayTitle: 'Interest', amountCents: 3_00 },
    ],
    [
      {
        lineItemType: 'DRAW_FEE',
        changeType: 'ADDED',
        projected: { displayTitle: 'Split', amountCents: 5_00 },
      },
      {
        lineItemType: 'PROCESSING_FEE',
        changeType: 'MODIFIED',
        projected: { displayTitle: 'Credit', amountCents: 25_00 },
      },
      { lineItemType: 'PERIODIC_FEE', changeType: 'REMOVED' },
    ],
  );
  // A modified line keeps its place and takes the new title, from 10.00 to 25.00. A removed line
  // stays with an amount of 0, and an added one comes last without a previous amount.
  expect(rows.map((row) => [row.displayTitle, row.previousAmountCents, row.amountCents])).toEqual([
    ['Credit', 10_00, 25_00],
    ['Interest', 3_00, 0],
    ['Split', undefined, 5_00],
  ]);
});
