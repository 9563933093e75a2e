/*
 * Drives the settings pages through the whole app against a sandbox server, with a few direct
 * tests of date and payment helpers in between. A test picks a sandbox person by phone number, may
 * change that person in prepare or replace single server answers, then navigates and presses as a
 * user would. It checks the screen, the path, or the requests the app sent. Deleting an entry from
 * app.answers brings the sandbox's own answer back.
 */
import { screen } from '@testing-library/react-native';

import { getRenewalDate } from '@qvo/features/fees/membershipFeeDate';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { OrvaError } from '@qvo/providers/api/errors';
import { i18n } from '@qvo/locales/i18n';
import {
  leaveForFourMinutes,
  navigate,
  press,
  pressHardwareBack,
  renderApp,
  tap,
  wait,
} from '@qvo/testing/renderApp';

import { cancelConnection } from '../../../../sandbox/charges';
import { renter } from '../../../../sandbox/people/builders';
import { toEstimatedPayments } from './billAndPayments/toEstimatedPayments';

const RENTER = '8085550100';
/**
 * The text the tests look for when the app should report a general failure.
 */
const SNAG = 'Oops, we hit a snag.';
const profile = 'settings and agreements';
/**
 * Stands for a server that answers and says no. The tests use a plain Error instead where the
 * connection or the response is lost, since the app treats the two differently.
 */
const refusal = new OrvaError({ code: 'G20000', message: 'No.' });

/**
 * Reads the state exposed to assistive technology, so these tests also cover what a screen reader
 * announces.
 */
const isChecked = (testID: string) => screen.getByTestId(testID).props.accessibilityState.checked;

describe('the list', () => {
  it.each([
    [
      'a renter with unpaid fees',
      '8085550101',
      ['Fees overdue', 'Verify email', 'Rent reporting'],
      ['Move in', 'Bill'],
    ],
    [
      'a move-in borrower',
      '9195550120',
      ['Loan & payment schedule'],
      ['Membership', 'Rent reporting'],
    ],
    [
      'a bills customer',
      '8085550106',
      ['Bill & payment schedule', 'Share Orva'],
      ['Membership', 'Rate Orva', 'Refer a friend'],
    ],
  ])('fits %s', async (_, phone, shown, hidden) => {
    await renderApp({ phone, profile });
    await navigate('/settings');
    // One comparison checks both lists: a missing entry of shown shortens the result, and a
    // visible entry of hidden lengthens it. Either way it no longer equals shown.
    expect([...shown, ...hidden].filter((text) => screen.queryByText(text))).toEqual(shown);
  });

  // The rows must do nothing when pressed, and the pages behind them must send the member back to
  // the list when opened by path.
  it('keeps a canceled member out of the property and the schedule, also by link', async () => {
    const app = await renderApp({ phone: '8085550110' });
    await navigate('/settings');
    for (const row of ['settings-property', 'settings-rent-and-payments']) await press(row);
    expect(app.events('settings_rent_portal_clicked')).toEqual([]);
    for (const path of ['/settings/property', '/settings/rent-and-payment']) {
      await navigate(path);
      expect(app.getPath()).toBe('/settings');
    }
  });
});

// A page opened from outside has no history of its own, so the list has to be placed beneath it
// for the back button to lead anywhere.
it.each([
  ['account', 'header-back-button'],
  ['notifications', 'header-back-button'],
  ['membership', 'header-back-button'],
  ['cancel-save-flow', 'header-close-button'],
])('leads back to the list from %s, opened by a link', async (page, button) => {
  const app = await renderApp({ phone: RENTER });
  await app.openLink(`orva://settings/${page}`);
  await press(button);
  expect(app.getStack()).toEqual(['/settings']);

  // The same after a cold start on the page: the first hardware back reaches the list, the second
  // the home page.
  await app.restart(`/settings/${page}`);
  await pressHardwareBack();
  expect(app.getStack()).toEqual(['/settings']);
  await pressHardwareBack();
  expect(app.getStack()).toEqual(['/']);
});

// With today at 2 March 2026, an unpaid fee due today still gives Mar 2nd, while a paid one or one
// of 0 cents due today moves on to Apr 2nd. A paid fee of 28 February follows the rent's day, the
// 31st, if there is one and otherwise keeps its own. A fee without a date gives an empty text.
it.each([
  // the fee's amount, status and day, then the day of the first payment
  [0, 'COMPLETE', '2026-03-03', '2026-03-03', 'Mar 3rd, 2026'],
  [0, 'SCHEDULED', '2026-03-02', '2026-03-02', 'Apr 2nd, 2026'],
  [1499, 'SCHEDULED', '2026-03-02', '2026-03-02', 'Mar 2nd, 2026'],
  [1499, 'COMPLETE', '2026-03-02', '2026-03-02', 'Apr 2nd, 2026'],
  [1499, 'SCHEDULED', '2026-03-01', '2026-03-01', 'Apr 1st, 2026'],
  [1499, 'SCHEDULED', '2025-11-16', '2026-03-01', 'Mar 16th, 2026'],
  [1499, 'COMPLETE', '2026-02-28', '2026-03-31', 'Mar 31st, 2026'],
  [1499, 'COMPLETE', '2026-02-28', undefined, 'Mar 28th, 2026'],
  [1499, 'COMPLETE', undefined, '2026-03-01', ''],
] as const)(
  'renews a fee of %i that is %s on %s, with rent on %s, at "%s"',
  (totalAmountCents, status, dueDate, firstPaymentDate, expected) => {
    // The result depends on today, so the clock is fixed.
    jest.useFakeTimers({ now: new Date('2026-03-02T15:00:00Z') });
    const fee = { category: 'MMF', totalAmountCents, status, dueDate } as const;
    const payments = [fee, { category: 'DOWN_PAYMENT', dueDate: firstPaymentDate } as const];
    expect(getRenewalDate(payments)).toBe(expected);
  },
);

// The list and the membership page have to agree on the date. Both months have a 31st, so the day
// stays the same and only the month follows the clock.
it.each([
  ['2026-03-02T15:00:00Z', 'Mar'],
  ['2026-12-10T15:00:00Z', 'Dec'],
])('names one day for the membership fee on every page at %s', async (now, month) => {
  await renderApp({ phone: '8085550101', profile, now });
  await navigate('/settings');
  expect(screen.getByText(`Renews on ${month} 31st, 2026`)).toBeTruthy();
  await navigate('/settings/membership');
  expect(screen.getByText(`Renews ${month} 31st, 2026`)).toBeTruthy();
  expect(screen.getByText('Monthly on the 31st')).toBeTruthy();
});

// The input is deliberately out of order. The down payment has to come first and the repayment
// second, and the additional down payment gets no entry of its own.
it('orders and relabels a bill’s estimated payments', () => {
  // The fee percentage comes in two forms, a fraction and a whole percentage: 0.0249 has to read
  // 2.49% and 3 has to read 3%.
  const lines = (processingFeePercent: number) => [
    { lineItemType: 'BASE' },
    { lineItemType: 'PROCESSING_FEE', processingFeePercent },
  ];
  const payments = [
    { category: 'REPAYMENT', dueDate: '2026-03-15', lineItems: lines(3) },
    { category: 'ADDITIONAL_DOWN_PAYMENT', dueDate: '2026-03-02' },
    { category: 'DOWN_PAYMENT', dueDate: '2026-03-01', lineItems: lines(0.0249) },
  ] as PaymentStatusFull[];
  // Flattens each payment to its title followed by the titles of its lines, which makes order and
  // labels comparable at once.
  const titles = toEstimatedPayments(payments, false, i18n.getFixedT('en', 'billAndPayments')).map(
    ({ displayTitle, lineItems = [] }) => [
      displayTitle,
      ...lineItems.map((line) => line.displayTitle),
    ],
  );
  expect(titles).toEqual([
    ['After you submit bill', '1st payment amount', 'Bill payment fee (2.49%)'],
    ['15th of the month', '2nd payment amount', 'Bill payment fee (3%)'],
  ]);
});

describe('autopay', () => {
  // The asterisk takes the place of the account id, so the tests need not know it.
  const STATUS = '/account/*/autopay/status';

  // With this profile the press leads to the offer to pay in full; the tests below that press the
  // link without it get the plain "Turn off" sheet.
  it('offers paying in full first, and turns off when that is declined', async () => {
    const app = await renderApp({ phone: RENTER, profile });
    await navigate('/settings/rent-and-payment');
    // The suffix "enable" marks autopay as being on, so this press asks to turn it off.
    await press('rent-and-payment-rent-autopay-enable');
    await press('autopay-opt-out-pif-modal-decline-button');
    expect(app.sent(STATUS)).toEqual([{ status: 'DISABLED' }]);
    expect(screen.getByText('Rent autopay is off')).toBeTruthy();
    expect(screen.getByText('Off')).toBeTruthy();
  });

  it('stays on when paying in full is chosen', async () => {
    const app = await renderApp({ phone: RENTER, profile });
    await navigate('/settings/rent-and-payment');
    await press('rent-and-payment-rent-autopay-enable');
    await tap('Choose plan');
    // Accepting the offer changes the plan alone, so no autopay request may go out.
    expect(app.sent(STATUS)).toEqual([]);
    expect(screen.getByText('One payment')).toBeTruthy();
    expect(screen.queryByTestId('adjust-payment-amounts')).toBeNull();
  });

  // getMembershipFeeDay falls back to "1st" when it has no date. Until the schedule is read, the
  // sheet therefore has to leave the sentence out instead of naming a day that may be wrong, here
  // the 1st instead of the 31st.
  it('names no day of the membership fee until the schedule is read', async () => {
    const app = await renderApp({
      phone: RENTER,
      url: '/settings/rent-and-payment',
      answers: { 'GET /payment/*/status': new Error('offline') },
    });
    await press('rent-and-payment-rent-autopay-enable');
    expect(screen.getByText('Turn off rent autopay?')).toBeTruthy();
    expect(screen.queryByText(/membership fee/)).toBeNull();

    delete app.answers['GET /payment/*/status'];
    // Long enough for the app to read the schedule again by itself; the sheet stays open and gains
    // the sentence.
    await wait(8_000);
    expect(screen.getByText(/membership fee will continue to be charged on the 31st/)).toBeTruthy();
  });

  it('shows the true state after a lost response', async () => {
    const app = await renderApp({ phone: RENTER });
    await navigate('/settings/rent-and-payment');
    // real() lets the sandbox carry out the change, and only then is its answer replaced by an
    // error. The server now has autopay off while the app was told of a failure.
    app.answers[`POST ${STATUS}`] = (_, real) => real().then(() => new Error('Lost'));
    await press('rent-and-payment-rent-autopay-enable');
    await tap('Turn off');
    // Passes only if the app reads the status again after the failure, as its last known value was
    // on.
    expect(screen.getByText('Off')).toBeTruthy();
  });

  // The two moments lie ten and a half hours apart, on either side of the end of March in UTC, and
  // the bill named has to change with the month.
  it.each([
    ['2026-03-31T15:00:00Z', 'March 2026'],
    ['2026-04-01T01:30:00Z', 'April 2026'],
  ])('turned off at %s, ends with the %s bill', async (now, bill) => {
    await renderApp({ phone: RENTER, now });
    await navigate('/settings/rent-and-payment');
    await press('rent-and-payment-rent-autopay-enable');
    expect(screen.getByText(new RegExp(`^Starting with your ${bill} bill`))).toBeTruthy();
  });

  // Without data isOn is false, so the page could easily claim "Off". The rest of the page has to
  // appear all the same.
  it('is not shown as off when its status cannot be read', async () => {
    const app = await renderApp({
      phone: RENTER,
      profile,
      answers: { [`GET ${STATUS}`]: refusal },
    });
    await navigate('/settings');
    await press('settings-rent-and-payments');
    expect(screen.getByText('Estimated rent')).toBeTruthy();
    expect(screen.queryByText('Off')).toBeNull();

    // With the refusal removed, the retry reads the real status, which turns out to be on.
    delete app.answers[`GET ${STATUS}`];
    await press('not-loaded-retry');
    expect(screen.getByText('On')).toBeTruthy();
  });

  it('turns on only once the authorization is accepted, and says so if that fails', async () => {
    const app = await renderApp({
      phone: RENTER,
      answers: { 'POST /account/agreements': refusal },
      // Starts without any agreement and with autopay off in each account, so that turning it on
      // needs the authorization first.
      prepare: (person) => {
        person.agreements = [];
        Object.values(person.billerAccounts).forEach((account) => (account.autopay = 'DISABLED'));
      },
    });
    await navigate('/settings/rent-and-payment');
    await press('rent-and-payment-rent-autopay-disable');
    await tap('Turn on');
    expect(screen.getByText(SNAG)).toBeTruthy();
    // The order matters here: a refused authorization must stop the flow before the autopay
    // request is sent.
    expect(app.sent(STATUS)).toEqual([]);

    delete app.answers['POST /account/agreements'];
    // Autopay is still off after the failure, so the link keeps its "disable" id and can be
    // pressed again.
    await press('rent-and-payment-rent-autopay-disable');
    await tap('Turn on');
    expect(app.person.agreements).toMatchObject([{ type: 'AUTOPAY_AUTHORIZATION' }]);
    // sent covers the whole test, so a single entry also proves that the first attempt sent
    // nothing.
    expect(app.sent(STATUS)).toEqual([{ status: 'ENABLED' }]);
  });
});

describe('notifications', () => {
  const PATH = '/account/notifications/subscriptions';

  it('change only when the server agrees', async () => {
    const app = await renderApp({ phone: RENTER });
    await navigate('/settings/notifications');
    await press('sms-marketing-checkbox');
    // The first press goes through and leaves the box checked, which gives the refused press below
    // a state to fall back to.
    expect(isChecked('sms-marketing-checkbox')).toBe(true);

    app.answers[`POST ${PATH}`] = refusal;
    await press('sms-marketing-checkbox');
    expect(isChecked('sms-marketing-checkbox')).toBe(true);
    // Shows that the second press did ask the server to unsubscribe; otherwise a press that did
    // nothing would pass too.
    expect(app.sent(PATH).at(-1)).toEqual({ channel: 'SMS_MARKETING', enabled: false });
  });

  // A list of unchecked boxes would tell the renter that they are unsubscribed, which nobody knows
  // after a failed read.
  it('are unavailable, not all off, when they cannot be read', async () => {
    await renderApp({ phone: RENTER, answers: { [`GET ${PATH}`]: refusal } });
    await navigate('/settings/notifications');
    expect(screen.getByText('Settings unavailable')).toBeTruthy();
  });
});

describe('rent reporting', () => {
  const PATH = '/account/rent-reporting/status';

  it('flips at once and flips back on a refusal', async () => {
    // The two-second delay leaves time to see the switch in its optimistic position before the
    // refusal arrives.
    const refuseLate = () => new Promise((resolve) => setTimeout(() => resolve(refusal), 2_000));
    await renderApp({ phone: RENTER, answers: { [`POST ${PATH}`]: refuseLate } });
    await navigate('/settings/rent-reporting');
    await press('rent-reporting-toggle');
    expect(isChecked('rent-reporting-toggle')).toBe(true);
    await wait(2_000);
    // The rollback in useRentReportingPreference restores the status cached before the press.
    expect(isChecked('rent-reporting-toggle')).toBe(false);
    expect(screen.getByText(SNAG)).toBeTruthy();
  });

  it('turns off only after a confirmation', async () => {
    const app = await renderApp({
      phone: RENTER,
      prepare: (person) => (person.rentReporting = 'ENABLED'),
    });
    await navigate('/settings/rent-reporting');
    await press('rent-reporting-toggle');
    await tap('Never mind');
    await press('rent-reporting-toggle');
    await tap('Opt out');
    // Exactly one request for two presses: the one answered with "Never mind" must not send
    // anything.
    expect(app.sent(PATH)).toEqual([{ status: 'DISABLED' }]);
  });
});

describe('changing the property', () => {
  const ELIGIBILITY = 'GET /biller/update-biller-eligibility';

  // Goes through three answers in a row: not eligible, eligible, and a failed request. Each press
  // has to act on its own answer and not on the one before it.
  it('shows a refusal on the first press, and never takes a failure for the last answer', async () => {
    const app = await renderApp({
      phone: RENTER,
      answers: { [ELIGIBILITY]: { eligible: false, failures: [{ message: 'Not now.' }] } },
    });
    await navigate('/settings/property');
    await press('property-update-button');
    // The server's reason is put in front of the app's own sentence.
    expect(screen.getByText('Not now. Some settings can’t be changed.')).toBeTruthy();
    await tap('Got it');

    delete app.answers[ELIGIBILITY];
    await press('property-update-button');
    expect(app.getPath()).toBe('/relink/property-search');

    await navigate('/settings');
    await navigate('/settings/property');
    // The last answer was "eligible". If a failed check fell back to it, the press would wrongly
    // lead into the relink flow.
    app.answers[ELIGIBILITY] = refusal;
    await press('property-update-button');
    expect(screen.getByText(SNAG)).toBeTruthy();
    expect(app.getPath()).toBe('/settings/property');
  });

  // The button has to lead to the waiting page, not to a new property search as it does for the
  // eligible renter above.
  it('resumes a relink that waits for the landlord', async () => {
    const app = await renderApp({ phone: '9195550111' });
    await navigate('/settings/property');
    await press('property-update-button');
    expect(app.getPath()).toBe('/relink/waiting-for-property-to-confirm');
  });
});

describe('deleting the account', () => {
  // This person still has a membership and stored funds, so the press lists both as things to
  // settle first.
  it('lists what has to happen first', async () => {
    await renderApp({ phone: '8085550104' });
    await navigate('/settings/privacy');
    await press('privacy-delete-data-button');
    expect(screen.getByText('Cancel your Orva membership.')).toBeTruthy();
    expect(screen.getByText(/^Withdraw any stored funds/)).toBeTruthy();
  });

  it('takes two confirmations, survives a lost response and a refetch, and signs out on Done', async () => {
    const app = await renderApp({ phone: '8085550110' });
    await navigate('/settings/privacy');
    await press('privacy-delete-data-button');
    await press('delete-account-modal-primary-button');
    // The first confirmation only leads to the second question; nothing has been sent yet.
    expect(app.sent('/account/delete')).toHaveLength(0);

    // Loses the answer to the next deletion request, and to that one only, so the repeated press
    // can succeed.
    await app.flip('failures', { path: 'account/delete', dropAnswer: true, times: 1 });
    await press('delete-data-are-you-sure-modal-primary-button');
    await press('error-modal-close-button');
    await press('delete-data-are-you-sure-modal-primary-button');
    // Being away this long makes the app refetch on return. The notice has to survive that
    // although the account behind it is gone.
    await leaveForFourMinutes();
    expect(screen.getByText('Your account has been deleted')).toBeTruthy();

    // The sign-out waits for this tap, so the user can read the notice first.
    await tap('Done');
    await wait(2_000);
    expect(app.getPath()).toBe('/welcome');
  });
});

// With the connection canceled, a membership fee is all that is left to pay. "Manage membership"
// must lead to that payment, as there is no membership left to cancel.
it('leads a canceled member who owes a fee from the deletion of the account to its payment', async () => {
  const app = await renderApp({
    phone: '8085550101',
    prepare: (person, now) => {
      cancelConnection(person, person.connections[0]!, now);
      // Keeps the membership fees and drops the other payments, so that the amount asked for below
      // is the fee alone.
      person.payments = person.payments.filter(({ category }) => category === 'MMF');
    },
  });
  await navigate('/settings/privacy');
  await tap('Delete account');
  await tap('Manage membership');
  await wait(2_000);
  expect(app.getPath()).toBe('/payments/make-payment');
  expect(screen.getByText('Pay $14.99')).toBeOnTheScreen();
});

it('leads from the deletion of the account to the bills, once the rent is canceled', async () => {
  const app = await renderApp({
    phone: '6175550106',
    prepare: (person, now) => cancelConnection(person, person.connections[0]!, now),
  });
  // Run twice: once right after the start, and again after the rent home has been chosen in the
  // settings. Both have to reach the same page, whichever home is active.
  const manageMembership = async () => {
    await navigate('/settings/privacy');
    await tap('Delete account');
    await tap('Manage membership');
    await wait(2_000);
  };
  await manageMembership();
  expect(screen.getByText('Cancel account')).toBeOnTheScreen();

  await app.restart('/');
  await press('tab-settings');
  await press('settings-home-SPLIT_RENT');
  await wait(2_000);
  await manageMembership();
  expect(screen.getByText('Cancel account')).toBeOnTheScreen();
});

// One person with two products: a move-in borrower who is given a renter's data as well. The loan
// and the membership each block the deletion, and the link has to reach the membership although
// the person also has a loan.
it('names the loan and the membership that keep an account from its deletion, in each home', async () => {
  const app = await renderApp({
    phone: '9195550120',
    prepare: (person, now) => void renter(person, now),
  });
  await navigate('/settings/privacy');
  await tap('Delete account');
  expect(screen.getByText('Pay off your Move-in loan.')).toBeOnTheScreen();
  await tap('Manage membership');
  await wait(2_000);
  expect(screen.getByText('Cancel account')).toBeOnTheScreen();

  // Changes the sandbox person in the middle of the test, so the restart is needed for the app to
  // read the new state.
  cancelConnection(app.person, app.person.connections[1]!, new Date());
  await app.restart('/settings/privacy');
  await tap('Delete account');
  // The loan blocks the deletion on its own, also after the second connection is canceled.
  expect(screen.getByText('Pay off your Move-in loan.')).toBeOnTheScreen();

  await app.restart('/settings');
  // Switches to the loan's home, from which the membership page still has to show the canceled
  // membership.
  await press('settings-home-MOVE_IN');
  await wait(2_000);
  await navigate('/settings/membership');
  await wait(2_000);
  expect(screen.getByText('Canceled')).toBeOnTheScreen();
});
