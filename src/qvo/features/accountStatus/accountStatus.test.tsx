/*
 * Checks account status on two levels. A table matches plain state objects against the templates,
 * without rendering; the other tests start the whole app as a sandbox person, press the card's
 * button and look at the requests and sheets that follow. In those, `prepare` edits the person
 * before the start, `answers` replaces the response of a route until its entry is deleted, and
 * `flip` switches on delays or failures.
 */
import { screen } from '@testing-library/react-native';

import { i18n } from '@qvo/locales/i18n';
import type { Customer, ProductConnection } from '@qvo/providers/api/codegen/models';
import { OrvaError } from '@qvo/providers/api/errors';
import type { BillStatusIntegrationType } from '@qvo/providers/api/hooks/useBillStatus';
import { navigate, press, pressTwice, renderApp, tap, wait } from '@qvo/testing/renderApp';
import { matchTemplate } from '@qvo/utils/templates/matchTemplate';

import { cancelConnection } from '../../../../sandbox/charges';
import { payRows, portalRenter, renter } from '../../../../sandbox/people/builders';
import type { Person } from '../../../../sandbox/state';
import type { AccountState } from './templates/AccountStatusTemplate';
import { getTemplatesForIntegrationType } from './templates/accountStatusTemplates';

/**
 * The phone number given to `renderApp` selects the sandbox person, and with it the status that
 * the account starts in.
 */
const SUSPENDED = '2135550110';
const DEACTIVATED = '2135550112';
const BUTTON = 'account-state-card-cta';
const INSUFFICIENT_FUNDS = '9995';

/**
 * `type` and `on` choose the list of templates; the other fields are the state that is matched
 * against it.
 */
type Case = Partial<AccountState> & { type?: BillStatusIntegrationType; on?: 'home' | 'bills' };

/**
 * The customer and the connection's status go in here as well as into the match, because the list
 * itself is chosen by them.
 */
const getTemplates = ({ type = 'classic', on = 'home', customer, ...state }: Case) =>
  getTemplatesForIntegrationType({
    integrationType: type,
    screen: on,
    customer,
    productStatus: state.currentProductConnection?.status,
  });
/**
 * The two amounts are the outstanding rent and bills, so `is('CANCELED', 0, 1)` owes bills alone.
 */
const is = (status: ProductConnection['status'], rent = 0, bills = 0): Case => ({
  currentProductConnection: { status },
  rentOutstandingBalance: rent,
  billsOutstandingBalance: bills,
});
/**
 * Passing undefined gives a customer who is blocked without a stated reason, which is one of the
 * cases below.
 */
const blocked = (blockedReason: Customer['blockedReason']): Case => ({
  customer: { status: 'BLOCKED', blockedReason },
});

// The first column is the key of the expected template, undefined where none should fit.
// Neighbouring rows differ by little, to pin down which state wins: a canceled account that owes
// rent and bills gets the MULTIBILL_DISABLED template, and the same account with
// `isControlCenterEnabled` gets the one for rent and multibill.
test.each<[string | undefined, Case]>([
  [undefined, is('ACTIVE')],
  ['FRAUD_BLOCKED', { ...is('SUSPENDED'), ...blocked('FRAUD'), on: 'bills' }],
  ['SUSPENDED_SPLIT_RENT', { ...is('SUSPENDED'), ...blocked(undefined) }],
  ['IV_SUSPENSION_PENDING', blocked('IV_PENDING')],
  [
    'CANCELED_SPLIT_RENT',
    { ...is('CANCELED'), ...blocked('IV_PENDING'), categoryType: 'SPLIT_RENT' },
  ],
  ['IV_SUSPENSION_PENDING_IN_APP', { ...blocked('IV_PENDING'), isInAppSuspensionIvEnabled: true }],
  [
    undefined,
    {
      ...blocked('IV_PENDING'),
      isInAppSuspensionIvEnabled: true,
      ivSuspensionSplashDismissed: true,
    },
  ],
  ['ROLLOVER_SPLIT_RENT_WITH_MULTIBILL', { ...is('ROLLOVER'), isUsingMultiBill: true }],
  ['DEACTIVATED_WITH_UNPAID_MMFS', { ...is('DEACTIVATED'), shouldHandleReactivation: true }],
  ['SUSPENDED_SPLIT_RENT_WITH_OUTSTANDING_BALANCE', is('SUSPENDED', 1)],
  ['CANCELED_SPLIT_RENT_WITH_OUTSTANDING_BALANCE_MULTIBILL_DISABLED', is('CANCELED', 1, 1)],
  [
    'CANCELED_SPLIT_RENT_WITH_OUTSTANDING_RENT_MULTIBILL_BALANCE',
    { ...is('CANCELED', 1, 1), isControlCenterEnabled: true },
  ],
  ['CANCELED_SPLIT_RENT_WITH_OUTSTANDING_MULTIBILL_BALANCE', is('CANCELED', 0, 1)],
  [undefined, { ...is('CANCELED'), categoryType: 'MOVE_IN' }],
  [
    'OA_BP_LATE_ONBOARD',
    { ...is('CANCELED', 1), type: 'virtualCard', serviceIssueCode: 'OA_BP_LATE_ONBOARD' },
  ],
  ['UNCONFIRMED_RENT', { type: 'p2p', unconfirmedRentAmountId: 'change', kycFailureExists: true }],
  [
    undefined,
    { type: 'p2p', unconfirmedRentAmountId: 'change', downPayment: { status: 'COMPLETE' } },
  ],
  [undefined, { type: 'p2p', unconfirmedRentAmountId: 'change', on: 'bills' }],
  [
    'CANCELED_SPLIT_RENT_WITH_OUTSTANDING_BALANCE_MULTIBILL_DISABLED',
    { ...is('CANCELED', 1), type: 'p2p', unconfirmedRentAmountId: 'change' },
  ],
])('account status %s for %j', (expected, state) => {
  // Rows that don't mention balances owe nothing; a row's own amounts come later in the spread and
  // win.
  const context = { rentOutstandingBalance: 0, billsOutstandingBalance: 0, ...state };
  // A state without a match still returns an object, whose `key` is undefined.
  expect(matchTemplate(context, getTemplates(state), []).key).toBe(expected);
});

test('every text that a row names is in the catalogue', () => {
  // Three states that lead to different lists: a blocked classic customer, p2p and virtual card.
  const keys = [blocked('FRAUD'), { type: 'p2p' } as const, { type: 'virtualCard' } as const]
    .flatMap((state) => Object.values(getTemplates(state)))
    .flatMap((row) => Object.values(row.keys));
  // Collecting the missing keys makes a failure name them. Keys that end in '.modal' are left out
  // of the check.
  expect(
    keys.filter((key) => !i18n.exists(key, { ns: 'accountState' }) && !key.endsWith('.modal')),
  ).toEqual([]);
});

describe('a suspended membership', () => {
  test('is reactivated once, and the success shows even when the account is slow to refetch', async () => {
    const app = await renderApp({ phone: SUSPENDED });
    // With answers delayed by two seconds, the unsuspension has been answered after 2.5 seconds
    // while the account is still being refetched. The card's button is pressed again in that gap,
    // and the total must stay at one request.
    await app.flip('delay', { ms: 2_000 });
    await pressTwice(BUTTON);
    await wait(2_500);
    await press(BUTTON);
    await wait(4_000);

    expect(app.requestsTo('POST /account/*/unsuspend')).toHaveLength(1);
    expect(screen.getByTestId('unsuspend-success-modal')).toHaveTextContent(/March 2026/);
  });

  test('says so when the request is refused', async () => {
    const refusal = new OrvaError({ code: 'G20000', message: 'No' });
    // An error placed in `answers` makes the request fail with it.
    await renderApp({ phone: SUSPENDED, answers: { 'POST /account/*/unsuspend': refusal } });
    await press(BUTTON);
    expect(screen.getByTestId('unsuspend-error-modal')).toBeOnTheScreen();
  });

  test('shows at the next visit of home when the balance failed to load', async () => {
    const path = 'GET /payment/outstanding-balance';
    const app = await renderApp({ phone: SUSPENDED, answers: { [path]: new Error() } });
    // While the balance is unknown, the card stays away instead of showing a status that may be
    // wrong.
    expect(screen.queryByTestId('account-state-card')).toBeNull();

    // Brings the normal answer back. Leaving home and returning is what makes the app read the
    // balance again.
    delete app.answers[path];
    await navigate('/activity');
    await navigate('/');
    expect(screen.getByTestId('account-state-card')).toBeOnTheScreen();
  });
});

/**
 * Removes the membership fees from the person's payments, so the card can reactivate the account
 * without a payment page.
 */
const withoutFees = (person: Person) => {
  person.payments = person.payments.filter(({ category }) => category !== 'MMF');
};

describe('a deactivated account that owes membership fees', () => {
  const OWED = 'GET /account/*/mmf/owed';

  test('names them and leads to their payment', async () => {
    const app = await renderApp({ phone: DEACTIVATED });
    expect(screen.getByTestId('account-state-card')).toHaveTextContent(/\$29\.98/);
    await press(BUTTON);
    expect(screen.getByText('Pay $29.98')).toBeOnTheScreen();
    // The press just opens the payment page; the charge waits for a confirmation there.
    expect(app.sent('/payment/mmf/charge')).toEqual([]);
  });

  test('reads them on the press when they are unknown, and charges nothing', async () => {
    const app = await renderApp({ phone: DEACTIVATED, answers: { [OWED]: new Error() } });
    // The amount isn't known, so the press tries to read it, and the failed read is shown instead
    // of a payment.
    await press(BUTTON);
    expect(screen.getByText('Oops, we hit a snag.')).toBeOnTheScreen();
    await tap('Got it');

    delete app.answers[OWED];
    // This time the read succeeds and the amount appears on the card. The press goes no further,
    // so the user sees the sum before agreeing to pay it.
    await press(BUTTON);
    expect(screen.getByTestId('account-state-card')).toHaveTextContent(/\$29\.98/);
    expect(app.sent('/payment/mmf/charge')).toEqual([]);
  });
});

describe('a deactivated account that owes nothing', () => {
  // Undefined switches no failure on, while the empty object switches on a plain one. With
  // `dropAnswer` the response is lost although the reactivation went through, so the app has to
  // find out the real state before it speaks.
  test.each([
    ['is reactivated once', undefined, 'membership-reactivated-modal'],
    [
      'is told the truth after a lost response',
      { dropAnswer: true },
      'membership-reactivated-modal',
    ],
    ['hears of a failure', {}, 'reactivation-error-modal'],
  ])('%s', async (_, failure, sheet) => {
    const app = await renderApp({ phone: DEACTIVATED, prepare: withoutFees });
    // `times: 1` limits the failure to the first charge, so requests after it are answered
    // normally.
    if (failure) await app.flip('failures', { path: 'mmf/charge', times: 1, ...failure });
    await pressTwice(BUTTON);

    // A single charge in all three cases: neither the second press nor the failure sends another.
    // The list of payments is empty because no fee is owed.
    expect(app.sent('/payment/mmf/charge')).toEqual([{ paymentIds: [] }]);
    expect(screen.getByTestId(sheet)).toBeOnTheScreen();
  });

  test('is not told of a success that the response denies', async () => {
    // The request itself succeeds here, so the app has to read `isSuccess` and not rely on the
    // absence of an error.
    await renderApp({
      phone: DEACTIVATED,
      prepare: withoutFees,
      answers: { 'POST /payment/mmf/charge': { isSuccess: false } },
    });
    await press(BUTTON);
    expect(screen.getByTestId('reactivation-error-modal')).toBeOnTheScreen();
  });

  test('hears of a failed charge on the bills tab too', async () => {
    const app = await renderApp({
      phone: '2135550116',
      // Sets the status on all of the person's connections, so no active home is left to decide
      // what the app shows.
      prepare: ({ connections }) =>
        connections.forEach((connection) => (connection.status = 'DEACTIVATED')),
      answers: { 'POST /payment/mmf/charge': { isSuccess: false } },
    });
    await tap('Reactivate account');
    // The error opens over the bills tab, without a move to home.
    expect(app.getPath()).toBe('/bills');
    expect(screen.getByTestId('reactivation-error-modal')).toBeOnTheScreen();
  });
});

test.each([
  [SUSPENDED, 'unsuspend-success-modal'],
  [DEACTIVATED, 'membership-reactivated-modal'],
])('%s sees the reactivation although the account fails to refetch', async (phone, sheet) => {
  const app = await renderApp({ phone, prepare: withoutFees });
  // Set after the app has loaded, so it is the refetch following the reactivation that fails.
  app.answers['GET /account'] = new Error();
  await press(BUTTON);
  expect(screen.getByTestId(sheet)).toBeOnTheScreen();
  // The button has to go although no fresh account arrived, or the user could reactivate a second
  // time.
  expect(screen.queryByTestId(BUTTON)).toBeNull();
});

test('an active renter pays rent although the balance could not be read', async () => {
  // Unlike the suspended member's card, which waits for the balance, an active renter's payment
  // must not depend on it.
  await renderApp({
    phone: '2135550101',
    answers: { 'GET /payment/outstanding-balance': new Error('offline') },
  });
  expect(screen.getByText('Make payment')).toBeOnTheScreen();
});

test('the rent of the last of a canceled renter’s homes can be paid until its deadline', async () => {
  const app = await renderApp({
    phone: '4155550100',
    now: '2026-03-10T15:00:00Z',
    // The existing connections are canceled before `renter` runs, so what it adds is still active
    // and is the one that the test cancels through the settings.
    prepare: (person, now) => {
      person.connections.forEach((connection) => cancelConnection(person, connection, now));
      renter(person, now);
    },
  });
  await navigate('/settings/membership');
  await press('cancel-membership-link-button');
  // Choosing to pay later completes the cancellation with the rent still owed.
  await tap(/pay later$/);
  await press('cancel-membership-modal-primary-button');
  // Changed after the cancellation, so the rent is still unpaid when the app starts again at the
  // end of the month.
  app.person.cards.forEach((card) => (card.cardMask = INSUFFICIENT_FUNDS));

  // The clock is moved before the restart, so the app works out the deadline from the new date. On
  // 31 March the rent can still be paid.
  jest.setSystemTime(new Date('2026-03-31T15:00:00Z'));
  await app.restart();
  await navigate('/');
  expect(screen.getByText('Pay balance')).toBeOnTheScreen();
  await tap('Make payment');
  await tap('Make payment');
  expect(screen.getByText('Pay $1,010.00')).toBeOnTheScreen();

  // Two days later the deadline has passed: the payment is no longer offered, and the card speaks
  // of rent through February.
  jest.setSystemTime(new Date('2026-04-02T15:00:00Z'));
  await app.restart();
  expect(screen.queryByText('Make payment')).toBeNull();
  expect(screen.getByTestId('account-state-card')).toHaveTextContent(/rent through Feb 2026/);
});

test('a canceled renter sees what is owed for all homes', async () => {
  await renderApp({
    phone: '4155550100',
    // The cancellation runs last so that it also covers the connections added by `portalRenter`.
    // Run earlier, it would leave them active.
    prepare: (person, now) => {
      payRows(person, Object.values(person.billerAccounts)[0]!, 1, now);
      portalRenter(person, now);
      person.connections.forEach((connection) => cancelConnection(person, connection, now));
    },
  });
  // The card and the payment page have to name the same sum, $3,030, for the connections together.
  expect(screen.getByTestId('account-state-card')).toHaveTextContent(/balance of \$3,030/);
  await press(BUTTON);
  expect(screen.getByText('Pay $3,030.00')).toBeOnTheScreen();
});

test('a canceled member confirms before reapplying', async () => {
  const app = await renderApp({ phone: '2135550113' });
  await press(BUTTON);
  // The card's button opens a confirmation first; the move to the application follows from this
  // second tap.
  await tap('Continue to reapply');
  // Matches the start of the path alone, so the part after `/reapply/` can be anything.
  expect(app.getPath()).toMatch(/^\/reapply\//);
});

test('the income-verification splash gives way to home and its tile once it is closed', async () => {
  await renderApp({ phone: '2125550128' });
  // The month navigation belongs to home, so its absence shows that the splash has taken home's
  // place.
  expect(screen.queryByTestId('month-navigation')).toBeNull();
  await press('iv-suspension-splash-close-button');
  expect(screen.getByTestId('service-issue')).toBeOnTheScreen();
});
