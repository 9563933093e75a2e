/*
 * Pins the rules that decide how rates, fees and bills are read and when a payment is owed or can
 * be made. The helpers get plain literals, with nothing rendered or mocked. Fixtures spread one
 * base payment and change the field under test, so an edit to a base object shifts several cases
 * at once. Where a helper picks a payment or an attempt out of a list, the test asks for that same
 * object, not an equal one.
 */
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';

import {
  formatAPRPercentage,
  getCompletedEnforcedMmfAmount,
  getLatestFailedTransaction,
  getMatchedCompletedMmfs,
  isLatestTransactionFailed,
  isLoanProduct,
  isPayNowAvailable,
} from '.';
import { hasBillDifferentThanEstimated, isMultiBillCategoryType } from './bills';
import { findSecondPaymentDue } from './findSecondPaymentDue';
import { isDeclined } from './isDeclined';

// Rates go up to the next hundredth: 12.341 gives 12.35, where rounding to the nearest would give
// 12.34. The 1.1 row guards against float noise, since 1.1 * 100 is slightly above 110 and a bare
// ceiling would show 1.11%. Trailing zeros are dropped.
test.each([
  [12.341, '12.35%'],
  [35.5, '35.5%'],
  [36, '36%'],
  [1.1, '1.1%'],
  [29.951, '29.96%'],
])('a rate of %p is shown as %s', (rate, text) => {
  expect(formatAPRPercentage(rate)).toBe(text);
});

test('a move-in that is paid in full is no loan', () => {
  const plans: PaymentStatusFull[] = [
    { installmentPlanKey: 'a', installmentPlanType: 'SPLIT_2' },
    { installmentPlanKey: 'b', installmentPlanType: 'FULL' },
  ];
  // The key picks the plan, and the plan's type decides. A key that no plan has gives false.
  const isLoan = (key: string) =>
    isLoanProduct({ categoryType: 'MOVE_IN' }, { selectedInstallmentOption: key }, plans);

  expect([isLoan('a'), isLoan('b'), isLoan('unknown')]).toEqual([true, false, false]);
  // Split rent counts as a loan even with no chosen option and no plans.
  expect(isLoanProduct({ categoryType: 'SPLIT_RENT' }, undefined, undefined)).toBe(true);
});

describe('membership fees', () => {
  const paymentMethod = { cardBrand: 'VISA', paymentMethodId: '4242' };
  const first: PaymentStatusFull = {
    category: 'DOWN_PAYMENT',
    status: 'COMPLETE',
    completionDate: '2026-03-01T10:00:00Z',
    paymentMethod,
  };
  // Completed two hours after the first payment, on the same day and card, so the match cannot
  // rest on equal timestamps.
  const fee: PaymentStatusFull = {
    ...first,
    category: 'MMF',
    completionDate: '2026-03-01T12:00:00Z',
  };
  // Each of these breaks one condition and keeps the rest: another day, not completed, another
  // card.
  const others: PaymentStatusFull[] = [
    { ...fee, completionDate: '2026-03-02' },
    { ...fee, status: 'PENDING' },
    { ...fee, paymentMethod: { ...paymentMethod, paymentMethodId: '1111' } },
  ];

  test('belong to the first payment of the same day and card', () => {
    expect(getMatchedCompletedMmfs(first, [first, fee, ...others])).toEqual([fee]);
    // The day and card still match here; the category alone rules the payment out.
    expect(getMatchedCompletedMmfs({ ...first, category: 'REPAYMENT' }, [fee])).toEqual([]);
    expect(getMatchedCompletedMmfs({ ...first, completionDate: undefined }, [fee])).toEqual([]);
  });

  test('count as enforced only when there are several', () => {
    // The fee without an amount adds nothing: 500 + 700 + 0 = 1200.
    const fees = [{ totalAmountCents: 500 }, { totalAmountCents: 700 }, {}];
    expect(getCompletedEnforcedMmfAmount(fees)).toBe(1200);
    // A single fee of 500 gives 0, not 500.
    expect(getCompletedEnforcedMmfAmount(fees.slice(0, 1))).toBe(0);
  });
});

test('the latest attempt decides whether a payment has failed', () => {
  const early = { dtCreated: '2026-03-01T10:00:00Z', transactionStatus: 'FAILURE' };
  // 07:00 at -05:00 is 12:00 UTC, two hours after the early attempt, although its text sorts
  // before it. Comparing the strings would pick the wrong attempt.
  const late = { dtCreated: '2026-03-01T07:00:00-05:00', transactionStatus: 'SUCCESS' };
  const undated = { transactionStatus: 'FAILURE' };

  // An attempt without a date cannot be the latest, so it neither hides the early failure here nor
  // counts as a failure when it stands alone below.
  expect(isLatestTransactionFailed({ transactions: [early, undated] })).toBe(true);
  expect(isLatestTransactionFailed({ transactions: [early, late] })).toBe(false);
  expect(isLatestTransactionFailed({ transactions: [undated] })).toBe(false);
  // A completed payment is not declined, even if its last listed attempt failed.
  expect(isDeclined({ status: 'COMPLETE', transactions: [early] })).toBe(false);
  // Two failures share one time and the first listed wins; the identity check tells it from its
  // copy. The later success is passed over.
  expect(getLatestFailedTransaction({ transactions: [undated, early, { ...early }, late] })).toBe(
    early,
  );
});

// Columns are the case name, the payment, its bill and the expected answer. An empty bill, with no
// autopay status, counts as under autopay; it takes an explicit DISABLED to open a first payment.
// A failed payment can be paid without listing PAY_NOW, while BILL_PAYMENT_ISSUE blocks one that
// does list it.
test.each<[string, PaymentStatusFull, Parameters<typeof isPayNowAvailable>[1], boolean]>([
  ['a repayment', { category: 'REPAYMENT', availableActions: ['PAY_NOW'] }, undefined, true],
  ['a first payment under autopay', { availableActions: ['PAY_NOW'] }, {}, false],
  [
    'a first payment without autopay',
    { availableActions: ['PAY_NOW'] },
    { autopayStatus: { status: 'DISABLED' } },
    true,
  ],
  ['a payment that does not allow it', { category: 'REPAYMENT' }, undefined, false],
  [
    'a failed payment',
    { transactions: [{ dtCreated: '2026-03-01', transactionStatus: 'FAILURE' }] },
    { serviceIssueCode: 'INSUFFICIENT_FUNDS' },
    true,
  ],
  [
    'a bill that cannot be paid at all',
    { category: 'REPAYMENT', availableActions: ['PAY_NOW'] },
    { serviceIssueCode: 'BILL_PAYMENT_ISSUE' },
    false,
  ],
])('%s can be paid now or not', (_, payment, bill, isAvailable) => {
  expect(isPayNowAvailable(payment, bill)).toBe(isAvailable);
});

describe('a second payment', () => {
  const march = { billerAccountPublicId: 'ba', billPayMonth: '2026-03-31', billTransactionId: 'b' };
  const february = { ...march, billPayMonth: '2026-02-28', billTransactionId: 'a' };
  const second: PaymentStatusFull = { ...march, category: 'REPAYMENT', status: 'SCHEDULED' };
  // The spread order matters: the February month and transaction replace those of March.
  const earlier: PaymentStatusFull = { ...second, ...february };
  const paid: PaymentStatusFull = { ...march, category: 'DOWN_PAYMENT', status: 'COMPLETE' };
  const open: PaymentStatusFull = { ...paid, status: 'SCHEDULED' };
  const refund = { transactionType: 'REFUND', transactionStatus: 'SUCCESS' } as const;

  // The last column holds the submitted bills and may be left out, which means none. A bill stands
  // in for an unlisted first payment when it belongs to the same month: March's does for the March
  // repayment, February's does not.
  test.each<[string, PaymentStatusFull | undefined, PaymentStatusFull[], object[]?]>([
    ['with its first payment made', second, [paid, second]],
    ['not before that', undefined, [open, second]],
    [
      'not with its first payment refunded',
      undefined,
      [{ ...paid, transactions: [refund] }, second],
    ],
    [
      'not by the first payment of another month',
      undefined,
      [open, { ...paid, ...february }, second],
    ],
    ['in an earlier month, whose first payment is not listed', earlier, [open, second, earlier]],
    ['without a first payment, once the bill is submitted', second, [second], [march]],
    ['without a first payment, not before that', undefined, [second], [february]],
    ['unless it is made', undefined, [paid, { ...second, status: 'COMPLETE' }]],
  ])('is owed %s', (_, expected, payments, submitted = []) => {
    expect(findSecondPaymentDue(payments, submitted)).toBe(expected);
  });
});

// A gap of 1000 on an estimate of 10000 counts in either direction, and 999 does not. A zero or
// null balance or a zero estimate gives false, however large the gap.
test.each([
  [11000, 10000, true],
  [10999, 10000, false],
  [9000, 10000, true],
  [0, 10000, false],
  [null, 10000, false],
  [10000, 0, false],
])(
  'a bill of %p against an estimate of %p differs: %p',
  (actualBalance, estimatedBalance, differs) => {
    expect(hasBillDifferentThanEstimated({ actualBalance, estimatedBalance })).toBe(differs);
  },
);

test('household bills are every category but those of rent', () => {
  const categories = [
    'UTILITIES',
    'MULTI_BILL',
    'SPLIT_RENT',
    'MOVE_IN',
    'DISCARDED',
    '',
    undefined,
  ];
  // Besides the two rent categories, a discarded, empty or missing category is left out too.
  expect(categories.filter(isMultiBillCategoryType)).toEqual(['UTILITIES', 'MULTI_BILL']);
});
