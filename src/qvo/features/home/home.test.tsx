/*
 * Drives the home screen through the whole app, with a simulated server whose people, bills and
 * payments come from the sandbox. A test picks a customer by phone number, may edit that person
 * before the first load, and then acts as a user would: tapping, changing tabs, or leaving the app
 * and coming back. Edits to `app.person` or `app.answers` after rendering reach the screen with a
 * later request, which is why `leaveForFourMinutes` or `wait` tends to follow them. Results are
 * read from the screen, the route, the logged events and the server's own records. Time is
 * simulated too, so dates and amounts can be exact.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { Profiler } from 'react';

import { recordedCalls } from '@qvo/analytics/recorder';
import { AmplitudeFeatureFlag } from '@qvo/experimentation';
import { router } from '@qvo/navigation/router';
import type { BillStatusData } from '@qvo/providers/api/codegen/models';
import {
  enter,
  leaveForFourMinutes,
  navigate,
  press,
  pressHardwareBack,
  renderApp,
  tap,
  wait,
  type App,
  type Options,
} from '@qvo/testing/renderApp';
import { formatLocalDate } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { addMembershipFee, currentBill } from '../../../../sandbox/billing';
import { dropBill, recordCharge } from '../../../../sandbox/charges';
import { accountOf, reopen } from '../../../../sandbox/people/builders';
import { Index } from './HomeScreen';

/**
 * Signing in with one of these numbers selects a sandbox customer. The amounts and dates expected
 * below follow from that customer's data, so changing a person in the sandbox can break tests that
 * merely share the number.
 */
const SCHEDULED = '2135550100';
const PAY_NOW = '2135550101';
const CHANGED_BY_LANDLORD = '2135550114';
const ALL_PAID = '2135550104';
const NOT_COVERED = '2135550105';
const READY_CARD = '2135550107';
const PORTAL_ACCOUNT = '2135550108';
const LAST_MONTH_OPEN = '5125550100';
const BEFORE_WINDOW = '2135550109';
const MOVE_IN = '2135550115';
const BILLS = '2135550116';

/**
 * Returns false for an absent element instead of throwing, so it suits checks of absence and can
 * be passed to `filter`. Two elements with the same ID still make the query throw.
 */
const isShown = (testID: string) => screen.queryByTestId(testID) !== null;

// Covers the first load: which requests it makes, where the customer lands and what is logged.
describe('starting on home', () => {
  test('sends no request twice, and then renders nothing while nothing changes', async () => {
    // The profiler reports each commit below it, so this mock reveals a render that leaves the
    // visible output unchanged.
    const onRender = jest.fn();
    const app = await renderApp({
      phone: SCHEDULED,
      routes: {
        '(tabs)/index': () => (
          <Profiler id="home" onRender={onRender}>
            <Index />
          </Profiler>
        ),
      },
    });
    expect(screen.getByTestId('home-bill-status--balance')).toHaveTextContent('$1,500');

    // One pattern for each path depth, from one to four segments. A request goes into the list
    // once, so a repeated entry means that it was really sent again.
    const reads = ['', '/*', '/*/*', '/*/*/*']
      .flatMap((rest) => app.requestsTo(`GET /*${rest}`))
      // The flag client reads these again for each change of its context.
      .filter(({ path }) => !/experiment-context|sticky-flags/.test(path))
      .map(({ path, query }) => `${path} ${JSON.stringify(query)}`);
    // Keeps the second and later occurrences of a read, so a failure lists the repeated requests
    // themselves rather than a bare count.
    expect(reads.filter((read, index) => reads.indexOf(read) !== index)).toEqual([]);
    // Activity and schedule reads use the same endpoint with other parameters. Without them, one
    // month should remain: the current one, with no read ahead for April.
    const monthsAsked = app
      .requestsTo('GET /payment/*/status')
      .filter(({ query }) => !query.isActivity && !query.generalizedSchedule)
      .map(({ query }) => query.overrideBpMonth);
    expect(monthsAsked).toEqual(['2026-03-05']);

    // Forgets the renders of the initial load. Whatever is counted during the next ten seconds was
    // caused by no input and no new data.
    onRender.mockClear();
    await wait(10_000);
    expect(onRender).not.toHaveBeenCalled();
  });

  test('a household-bills customer lands on the bills tab, and Back does not reach home', async () => {
    const app = await renderApp({ phone: BILLS });
    expect(app.getPath()).toBe('/bills');
    // Home must be replaced rather than covered by the bills tab, otherwise Back would lead to a
    // page this customer should not see. The empty request list below shows that home's autopay
    // read did not start either.
    expect(router.canGoBack()).toBe(false);
    expect(app.requestsTo('GET /account/repayment-autopay/status')).toEqual([]);
  });

  test('a view is logged once for each visit, not for each refetch', async () => {
    const app = await renderApp({ phone: ALL_PAID });
    // Coming back to the app refetches but is still the same visit, so the count stays at one.
    // Changing tabs and returning starts a second visit.
    await leaveForFourMinutes();
    expect(app.events('home_banner_view')).toHaveLength(1);

    await navigate('/activity');
    await navigate('/');
    expect(app.events('home_banner_view')).toHaveLength(2);
  });
});

describe('returning to the app', () => {
  test('a failed refetch leaves the page, its portal card and an open sheet in place', async () => {
    const app = await renderApp({ phone: PORTAL_ACCOUNT, storage: { RELINK_REMOVE_DDA: 'true' } });
    // An Error as the answer makes the request fail. It is set after the first load, so the page
    // already has data that the failed refetch could wrongly clear.
    Object.assign(app.answers, {
      'GET /bill/*': new Error(),
      'GET /payment/*/status': new Error(),
    });
    await leaveForFourMinutes();
    // Counted after the return, so it includes the attempts made by then. The five seconds that
    // follow may add one more, while a retry loop would add several.
    const attempts = app.requestsTo('GET /bill/*').length;
    await wait(5_000);

    expect(
      ['home-content-loaded', 'home-oa-message-card', 'relink-remove-dda-modal'].filter(isShown),
    ).toHaveLength(3);
    // Read again once by now, and not in a loop.
    expect(app.requestsTo('GET /bill/*').length).toBeLessThanOrEqual(attempts + 1);
  });

  test('the virtual card keeps its loaded page while the user pays in the portal', async () => {
    await renderApp({ phone: READY_CARD });
    // The lookup includes hidden elements, because the card page has to stay mounted even while it
    // is not visible.
    const getCardPage = () =>
      screen.getByTestId('virtual-card-page', { includeHiddenElements: true });
    const page = getCardPage();
    await leaveForFourMinutes();
    // Compares identity, not content: a remounted page would look the same but would have lost its
    // loaded state. Comparing to a boolean also keeps a failure from printing two element trees.
    expect(getCardPage() === page).toBe(true);
  });

  test('in a new month, the header and the payments follow the new bill', async () => {
    const app = await renderApp({ phone: SCHEDULED, now: '2026-03-28T15:00:00Z' });
    // Moves the clock past the end of the month while the app stays mounted, so the new bill has
    // to come from the return and not from a fresh start.
    jest.setSystemTime(new Date('2026-04-03T15:00:00Z'));
    await leaveForFourMinutes();

    expect(screen.getByText('April rent')).toBeOnTheScreen();
    // The first date is March's second payment, still open in April. The other two belong to
    // April's own bill.
    const days = ['Wed, Apr 15', 'Thu, Apr 30', 'Fri, May 15'];
    expect(screen.getAllByText(/^\w{3}, \w{3} \d+$/).map(({ children }) => children[0])).toEqual(
      days,
    );

    // March's second payment opens in March, and is gone from home once it has been made.
    expect(screen.getByText('March rent')).toBeOnTheScreen();
    // April is the month on screen, but this payment must open with March as its month. Taking the
    // month from the header would pay towards the wrong bill.
    fireEvent.press(screen.getByRole('button', { name: /^Make payment, .* Apr 15$/ }));
    await wait();
    expect(app.getParams()).toMatchObject({ overrideBpMonth: '2026-03-31' });
    await tap(/^Pay \$/);
    await tap('Done');
    expect(screen.queryByText('Wed, Apr 15')).toBeNull();
  });

  test('home names last month’s payment also while this month is not covered', async () => {
    const app = await renderApp({
      phone: LAST_MONTH_OPEN,
      // Removes the current bill before the first load, which leaves this month uncovered while
      // last month's payment is still open.
      prepare: (person, now) => {
        const [account] = Object.values(person.billerAccounts);
        dropBill(person, account!, currentBill(person, account!, now), now);
      },
      answers: {
        'GET /payment/*/status': ({ query }, real) => (query.isActivity ? new Error() : real()),
      },
    });
    // Only the activity read fails at first, and home then offers a retry instead of quietly
    // leaving out last month's payment. Once the real answer is back, the payment appears without
    // a tap.
    expect(isShown('not-loaded-retry')).toBe(true);
    app.answers['GET /payment/*/status'] = (_, real) => real();
    await wait(10_000);
    expect(screen.getByText('Sun, Mar 15')).toBeVisible();
  });

  test('and while the property reports that the renter has left', async () => {
    await renderApp({
      phone: CHANGED_BY_LANDLORD,
      // Sets up two things at once: a current bill that reports the renter as gone, and an unpaid
      // second payment from an earlier month. Home has to show both the notice and the button.
      prepare: (person, now) => {
        const [account] = Object.values(person.billerAccounts);
        const bill = currentBill(person, account!, now);
        Object.assign(bill, { billStatus: 'SERVICE_ISSUE', serviceIssueCode: 'P2P_DEACTIVATED' });
        // ISO dates sort as text, so `<` finds a repayment from before the current bill. A payment
        // without a month defaults to an empty string and would count as earlier too.
        reopen(
          person.payments.find(
            ({ category, billPayMonth = '' }) =>
              category === 'REPAYMENT' && billPayMonth < bill.billDueDate,
          ),
        );
      },
    });
    expect(screen.getByText('Update property')).toBeVisible();
    expect(screen.getByRole('button', { name: /^Make payment, \$/ })).toBeVisible();
  });

  test.each([
    ['leads to the bank migration from home', '/', '/migration/agreement'],
    ['leaves a user on another tab alone', '/activity', '/activity'],
  ])('a migration tag %s', async (_, from, expected) => {
    const app = await renderApp({ phone: SCHEDULED });
    await navigate(from);
    // The tag is added after the screen has loaded, so the app learns of it on the return. The
    // redirect must apply to a user on home and leave one on the activity tab where they are.
    app.person.tags.push('LEAD_TO_COLUMN_MIGRATION_CANDIDATE');
    await leaveForFourMinutes();
    expect(app.getPath()).toBe(expected);
  });

  test('missing agreements are offered again only after a day', async () => {
    const app = await renderApp({
      phone: '8085550108',
      flags: { 'show-missing-agreements-screen': true },
    });
    await navigate('/');
    // Clears the record of the last offer, so the next return counts as the first time. The write
    // is wrapped in `act` because mounted components may react to it.
    await act(() => persistentStorage.removeItem('LAST_MISSING_AGREEMENTS_SHOWN'));
    await leaveForFourMinutes();
    expect(app.getPath()).toBe('/agreement-update');

    await navigate('/');
    // This return comes minutes after the offer, so home stays. The later jump to March 3 passes
    // the one-day limit and brings the offer back.
    await leaveForFourMinutes();
    expect(app.getPath()).toBe('/');

    jest.setSystemTime(new Date('2026-03-03T16:00:00Z'));
    await leaveForFourMinutes();
    expect(app.getPath()).toBe('/agreement-update');
  });
});

describe('months', () => {
  test('stepping ahead shows the next bill, and goes no further', async () => {
    await renderApp({ phone: SCHEDULED });
    await press('next-month');
    expect(screen.getByText('April rent')).toBeOnTheScreen();
    expect(screen.getByText('Based on your estimated rent')).toBeOnTheScreen();
    // One month ahead is the limit, so the button is disabled as soon as April is shown.
    expect(screen.getByTestId('next-month')).toBeDisabled();

    await press('previous-month');
    expect(screen.getByText('March rent')).toBeOnTheScreen();
  });

  // The selected month must not outlive the calendar month. Someone who stepped ahead to April in
  // March sees April as the current bill on April 2, not May, and someone who stepped back must
  // not be left on March.
  test.each([
    ['another month', ['next-month']],
    ['another month, and steps back', ['next-month', 'previous-month']],
  ])('who looks at %s sees the current one in the month after', async (_, steps) => {
    await renderApp({ phone: LAST_MONTH_OPEN });
    // Steps run one after another, because the second button acts on the month that the first one
    // selected.
    for (const step of steps) await press(step);
    // Away from the tabs, returning to the app does not reset the month.
    await navigate('/bill-details');
    jest.setSystemTime(new Date('2026-04-02T15:00:00Z'));
    await leaveForFourMinutes();
    await press('header-back-button');
    expect(screen.getByText('April rent')).toBeOnTheScreen();
    expect(screen.getByText('March rent')).toBeOnTheScreen();
  });

  // Two ways lead to April's bill: the arrow for a customer without autopay, and the button of the
  // account card for one who missed March. Both must end in the same payment.
  test.each([
    ['autopay is off', PAY_NOW, 'next-month'],
    ['a month was missed', NOT_COVERED, 'home-account-state-card-cta'],
  ])('the next one is paid ahead from home while %s', async (_, phone, showNextMonth) => {
    const app = await renderApp({ phone });
    await press(showNextMonth);
    await tap('Make payment');
    await tap('Pay $757.50');
    // Comparing the full list proves that this was the one payment completed that day. It is
    // April's first payment although it was made on March 2, so March was not charged by mistake.
    expect(
      app.person.payments.filter(({ completionDate }) => completionDate?.startsWith('2026-03-02')),
    ).toEqual([expect.objectContaining({ billPayMonth: '2026-04-05', category: 'DOWN_PAYMENT' })]);

    await tap('Done');
    expect(screen.getByText('April rent')).toBeOnTheScreen();
    await tap('Activity');
    expect(screen.getByText('Paid Mar 2')).toBeOnTheScreen();
  });

  // The month chosen on home is a matter of viewing. Settings and links must ignore it, or a user
  // who had looked at April would change or pay April without noticing.
  test('what another tab or a link acts on is the current one', async () => {
    const app = await renderApp({ phone: PAY_NOW });
    await press('next-month');
    await tap('Settings');
    await navigate('/settings/rent-and-payment');
    expect(screen.getByTestId('rent-and-payment-footer')).toHaveTextContent(/March/);

    await navigate('/');
    await press('next-month');
    await navigate('/bill-details');
    await app.openLink('orva://pay-now');
    expect(screen.getByText('March rent')).toBeOnTheScreen();
  });

  test('a month that is not covered shows its card even if the next bill fails', async () => {
    await renderApp({
      phone: NOT_COVERED,
      answers: {
        'GET /bill/ba_*': ({ query }, real) => (query.billPayDate ? new Error() : real()),
      },
    });
    expect(screen.getByText('Get ready for April')).toBeOnTheScreen();
    expect(isShown('home-bill-status')).toBe(false);
  });
});

describe('paying', () => {
  test('the rent status card takes over the button of the first payment', async () => {
    const app = await renderApp({ phone: PAY_NOW, profile: 'new home' });
    // The payment row would normally carry the same button, so a count of one shows that the card
    // replaced it instead of adding a second.
    expect(screen.getAllByText('Make payment')).toHaveLength(1);

    await press('home-rent-status-card-cta');
    expect(app.getPath()).toBe('/payments/review-payments');
    expect(app.events('home_clicked')).toMatchObject([
      {
        cta_type: 'make_payment',
        payment_category: 'down_payment',
        rent_status_card_variant: 'variant_a',
      },
    ]);
  });

  test('the rent status card names the next payment, also if it is for an earlier month', async () => {
    await renderApp({ phone: '3125550115', profile: 'new home' });
    expect(screen.getByText(/next payment to Orva will be .* March 15th/)).toBeOnTheScreen();
  });

  test('the card offers more time, and explains the extension once it is granted', async () => {
    const app = await renderApp({
      phone: PAY_NOW,
      profile: 'new home',
      flags: { 'extend-bp-window-ga': true },
      prepare: ({ bills }) =>
        Object.values(bills).forEach((bill) => (bill.eligibleForBpExtension = true)),
    });
    expect(screen.getAllByText('I need more time')).toHaveLength(1);

    // Grants the extension on the server's side. The offer has to disappear with the refetch on
    // return, and its explanation takes its place.
    Object.values(app.person.bills).forEach((bill) => (bill.hasExtendedBpWindow = true));
    await leaveForFourMinutes();
    expect(screen.queryByText('I need more time')).toBeNull();
    await press('home-rent-status-card-learn-more');
    expect(screen.getByTestId('extended-bp-window-modal')).toHaveTextContent(/month of March/);
  });

  test('"Refund payment" leads to the refund on a bill that is not paid in a portal', async () => {
    const app = await renderApp({ phone: '2135550102' });
    await tap('Refund payment');
    expect(app.getPath()).toBe('/payments/refund-first-payment');
  });

  test('once a part of the second payment is paid, the rest is named, moved and tried again', async () => {
    const app = await renderApp({ phone: '2125550101' });
    await tap('Make payment');
    await press('amount-to-pay-radio-custom');
    // The amount is typed in cents: 20000 is $200.00. Of the second payment of $1,010.00, $810.00
    // is left, and that is the sum the later steps expect.
    await enter('custom-amount-input', '20000');
    await press('continue-cta');
    await tap('Done');
    expect(screen.getByText('Rent paid')).toBeOnTheScreen();
    // Just the first payment may be marked as paid, since a partly paid second one is still open.
    expect(screen.getAllByLabelText('Paid')).toHaveLength(1);
    await tap('Your $810.00 payment is scheduled for Mar 15th');
    expect(screen.getByText('2nd payment of $810')).toBeOnTheScreen();

    await navigate('/help');
    await tap('Reschedule your 2nd Payment');
    await tap('20');
    await press('action-wrapper-save-button');
    // The card is changed right before the next attempt, which then does not settle the payment.
    // Home must therefore report the remaining $810.00 as an issue, not the full $1,010.00.
    app.person.cards[0]!.cardMask = '0341';
    await tap('Make payment');
    await press('continue-cta');
    expect(
      screen.getByText(/payment of \$810\.00 .* as scheduled on March 20th/),
    ).toBeOnTheScreen();
    await tap('Done');
    expect(screen.getByTestId('service-issue')).toHaveTextContent(/\$810\.00/);
  });

  // Both rows reopen a payment with $200.00 already paid: $757.50 leaves $557.50, and $1,010.00
  // leaves $810.00. The text must name the rest, whichever flag profile words it.
  test.each([
    ['everyday', '2026-03-05', PAY_NOW, '2026-03-03', /^Make your \$557\.50 payment/],
    ['new home', '2026-03-15', '2125550101', '2026-03-10', /your remaining payment of \$810 /],
  ])('with flags "%s", names what is left of the payment due on %s', async (...row) => {
    const [profile, due, phone, day, text] = row;
    await renderApp({
      phone,
      profile,
      prepare: ({ payments }) => {
        const partlyPaid = payments.find(({ dueDate }) => dueDate === due);
        reopen(partlyPaid, 20_000);
      },
    });
    // Moves to a few days before the due date, when home reminds of the payment.
    jest.setSystemTime(new Date(`${day}T15:00:00Z`));
    await leaveForFourMinutes();
    expect(screen.getByText(text)).toBeOnTheScreen();
  });

  test('a declined second payment leaves the rent paid, and names the day of the next try', async () => {
    const app = await renderApp({ phone: '3125550118' });
    expect(screen.getByText('Rent paid')).toBeOnTheScreen();
    expect(screen.getByText(/payment is scheduled for Mar 3rd/)).toBeOnTheScreen();

    // While the next try is under way there is no future day to name, so the schedule line goes.
    // The rent itself remains paid, because that depends on the first payment.
    app.person.payments
      .filter(({ nextChargeDate }) => nextChargeDate === '2026-03-03')
      .forEach((payment) => Object.assign(payment, { status: 'PENDING' }));
    await leaveForFourMinutes();
    expect(screen.getByText('Rent paid')).toBeOnTheScreen();
    expect(screen.queryByText(/payment is scheduled/)).toBeNull();
  });

  test('overdue installments ask only for what is left of them', async () => {
    const app = await renderApp({ phone: MOVE_IN, profile: 'move-in custom payments' });
    // Two of $530.40, with $200 paid.
    expect(within(screen.getByTestId('service-issue')).getByText(/\$860\.80/)).toBeOnTheScreen();

    await press('cta');
    expect(app.getPath()).toBe('/payments/make-installment-payment');
    expect(app.getParams()).toMatchObject({ paymentAmount: '86080' });

    await press('header-back-button');
    const [first] = screen.getAllByTestId(/^transactionId-button-repayment/);
    fireEvent.press(first!);
    await wait();
    // The row's test ID contains the payment's ID, so this confirms that the tapped row opened its
    // own payment and not another installment.
    expect(first!.props.testID).toContain(app.getParams().id);
  });

  test('a declined method that is no card is named in the tile, not by a text key', async () => {
    await renderApp({
      phone: '2135550106',
      // Changes each recorded attempt, so whichever one the tile reads has a method type other
      // than a card.
      prepare: ({ payments }) =>
        payments
          .flatMap(({ transactions }) => transactions)
          .forEach((attempt) => Object.assign(attempt, { paymentMethodType: 'prepaid' })),
    });
    await navigate('/');
    expect(screen.getByTestId('service-issue')).toHaveTextContent(/Prepaid 5556/);
  });

  test('the autopay nudge shows once autopay is known to be off, and turns it on once', async () => {
    const path = '/account/repayment-autopay/status';
    const app = await renderApp({
      phone: MOVE_IN,
      answers: { [`GET ${path}`]: new Error(), [`POST ${path}`]: new Error() },
    });
    // A failed status read means autopay is unknown, not off, so nothing is offered yet. Removing
    // the answer lets the sandbox reply, and the nudge appears after a retry.
    expect(isShown('autopay-nudge-card')).toBe(false);
    delete app.answers[`GET ${path}`];
    await wait(2_000);
    await press('autopay-nudge-card-pressable');
    // The request to turn autopay on has failed here. After Back the nudge must still be there, so
    // that the user can try again.
    await pressHardwareBack();
    expect(isShown('autopay-nudge-card')).toBe(true);

    delete app.answers[`POST ${path}`];
    await press('autopay-nudge-card-pressable');
    expect(app.person.repaymentAutopay).toBe('ENABLED');
    expect(isShown('autopay-nudge-card')).toBe(false);
    expect(screen.getByText('Autopay turned on!')).toBeOnTheScreen();
    await wait(3_000);
    expect(screen.queryByText('Autopay turned on!')).toBeNull();
  });
});

describe('the last rent after a cancellation', () => {
  // Cancels the membership through the settings screens, as a user does, and ends on home. Extra
  // options are spread after the phone number and are in place before the app starts.
  async function cancel(phone: string, options: Options = {}) {
    const app = await renderApp({ phone, ...options });
    // A later month on home is not the month of the last rent.
    if (isShown('next-month')) await press('next-month');
    await navigate('/settings/membership');
    await tap('Cancel account');
    await tap('Yes, cancel my membership');
    await tap('Done');
    await navigate('/');
    return app;
  }

  const returnOn = async (day: string) => {
    // At 15:00 UTC it is the same calendar day throughout the United States, so the date on screen
    // does not depend on the local time zone.
    jest.setSystemTime(new Date(`${day}T15:00:00Z`));
    await leaveForFourMinutes();
  };

  /** What the server has charged, by day. */
  function listCharges({ person }: App) {
    // Adds up cents by local day, so two charges on one day become one sum: $1,010.00 and $29.98
    // give $1,039.98. Days keep the order in which they are first met, without sorting, and
    // attempts count whatever their status.
    const days: Record<string, number> = {};
    for (const { dtCreated, amountCents = 0 } of person.payments.flatMap(
      (row) => row.transactions,
    )) {
      const day = formatLocalDate(dtCreated);
      days[day] = (days[day] ?? 0) + amountCents;
    }
    // Builds the same wording as the announcement on home, which lets one string check both the
    // promise and the later charges.
    return Object.entries(days)
      .map(([day, cents]) => `${formatDollarAmount(cents)} on ${day}`)
      .join(', ');
  }

  // The last column is used twice: first as the text that home promises after the cancellation,
  // then as the list of what was charged by April 2. A difference between the two would mean that
  // customers were told a wrong sum or day.
  test.each([
    ['two payments', '2125550100', 'everyday', '$1,010.00 on Mar 5th, $1,010.00 on Mar 15th'],
    ['one payment', '2125550118', 'everyday', '$2,020.00 on Mar 5th'],
    ['overdue fees', '2125550113', 'new home', '$1,039.98 on Mar 5th, $1,010.00 on Mar 15th'],
  ])('with %s is announced as it is then charged', async (_, phone, profile, charges) => {
    const app = await cancel(phone, { profile });
    expect(screen.getByText(/^Orva will still pay your Mar 2026 rent/)).toHaveTextContent(
      `and charge you ${charges}. You are`,
      { exact: false },
    );

    // On the day after the first charge, the announcement has served its purpose and must be gone,
    // even if a second charge is still to come.
    await returnOn('2026-03-06');
    expect(screen.queryByText(/^Orva will still pay/)).toBeNull();
    await returnOn('2026-04-02');
    expect(screen.getByText(/^Orva paid your rent through Mar 2026/)).toBeOnTheScreen();
    expect(listCharges(app)).toBe(charges);
  });

  // Without autopay, or in a portal, nothing will be charged for March, so the card must say that
  // rent is paid through February. After a failed payment, the failure takes precedence.
  test.each<[string, string, RegExp]>([
    ['autopay is off', '2135550101', /^Orva paid your rent through Feb 2026/],
    ['it is paid in a portal', '2125550129', /^Orva paid your rent through Feb 2026/],
    ['its payment has failed', '2125550103', /^Your payment didn’t go through/],
  ])('is not announced if %s', async (_, phone, says) => {
    await cancel(phone);
    expect(screen.getByText(says)).toBeOnTheScreen();
    expect(screen.queryByText(/^Orva will still pay/)).toBeNull();
  });

  test('is announced once its payments have been read', async () => {
    const app = await cancel('2125550100');
    // After a restart there are no earlier payments to fall back on. The account card may show,
    // but it must not promise a charge until the schedule is known.
    app.answers['GET /payment/*/status'] = new Error('Offline');
    await app.restart();
    expect(isShown('account-state-card')).toBe(true);
    expect(screen.queryByText(/^Orva will still pay/)).toBeNull();

    delete app.answers['GET /payment/*/status'];
    await wait(10_000);
    expect(screen.getByText(/^Orva will still pay/)).toBeOnTheScreen();
  });

  test('names an estimate as such, and is paid before the account can be deleted', async () => {
    const app = await cancel('2125550100', {
      // A zero actual balance leaves the bill with its estimate, and the announcement has to say
      // so.
      prepare: (person) => Object.values(person.bills).forEach((bill) => (bill.actualBalance = 0)),
    });
    expect(screen.getByText(/based on your estimated rent, charge you \$1,010/)).toBeOnTheScreen();

    await navigate('/settings/privacy');
    await tap('Delete account');
    await tap('Manage membership');
    // Deleting the account leads through the open rent first. Once $1,010.00 is paid, there is
    // nothing left to announce.
    await tap('Pay $1,010.00');
    await tap('Done');
    expect(app.getPath()).toBe('/');
    expect(screen.queryByText(/^Orva will still pay/)).toBeNull();
  });
});

describe('rent in a portal', () => {
  const PORTAL_CARD = '2125550110';
  // Expects the payment flow to have been opened already, and returns to home with the success
  // sheet closed. The button that starts the flow differs between a first and a repeated payment,
  // so callers tap it themselves.
  const payFirst = async () => {
    await tap('Continue');
    await tap('Pay $1,010.00');
    await tap('Done');
    await press('oa-payment-success-modal-dismiss-button');
  };

  test('in one payment is done once that is made, and announces no second one', async () => {
    const app = await renderApp({
      phone: '4155550103',
      profile: 'payment plans',
      // Makes this customer's bills portal bills paid from a bank account, before the plan is
      // switched to a single payment.
      prepare: ({ bills }) =>
        Object.values(bills).forEach((bill) => (bill.orvaVozezarePayType = 'STANDARD_DDA')),
    });
    await navigate('/payments/payment-plan-selection');
    await press('payment-plan-selection-switch-button');
    await tap('Done');
    await tap('Make payment');
    await tap('Continue');
    await tap('Pay $2,020.00');
    await tap('Done');
    expect(screen.getByText(/^Account is loaded with \$2,000/)).toBeOnTheScreen();
    expect(screen.queryByText(/2nd payment/)).toBeNull();

    await press('oa-payment-success-modal-dismiss-button');
    // Allows for delayed updates before the return, so the message checked next is the settled
    // one.
    await wait(60_000);
    await leaveForFourMinutes();
    // A function, because the card has to be looked up again after the restart, when it is
    // expected to be absent.
    const card = () => screen.queryByTestId('home-oa-message-card');
    expect(card()).toHaveTextContent('You’re all set! Come back Apr 1st to split April’s rent.');

    // Lets the current bill load and fails the read for another month. The message about April
    // depends on that bill, so it must be left out, while the paid state stays.
    app.answers['GET /bill/ba_*'] = async ({ query }, real) =>
      query.billPayDate ? new Error('Offline') : real();
    await app.restart('/');
    expect(screen.getByText('Rent paid')).toBeOnTheScreen();
    expect(card()).toBeNull();
  });

  test('without a first payment names the next one by its place', async () => {
    await renderApp({
      phone: '4155550104',
      profile: 'payment plans',
      // Marks the bills as complete in a portal although no first payment exists. The open payment
      // is then the first in the list and must not be called the second.
      prepare: ({ bills }) => {
        const portal = { billerType: 'ORVA_VOZEZARE', orvaVozezarePayType: 'VIRTUAL_CARD' };
        Object.values(bills).forEach((bill) =>
          Object.assign(bill, portal, { billStatus: 'COMPLETE' }),
        );
      },
    });
    expect(screen.getByText(/^Your 1st payment of \$673\.35 is/)).toBeOnTheScreen();
  });

  test('is paid again after a card went back unused', async () => {
    const app = await renderApp({ phone: PORTAL_CARD });
    await tap('Make payment');
    await payFirst();
    // Jumps past the 24 hours for which the card can be used. Home has to offer a new payment
    // while the rent stays confirmed.
    jest.setSystemTime(new Date('2026-03-03T16:00:00Z'));
    await leaveForFourMinutes();
    expect(screen.getByText(/^You missed the 24 hour timeframe/)).toBeOnTheScreen();
    expect(screen.getByText('Confirmed rent')).toBeOnTheScreen();

    await tap('Make payment again');
    await payFirst();
    // A second payment brings a new card with its own time limit, so the notice about the missed
    // one must give way to the countdown.
    expect(screen.queryByText(/^You missed the 24 hour timeframe/)).toBeNull();
    expect(screen.getByText(/left to use this card$/)).toBeOnTheScreen();
    expect(app.getPath()).toBe('/');
  });
});

describe('sheets and notices', () => {
  test('after the switch to the virtual card, the bill is refetched and the sheet opens once', async () => {
    const app = await renderApp({ phone: PORTAL_ACCOUNT });
    // Changes the bills on the server before opening the link. The text about a debit card can
    // appear only if home refetches, since the loaded bill still named the bank account.
    Object.values(app.person.bills).forEach((bill) => (bill.orvaVozezarePayType = 'VIRTUAL_CARD'));
    await navigate('/?switchDDAtoVCSuccess=true');
    await tap('Got it');
    expect(screen.getByTestId('home-oa-message-card')).toHaveTextContent(/debit card/i);

    await navigate('/activity');
    await navigate('/');
    // Changing tabs must not replay the link's parameter, otherwise the sheet would open again on
    // each visit.
    expect(app.events('home_switched_to_vc_modal_viewed')).toHaveLength(1);
  });

  test('the relink notice, set by another screen, stays until it is confirmed', async () => {
    await renderApp({ phone: SCHEDULED });
    await navigate('/activity');
    // Written while home is in the background, so home has to read the value when it is shown
    // again and not just when it first mounts.
    await act(() => persistentStorage.setItem('RELINK_REMOVE_DDA', 'true'));
    await navigate('/');
    // Back must not dismiss the notice. The button stays disabled until the checkbox is ticked,
    // and confirming then keeps the notice away on later visits.
    await pressHardwareBack();
    expect(screen.getByTestId('relink-remove-dda-modal-cta')).toBeDisabled();

    await press('acknowledged-removal-checkbox');
    await press('relink-remove-dda-modal-cta');
    await navigate('/activity');
    await navigate('/');
    expect(isShown('relink-remove-dda-modal')).toBe(false);
  });

  test('a confirmed speed bump does not come back when its rule holds again', async () => {
    const app = await renderApp({ phone: BEFORE_WINDOW });
    await wait(3_000);
    await tap('Got it');

    // Changes the issue code and then sets it to `NO_ISSUE`, with a refetch after each. The
    // condition thus ends and returns, which would reopen a sheet that remembered nothing.
    for (const serviceIssueCode of ['OA_BP_LATE_ONBOARD', 'NO_ISSUE'] as const) {
      // Overrides one field of the real answer, so the rest of the bill stays valid for the page.
      app.answers['GET /bill/ba_*'] = async (_, real) => ({
        ...(await real<BillStatusData>()),
        serviceIssueCode,
      });
      await leaveForFourMinutes();
    }
    await wait(4_000);
    expect(isShown('home-bill-status')).toBe(true);
    expect(app.events('home_oon_get_ready_modal_viewed')).toHaveLength(1);
  });

  test.each([
    [true, 1],
    [false, 0],
  ])(
    'a link that starts the app announces pay in full if eligible (%s)',
    async (isPifEligible, views) => {
      const app = await renderApp({
        phone: SCHEDULED,
        url: '/?openPifLaunchModal=true',
        flags: { 'pay-in-full-ga': true },
        answers: { 'GET /account/*/payment-plan-options': { isPifEligible } },
      });
      // Leaving and returning checks both rows at once: an eligible customer is not shown the
      // sheet twice, and an ineligible one does not get it later.
      await navigate('/activity');
      await navigate('/');
      expect(app.events('pif_launch_modal_viewed')).toHaveLength(views);
    },
  );

  test('the reschedule link opens the second payment, and Back stays on home', async () => {
    const app = await renderApp({
      phone: SCHEDULED,
      url: '/?openLatestPaymentForRescheduling=true',
    });
    await wait();
    expect(app.getPath()).toBe('/payments/transaction-details');
    // The ID prefix shows that the second payment was opened, not the first.
    expect(app.getParams()).toMatchObject({ id: expect.stringMatching(/^repayment/) });

    act(() => router.back());
    await wait();
    // The link's parameter must be used up by now. If it were still active, returning to home
    // would open the payment again and trap the user.
    expect(app.getPath()).toBe('/');
  });

  test('the notice of a changed rent goes once it has been read', async () => {
    const app = await renderApp({ phone: PORTAL_ACCOUNT });
    await press('home-notification-left-cta');
    expect(app.getPath()).toBe('/balance/oa-confirm-rent');
    await navigate('/');
    expect(isShown('home-notification')).toBe(false);
  });

  // The two dates lie on either side of the cut-off: March 27 still offers the survey, once
  // despite the second visit, and March 28 does not.
  test.each([
    ['2026-03-27T15:00:00Z', 1],
    ['2026-03-28T15:00:00Z', 0],
  ])('with everything paid on %s, the survey is offered %i times', async (now, times) => {
    const { EnableSprig, PricingOnboardingUxGA, PricingOnboardingUxColumnGA } =
      AmplitudeFeatureFlag;
    await renderApp({
      phone: ALL_PAID,
      now,
      flags: {
        [EnableSprig]: true,
        [PricingOnboardingUxGA]: true,
        [PricingOnboardingUxColumnGA]: true,
      },
    });
    await navigate('/activity');
    await navigate('/');
    expect(
      recordedCalls('sprig').filter(({ args }) => args[0] === 'post_bp_pricing_comprehension'),
    ).toHaveLength(times);
  });

  test('after a missed month, nobody is asked for a review', async () => {
    await renderApp({ phone: PAY_NOW });
    // By March 10 this customer, who has no autopay, has let March pass unpaid. The card about
    // April confirms that state before the absence of the review request is checked.
    jest.setSystemTime(new Date('2026-03-10T15:00:00Z'));
    await leaveForFourMinutes();
    expect(screen.getByText('Get ready for April')).toBeOnTheScreen();
    expect(screen.queryByText(/Loving Orva/)).toBeNull();
  });

  // The first pattern expects the card to be named. The second wants the sentence to end two words
  // after "on", which leaves no room for card details that could not be read.
  test.each<[string, Options['answers'], RegExp]>([
    ['', {}, /using card ending in/],
    [' and the card unread', { 'GET /wallet/cards': new Error('Lost') }, /on [^ ]+ [^ ]+\. To use/],
  ])(
    'with the membership fee declined%s, nobody is asked for a review',
    async (_, answers, sees) => {
      await renderApp({
        phone: ALL_PAID,
        answers,
        prepare: (person, now) => {
          // Creates the fee and records a failed charge for it before the app loads, so home meets
          // the declined payment on its first read.
          const fee = addMembershipFee(
            person,
            accountOf(person, person.connections[0]!),
            '2026-03-01',
            now,
          );
          recordCharge(fee, person.cards[0]!, 'FAILURE', now);
        },
      });
      expect(screen.getByText('We couldn’t complete your membership payment')).toBeOnTheScreen();
      expect(screen.getByText(sees)).toBeOnTheScreen();
      expect(screen.queryByText(/Loving Orva/)).toBeNull();
    },
  );

  test('the new notification system moves promotions into the carousel', async () => {
    await renderApp({ phone: ALL_PAID, profile: 'new home' });
    const carousel = within(screen.getByTestId('home-notification-carousel'));
    expect(carousel.getByTestId('rate-us-card')).toBeOnTheScreen();
    // Searches the whole screen, not just the carousel, so a promotion that also stayed in its
    // former place would be counted twice.
    expect(screen.getAllByTestId('referral-cta-card')).toHaveLength(1);
    expect(isShown('nudge-banner-system')).toBe(false);
  });
});
