/*
 * Checks the list entries, the displayed amounts, the choice of earlier payments and the pay
 * routes with plain data, without rendering a component. A small factory supplies a payable
 * default payment, and each case overrides only what matters to it. The clock is fixed, so the
 * overdue cases don't depend on the day of the run.
 */
import type { PaymentStatusFull as Payment } from '@qvo/providers/api/codegen/models';
import { findEarlierPayments } from '@qvo/utils/payments/findEarlierPayments';

import {
  formatPaymentAmount,
  getPaymentListEntries,
  type PaymentListSituation,
} from './getPaymentListEntries';
import { getPayRoute, type PaySituation } from './paymentActions';

/**
 * The id decides the category: "first" is a down payment and any other id a repayment. Overrides
 * are spread last, so they can replace the category as well.
 */
const payment = (id: string, more: Payment = {}): Payment => ({
  id,
  category: id === 'first' ? 'DOWN_PAYMENT' : 'REPAYMENT',
  status: 'SCHEDULED',
  dueDate: '2026-04-01',
  totalAmountCents: 10_000,
  availableActions: ['PAY_NOW'],
  ...more,
});
const first = payment('first');
/**
 * A completed first payment offers a refund in place of PAY_NOW, so its button becomes a link.
 */
const paidFirst = payment('first', { status: 'COMPLETE', availableActions: ['CAN_REFUND'] });

// On this day the default due date of April 1 is still ahead, while the February 1 and March 1
// dates of the loan test have passed.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-02T15:00:00Z') }));

// Each case gives a name, the payment, the changes to the situation and the fields expected in its
// row.
test.each<[string, Payment, PaymentListSituation, object]>([
  ['offers both', first, {}, { showCTA: true, showNeedMoreTimeCTA: true, buttonStyle: 'primary' }],
  [
    'leaves both to the status card',
    first,
    { suppressedCategory: 'DOWN_PAYMENT' },
    { showCTA: false, showNeedMoreTimeCTA: false },
  ],
  [
    'keeps a refund beside the status card',
    paidFirst,
    { suppressedCategory: 'DOWN_PAYMENT' },
    { showCTA: true, buttonStyle: 'link' },
  ],
  [
    'keeps the link when an issue hides the button',
    first,
    { hideDownPaymentCta: true },
    { showCTA: false, showNeedMoreTimeCTA: true },
  ],
  [
    'can be paid in an extended window',
    payment('first', { availableActions: [] }),
    { hasMakePaymentCta: () => true },
    { showCTA: true },
  ],
  [
    'is subdued while locked',
    payment('first', { availableActions: [], displayItems: { iconStatus: 'LOCK' } }),
    {},
    { isPreview: true, isSubdued: true },
  ],
])('the first payment %s', (_, row, situation, expected) => {
  // More time can be asked for in each case unless the case overrides it. toMatchObject compares
  // only the fields that a case names.
  expect(getPaymentListEntries([row], { canAskForMoreTime: true, ...situation })).toMatchObject([
    expected,
  ]);
});

test('a credit goes under the repayment, and the issue label on the first unpaid row only', () => {
  // The credit stands first in the input but gets no row, so four payments give three entries.
  const credit = payment('credit', { category: 'CREDIT' });
  const rows = [credit, paidFirst, payment('second'), payment('third')];
  expect(getPaymentListEntries(rows, { serviceIssueLabel: 'Failed' })).toMatchObject([
    { subtext: undefined, credit: undefined },
    { subtext: 'Failed', statusIcon: 'ALERT', credit },
    { subtext: undefined },
  ]);
});

// An open payment adds the fees to its card charge, 8,000 + 3,000 = 11,000. A card charge of 0
// shows the total instead, 10,000 + 3,000 = 13,000. A completed one keeps its card charge of
// 8,000.
test.each<[Payment, string]>([
  [{ cardChargeAmount: 8_000 }, '$110'],
  [{ cardChargeAmount: 0 }, '$130'],
  [{ status: 'COMPLETE', cardChargeAmount: 8_000 }, '$80'],
])('with $30 of fees enforced, a first payment with %j shows %s', (more, expected) => {
  const [entry] = getPaymentListEntries([payment('first', more)], { enforcedFees: 3_000 });
  expect(formatPaymentAmount(entry!.payment)).toBe(expected);
});

test('of earlier months, home lists the second payments of those that were paid', () => {
  const refund = { transactionType: 'REFUND', transactionStatus: 'SUCCESS' } as const;
  // Each tuple holds a bill month, its first payment if the history has one, and changes to its
  // second payment. The months cover a missing, a completed, a refunded and an unpaid first
  // payment, a second payment already made, and the current month.
  const months: [string, Payment | undefined, Payment?][] = [
    ['2026-10-31', undefined, { status: 'PENDING', dueDate: '2026-12-20' }],
    ['2026-11-30', paidFirst, { dueDate: '2026-12-15' }],
    ['2026-12-31', paidFirst],
    ['2026-12-30', { ...paidFirst, transactions: [refund] }],
    ['2026-12-29', first],
    ['2026-12-28', paidFirst, { status: 'COMPLETE' }],
    ['2027-01-31', paidFirst],
  ];
  // The shared due date of 2027-01-15 comes before the tuple's changes, so a month can set its
  // own.
  const history = months.flatMap(([billPayMonth, of, more]) => [
    ...(of ? [{ ...of, billPayMonth }] : []),
    payment(`second of ${billPayMonth}`, { billPayMonth, dueDate: '2027-01-15', ...more }),
  ]);
  // The home before a move, where the first payment of a month was refunded.
  history.push({
    ...paidFirst,
    billPayMonth: '2026-11-30',
    billerAccountPublicId: 'old',
    transactions: [refund],
  });
  // The expected order follows the due dates, not the bill months: December 15, December 20, then
  // January 15.
  expect(findEarlierPayments(history, '2027-01-31').map(({ id }) => id)).toEqual([
    'second of 2026-11-30',
    'second of 2026-10-31',
    'second of 2026-12-31',
  ]);
});

describe('a move-in loan', () => {
  const situation = { isMoveIn: true, isMoveInLoanUser: true, serviceIssueLabel: 'Overdue' };

  test('offers only the next installment', () => {
    // Installment a follows a completed payment and gets the button. Installment b follows a,
    // which is only scheduled, so it has none even though it offers PAY_NOW.
    const rows = [
      payment('first', { status: 'COMPLETE', availableActions: [] }),
      payment('a'),
      payment('b'),
    ];
    expect(getPaymentListEntries(rows, { isMoveIn: true })).toMatchObject([
      { subtext: 'Initial payment', showCTA: false },
      { showCTA: true },
      { showCTA: false },
    ]);
  });

  test('gathers overdue installments in the place of the last one', () => {
    const overdue = [
      payment('a', { dueDate: '2026-02-01' }),
      payment('b', { dueDate: '2026-03-01' }),
    ];
    // Three installments give two entries, as a and b share a group that acts on b. Installment c
    // gets no button because b before it isn't complete, and no label because it is neither
    // overdue nor the first unpaid one.
    expect(getPaymentListEntries([...overdue, payment('c')], situation)).toMatchObject([
      { payment: { id: 'b' }, pastDuePayments: overdue, subtext: 'Overdue' },
      { payment: { id: 'c' }, subtext: undefined, showCTA: false },
    ]);
  });
});

/**
 * Each route case receives this month, so an expectation without it shows that the route leaves
 * the month out.
 */
const MONTH = { overrideBpMonth: '2026-03-01' };
test.each<[Payment, PaySituation, string, object]>([
  [first, {}, 'make-payment', MONTH],
  [first, { isEpisodic: true }, 'review-payments', MONTH],
  [first, { isEpisodic: true, isOtherMonth: true }, 'make-payment', MONTH],
  [payment('second'), { isEpisodic: true }, 'make-payment', MONTH],
  [first, { isOrvaVozezare: true, payType: 'EARLY_PAY_DDA' }, 'make-payment', {}],
  [
    first,
    { isEpisodic: true, shouldHandleMmfEnforcement: true },
    'make-payment',
    { forceTemplateExperience: 'true' },
  ],
  [first, { isEpisodic: true, isMoveIn: true }, 'make-payment', MONTH],
])('case %# of "Make payment" leads to its screen', (row, situation, screen, params) => {
  // toEqual ignores keys whose value is undefined, but an unexpected parameter with a value fails
  // the case.
  expect(getPayRoute(row, { ...MONTH, ...situation })).toEqual({
    pathname: `/payments/${screen}`,
    params: { paymentId: row.id, redirectOnSuccessRoute: '/', ...params },
  });
});
