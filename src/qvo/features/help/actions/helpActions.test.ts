/*
 * Checks which help actions a customer is offered, in what order, and with which path and text.
 * Most cases start from one healthy active account and change a few facts, then run the real
 * `getHelpActions` with real translations. The last two tables call `getPaymentActionEligibility`
 * directly, and the final one feeds its result back into the action list to cover both steps
 * together.
 */
import { i18n } from '@qvo/locales/i18n';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';

import { getHelpHeader } from '../center/getHelpHeader';
import { getHelpActions } from './getHelpActions';
import { getPaymentActionEligibility } from './paymentActionEligibility';
import type { HelpActionContext } from './types';

type Facts = Partial<HelpActionContext>;

const t = i18n.getFixedT(null, 'help');
/**
 * None of the `can…` flags are set, so no payment row but `balance-details` appears by default.
 * The amount is in cents and shows up below as $1,200.50.
 */
const paymentEligibility = { firstPaymentId: 'first', firstPaymentAmountCents: 120_050 };

/**
 * `facts` is spread last and replaces whole keys: a case that sets `billStatus` or
 * `paymentEligibility` loses the default object, not just one field of it.
 */
const getActions = (facts: Facts, includesIssues = true) =>
  getHelpActions(
    t,
    {
      account: { billerAccountPublicId: 'rent' },
      productStatus: 'ACTIVE',
      billStatus: {},
      paymentEligibility,
      isMultiBill: false,
      rentOutstandingBalance: 0,
      isOrvaVozezare: false,
      ...facts,
    },
    includesIssues,
  );

// The payment window cases below depend on today's date, so the clock is fixed at 2 March 2026.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-02T15:00:00Z') }));

// Each row gives the facts, the expected ids in order, and the header subtitle key. The ids carry
// "(disabled)" where the row can't be pressed. Service issue codes that end in the plain
// `subtitle` are ones that add no issue row for those facts.
it.each<[Facts, string[], string]>([
  [
    { productStatus: 'SUSPENDED', rentOutstandingBalance: 1 },
    ['pay-outstanding-balance-suspended', 'request-account-reactivation (disabled)'],
    'accountIssue.subtitleSuspendedWithBalance',
  ],
  [
    { productStatus: 'DELINQUENT', rentOutstandingBalance: 1 },
    ['request-account-reactivation'],
    'accountIssue.subtitleSuspended',
  ],
  [
    { productStatus: 'SUSPENDED', rentOutstandingBalance: 1, isMultiBill: true },
    [],
    'noActions.subtitle',
  ],
  [
    { productStatus: 'CANCELED', rentOutstandingBalance: 1, isMultiBill: true },
    ['pay-outstanding-balance-canceled', 'reapply-for-orva (disabled)'],
    'accountIssue.subtitleCanceledWithBalance',
  ],
  [{ productStatus: 'CANCELED' }, ['reapply-for-orva'], 'accountIssue.subtitleCanceled'],
  [{ productStatus: undefined }, [], 'noActions.subtitle'],
  [
    { serviceIssueCode: 'RELINK_PROPERTY' },
    ['relink-property', 'balance-details'],
    'serviceIssue.subtitle',
  ],
  [
    { serviceIssueCode: 'INSUFFICIENT_FUNDS', billStatus: { isEpisodic: true } },
    ['balance-details'],
    'subtitle',
  ],
  [
    { serviceIssueCode: 'UPDATE_DEBIT_CARD', billStatus: { isFullyPaid: true } },
    ['balance-details'],
    'subtitle',
  ],
  [{ serviceIssueCode: 'MMF_REQUIRED' }, ['balance-details'], 'subtitle'],
  [
    {
      bills: [{ billerAccountPublicId: 'phone', billerName: 'Finch Mobile' }],
      billPayments: [
        { category: 'REPAYMENT', status: 'PARTIAL_PAID', availableActions: ['RESCHEDULE'] },
      ],
    },
    ['reschedule-second-payment-phone', 'balance-details'],
    'subtitle',
  ],
])('for %j offers %j', (facts, expected, subtitle) => {
  const header = getActions(facts);
  const { actions } = header;
  expect(actions.map(({ id, disabled }) => (disabled ? `${id} (disabled)` : id))).toEqual(expected);
  expect(getHelpHeader(header).subtitleKey).toBe(`header.${subtitle}`);
  // The same facts without issues must leave just the payment rows, so the expected list is cut
  // down to the ids of the bill and payment tables that occur in these cases.
  expect(getActions(facts, false).actions.map(({ id }) => id)).toEqual(
    expected.filter((id) => /^(reschedule-second|balance-details)/.test(id)),
  );
});

// Each row gives the facts, the path and a piece of the subtext of the first action, which is the
// service issue since it comes before the payment rows. Balances are in cents: 250_000 reads as
// $2,500.
it.each<[Facts, string | object, string]>([
  [
    { serviceIssueCode: 'INSUFFICIENT_FUNDS', isOrvaVozezare: true, payType: 'VIRTUAL_CARD' },
    { pathname: '/payments/review-payments', params: { paymentId: 'first' } },
    'of $1,200.50 using your card due to insufficient funds',
  ],
  [
    { serviceIssueCode: 'GENERIC_PAYMENT_FAILURE', isOrvaVozezare: true, payType: 'EARLY_PAY_DDA' },
    { pathname: '/payments/make-payment', params: { isServiceIssue: 'true' } },
    'due to an issue with your card',
  ],
  [
    { serviceIssueCode: 'UPDATE_DEBIT_CARD', paymentEligibility: { firstPaymentId: 'first' } },
    { pathname: '/payments/change-card' },
    'your first payment due to an issue.',
  ],
  [{ serviceIssueCode: 'ZERO_BALANCE' }, '/service-issues/guided/update-rent', 'hasn’t posted'],
  [
    {
      serviceIssueCode: 'BALANCE_TOO_HIGH',
      billStatus: { actualBalance: 250_000, estimatedBalance: 200_000 },
    },
    '/service-issues/guided/review-rent',
    'rent of $2,500, which is different than your estimated $2,000',
  ],
])('resolves %j at %j', (facts, path, subtext) => {
  // Matches a subset, so extra fields on the action or extra path params don't fail the case.
  expect(getActions(facts).actions[0]).toMatchObject({
    path,
    subtext: expect.stringContaining(subtext),
    style: 'warning',
  });
});

// The row needs both a default card that is still the rejected 5556 and a window that hasn't
// ended. With today at 2 March, an end of 5 March passes and 1 March doesn't; a default of 4242
// means the card was already replaced.
it.each([
  ['5556', '2026-03-05', true],
  ['4242', '2026-03-05', false],
  ['5556', '2026-03-01', false],
])('asks to replace rejected card 5556: default %s, window to %s, %s', (mask, end, isShown) => {
  const { hasServiceIssueActions } = getActions({
    serviceIssueCode: 'SETTLEMENT_REJECTED_DEFAULT_PAYMENT_FAILURE',
    isOrvaVozezare: true,
    payType: 'EARLY_PAY_DDA',
    billStatus: { data: { bpStartDate: '2026-02-25', bpEndDate: end } },
    paymentEligibility: { failedDownPaymentCardMask: '5556' },
    defaultPaymentCardMask: mask,
  });
  expect(hasServiceIssueActions).toBe(isShown);
});

// No payment here is a first payment. Of three repayments the one at index 1 is picked; with a
// single one there is no index 1, so the code falls back to index 0.
it.each([[['first', 'second', 'third']], [['second']]])(
  'reschedules the second of %j that are all repaid later',
  (ids) => {
    const { secondPaymentId } = getPaymentActionEligibility({
      payments: ids.map((id) => ({ id, category: 'REPAYMENT' })),
      bill: { isEpisodic: false, isFullyPaid: false, hasActualBalance: true },
    });
    expect(secondPaymentId).toBe('second');
  },
);

// While the first payment is scheduled, `isEpisodic` switches between paying early and making the
// first payment. Once it is complete, the second payment's rows take over. A fully paid bill
// removes the two paying rows but keeps the reschedule one, which doesn't look at `isFullyPaid`.
it.each([
  ['SCHEDULED', {}, ['pay-early']],
  ['SCHEDULED', { isEpisodic: true }, ['make-first-payment']],
  ['COMPLETE', {}, ['make-second-payment', 'reschedule-second-payment', 'make-partial-payment']],
  ['COMPLETE', { isFullyPaid: true }, ['reschedule-second-payment']],
])('with a %s first payment and the bill %j offers %j', (status, bill, expected) => {
  const availableActions = ['PAY_NOW', 'RESCHEDULE'];
  // `productStatus` is left out, so `canUpdatePaymentMethod` is false and that row is missing from
  // every expected list.
  const eligibility = getPaymentActionEligibility({
    payments: [
      { id: 'first', category: 'DOWN_PAYMENT', status, availableActions },
      { id: 'second', category: 'REPAYMENT', status: 'SCHEDULED', availableActions },
    ] as PaymentStatusFull[],
    bill: {
      isEpisodic: false,
      isFullyPaid: false,
      hasActualBalance: false,
      balanceAmount: 1,
      ...bill,
    },
  });
  const { actions } = getActions({ paymentEligibility: eligibility });
  // `balance-details` comes last in each case because the default account is active.
  expect(actions.map(({ id }) => id)).toEqual([...expected, 'balance-details']);
  // The default `billStatus` has no `currentBpDate`, so the month must be absent rather than
  // present as undefined.
  expect(actions[0]?.path).not.toHaveProperty('params.overrideBpMonth');
});
