/*
 * Renders the app for sandbox people and checks what the bills tab shows, where its buttons lead
 * and what remains after a payment, removal, refund or failed request. Tests mostly enter through
 * openBills, whose `prepare` option shapes the person beforehand. Later changes to the person, the
 * answers or the clock reach the screen after leaveForFourMinutes or a restart, so those calls
 * have to follow the change. Amounts in the sandbox are in cents, while the screen shows dollars.
 */
import { fireEvent, screen, within } from '@testing-library/react-native';

import { Screens } from '@qvo/navigation/types';
import { leaveForFourMinutes, navigate, press, renderApp, tap, wait } from '@qvo/testing/renderApp';

import { cancelConnection, receive } from '../../../../sandbox/charges';
import { payRows, reopen } from '../../../../sandbox/people/builders';
import { pulledBill } from '../../../../sandbox/people/householdBills';
import { CardPage } from './virtualCard/page/CardPage';

/**
 * A phone number selects the sandbox person, and the constant names the state that person is in.
 */
const TWO_BILLS = '5125550110';
const UNPAID_CARD_BEHIND_PAID_BILL = '5125550111';
const NO_FIRST_PAYMENT = '6175550107';
const READY_CARD = '5125550112';
const BANK_ACCOUNT = '5125550113';
const ONLY_BILL_REMOVED = '5125550114';
const ONE_OF_TWO_REMOVED = '5125550115';
const NO_BILL_YET = '5125550116';
const BILL_NOT_POSTED = '5125550117';
/**
 * Matched twice in the refund test: the notice must appear first and be gone after the refund.
 */
const CHANGED = /payments have been updated/;
const TWO_PORTAL_BILLS = '2125550108';
const SUSPENDED = '6175550108';
const UNACCEPTED_BILL = '7025550103';

/**
 * The apostrophe is the typographic one. A string passed to getByText has to match the whole text,
 * so a straight apostrophe would find nothing.
 */
const LOAD_ERROR = 'We couldn’t load this.';
/**
 * Used as an answer, this error makes the request fail instead of returning data.
 */
const OFFLINE = new Error('offline');

/**
 * Options are spread last, so a test that passes its own `flags` replaces the default object
 * whole, including control-center-toggle. The wait lets the first requests settle before anything
 * is asserted.
 */
async function openBills(phone: string, options: Parameters<typeof renderApp>[0] = {}) {
  const app = await renderApp({ phone, flags: { 'control-center-toggle': true }, ...options });
  await wait();
  return app;
}

test.each([
  [ONLY_BILL_REMOVED, 'Your bill has been removed.'],
  [ONE_OF_TWO_REMOVED, 'Connected bills'],
  [NO_BILL_YET, 'Welcome to Orva'],
  [BILL_NOT_POSTED, 'Waiting for bill to post'],
  [BANK_ACCOUNT, '000123456789'],
])('%s sees "%s"', async (phone, text) => {
  await openBills(phone);
  expect(screen.getByText(text)).toBeTruthy();
});

// Paying the phone bill's first payment in full splits the two bills: its second payment stays
// scheduled, while the unpaid internet bill stops.
test('a suspension without a balance is announced once, and only paid bills are still charged', async () => {
  await openBills(SUSPENDED, {
    prepare: (person, now) => {
      const first = person.payments.find(({ id }) => id === 'down_payment_ba_phone_2026-03-31')!;
      receive(person, first, person.cards[0]!, first.totalAmountCents, now);
    },
  });
  // getAllByText throws when nothing matches, so a length of 1 rules out both a missing and a
  // doubled notice.
  expect(screen.getAllByText(/credit line is suspended/)).toHaveLength(1);
  expect(screen.queryByText(/Pay your outstanding/)).toBeNull();
  expect(screen.getAllByText('Scheduled')).toHaveLength(1);
  expect(screen.getByTestId('payment-card-repayment_ba_phone_2026-03-31')).toHaveTextContent(
    /Scheduled/,
  );

  // The pattern wants the failure before the advice to pay directly. The details page and the
  // biller page are then checked too, so that none of them still promises an automatic charge.
  const stopped = 'payment-card-down_payment_ba_internet_2026-03-31';
  expect(screen.getByTestId(stopped)).toHaveTextContent(/Failed.*Pay your bills directly/);
  await press(`${stopped}-details`);
  expect(screen.getByTestId(/status-pill$/)).toHaveTextContent('Failed');
  await navigate('/biller?billerAccountPublicId=ba_internet');
  expect(screen.queryByText('Bill autopay on')).toBeNull();
  await press('biller-settings-button');
  expect(screen.queryByText(/will be automatically paid/)).toBeNull();
});

// The set-up opens without a press on the first visit. After closing it, a restart must stay on
// the tab, which shows that the one-time opening is remembered across launches.
test('a bill whose set-up was left opens once by itself, and stays among the pending ones', async () => {
  const app = await openBills(TWO_BILLS, {
    // Adds a pulled but unfinished bill of $90.00 to a person who already has two.
    prepare: (person) => void pulledBill(person, { billerId: 507, cents: 9_000 }),
  });
  expect(app.getPath()).toBe('/bills/bill-connect/confirmation');
  await press('header-close-button');
  await wait();
  expect(app.getPath()).toBe('/bills');

  await app.restart('/bills');
  expect(app.getPath()).toBe('/bills');
  expect(screen.getByText('Pending bills')).toBeTruthy();
  // Opening by itself happens once, but the pending entry must still lead back to the same
  // confirmation page.
  await tap('Novo');
  expect(app.getPath()).toBe('/bills/bill-connect/confirmation');
});

// Runs once per biller type, since the pending state must not depend on how the biller is
// connected.
test.each(['DIRECT_INTEGRATION', 'ORVA_VOZEZARE'] as const)(
  'a bill (%s) that is not accepted yet stays pending after the removal of the only other one',
  async (billerType) => {
    await openBills(UNACCEPTED_BILL, {
      prepare: (person, now) => {
        // Relies on the order of the sandbox connections: the first is cancelled, the second is
        // the one not accepted yet.
        const [first, second] = person.connections;
        second!.billerConnection!.billerType = billerType;
        cancelConnection(person, first!, now);
      },
    });
    // The unaccepted bill's set-up covers the tab at first, so it is closed before the tab is
    // read.
    await press('header-close-button');
    await wait();
    expect(screen.getByText('Pending bills')).toBeTruthy();
    // The anchors limit the match to these exact labels, so longer texts that contain them do not
    // count.
    expect(screen.queryByText(/^(Scheduled|Pay now)$/)).toBeNull();
  },
);

// Reopening just the repayment leaves one paid and one owed row on the same removed bill, so both
// kinds of card can be compared.
test('what is paid of a removed bill is no button, what is owed opens its payment', async () => {
  const id = (category: string) => `${category}_ba_electric_2026-03-31`;
  const app = await openBills(ONE_OF_TWO_REMOVED, {
    prepare: ({ payments }) => reopen(payments.find((row) => row.id === id('repayment'))),
  });
  const paid = screen.getByTestId(`payment-card-${id('down_payment')}-details`);
  expect(paid).toHaveTextContent(/Paid/);
  expect(paid).toBeDisabled();
  await press(`payment-card-${id('repayment')}-details`);
  expect(app.getParams()).toMatchObject({ paymentId: id('repayment') });
});

describe('"Pay now" of a portal bill', () => {
  // Finds the button by its accessible name, which holds the amount and the bill, because several
  // buttons may read "Pay now". The press does not wait, so callers wait before they look at the
  // result.
  const payNow = (name: RegExp) => fireEvent.press(screen.getByRole('button', { name }));

  test('opens the payment beside it, not the one that is due first', async () => {
    const app = await openBills(TWO_PORTAL_BILLS);
    payNow(/^Pay now, \$72\.22/);
    await wait();
    expect(app.getPath()).toBe(Screens.CC_OA_REVIEW_PAYMENTS);
  });

  // Of the second payment, $20.00 is received beforehand and $50.70 is left, so it was $70.70. The
  // remainder must appear in the nudge, the plan, the failure notice and the button.
  test('takes the rest of a second payment, which was declined on its day', async () => {
    const app = await openBills('6175550101', {
      prepare: (person, now) => {
        // The card's mask is changed last, after the first payment and the $20.00 have gone
        // through, so that it affects just the later charge.
        cancelConnection(person, person.connections[0]!, now);
        payRows(person, person.billerAccounts.ba_bank!, 1, now);
        const second = person.payments.find(({ id }) => id === 'repayment_ba_bank_2026-03-31')!;
        receive(person, second, person.cards[0]!, 20_00, now);
        person.cards[0]!.cardMask = '0002';
      },
    });
    expect(screen.getByTestId('upcoming-payment-nudge')).toHaveTextContent(/\$50\.70 is/);
    await press('ccoa-biller-header');
    expect(screen.getByText('Orva collects 2nd payment of $50.70')).toBeVisible();

    // Moves the clock to the due day before the restart, so that the app loads the state after the
    // failed collection.
    jest.setSystemTime(new Date('2026-04-15T19:00:00Z'));
    await app.restart('/bills');
    await wait();
    expect(screen.getByText(/couldn’t process your 2nd payment of \$50\.70/)).toBeVisible();
    // The card is changed back to one that can be charged before paying by hand.
    app.person.cards[0]!.cardMask = '5556';
    payNow(/^Pay now, \$50\.70/);
    await wait();
    await tap('Pay $50.70');
    expect(screen.getByText(/You made a payment of \$50\.70/)).toBeVisible();
  });

  test('also pays what is still owed for a removed bill', async () => {
    await openBills(TWO_PORTAL_BILLS, {
      prepare: (person, now) => cancelConnection(person, person.connections[0]!, now),
    });
    expect(screen.getByText('Upcoming 2nd payment')).toBeTruthy();
    // Amount and bill name are both in the pattern, because this person has a second portal bill
    // with a button of its own.
    payNow(/^Pay now, \$71\.71, .* Bluebonnet Electric bill$/);
    await wait();
    await tap('Pay $71.71');
    await tap('Done');
    // A removed bill stays listed while something is owed and disappears once that is paid.
    expect(screen.queryByText('Bluebonnet Electric bill')).toBeNull();

    // The page of a bill explains its own month, not the one that is still owed.
    await press('ccoa-biller-header');
    expect(screen.getByText('Pay $39.39 to Orva on Apr 15th')).toBeTruthy();
  });

  test('also starts another bill that is paid by hand', async () => {
    const app = await openBills(UNPAID_CARD_BEHIND_PAID_BILL, {
      // Without autopay the bill is started by hand, which is what gives it a button here.
      prepare: (person) => (person.billerAccounts.ba_electric!.autopay = 'DISABLED'),
    });
    // The date is set before the app is left, so the reload on return already sees April 2.
    jest.setSystemTime(new Date('2026-04-02T15:00:00Z'));
    await leaveForFourMinutes();
    payNow(/Bluebonnet Electric bill$/);
    await wait();
    expect(app.getPath()).toBe(Screens.BILLS_REVIEW_PAYMENTS);
    expect(app.getParams()).toMatchObject({ billerAccountPublicId: 'ba_electric' });
  });

  // Of $90 in funds, the first payment of $80 uses $80. The second, also $80, is then offered the
  // remaining $10.
  test('takes only what the first payment has left of the stored funds', async () => {
    await openBills(BANK_ACCOUNT, {
      prepare: (person) => (person.funds = { available: 90_00, total: 90_00 }),
    });
    payNow(/^Pay now, \$80/);
    await wait();
    expect(screen.getByText('$80 in Orva Funds')).toBeTruthy();
    await tap(/^Pay \$/);
    await tap('Done');
    payNow(/^Pay now, \$80/);
    await wait();
    expect(screen.getByText('$10 in Orva Funds')).toBeTruthy();
  });

  test('announces no further payment once the first one is refunded', async () => {
    const app = await openBills(BANK_ACCOUNT);
    // Doubling the estimates makes the balances differ from what the app loaded, which brings up
    // the notice about updated payments.
    for (const bill of Object.values(app.person.bills)) bill.estimatedBalance *= 2;
    await leaveForFourMinutes();
    expect(screen.getByText(CHANGED)).toBeTruthy();
    payNow(/^Pay now, \$80/);
    await wait();
    await tap(/^Pay \$/);
    await tap('Done');
    // Seeing the nudge before the refund gives its absence afterwards a meaning.
    expect(screen.getByTestId('upcoming-payment-nudge')).toBeTruthy();
    await tap('Refund payment');
    await press('cc-oa-refund-first-payment-terms-checkbox');
    await press('cc-oa-refund-first-payment-confirm-button');
    await tap('Got it');
    expect(screen.getByText('Refunded')).toBeTruthy();
    expect(screen.queryByTestId('upcoming-payment-nudge')).toBeNull();
    expect(screen.queryByText(CHANGED)).toBeNull();
  });
});

describe('a failed request does not read as having nothing', () => {
  // Each row fails one request and names the text that would wrongly suggest an empty or
  // unfinished account.
  test.each([
    [TWO_BILLS, 'GET /bill', /Welcome to Orva|aren’t splitting/],
    [BILL_NOT_POSTED, 'GET /payment/*/status', /Pending bills/],
    [READY_CARD, 'GET /payment/*/status', /Make your 1st payment/],
    [READY_CARD, 'GET /wallet/cards', /You must add a card/],
  ])('%s without %s', async (phone, request, wrongText) => {
    const app = await openBills(phone, { answers: { [request]: OFFLINE } });
    // Taken after opening as the baseline. If 2 requests were made by then, at most 4 are allowed
    // after two more seconds, which leaves room for one retry round.
    const asked = app.requestsTo(request).length;
    await wait(2_000);

    expect(screen.getByText(LOAD_ERROR)).toBeTruthy();
    expect(screen.queryByText(wrongText)).toBeNull();
    // Read again once by now, and not in a loop.
    expect(app.requestsTo(request).length).toBeLessThanOrEqual(2 * asked);
  });

  // Differs from the cases above in that data was loaded before the failure, so both bills must
  // stay payable instead of giving way to the error.
  test('a failed refetch keeps the hub', async () => {
    const app = await openBills(TWO_BILLS);
    // Changes the answers in place, so the requests made on return fail while the first load
    // succeeded.
    Object.assign(app.answers, { 'GET /bill': OFFLINE, 'GET /payment/*/status': OFFLINE });
    await leaveForFourMinutes();
    expect(screen.getAllByText('Pay now')).toHaveLength(2);
  });
});

describe('the virtual card', () => {
  test('shows and pays its own bill, not the paid one listed before it', async () => {
    const app = await openBills(UNPAID_CARD_BEHIND_PAID_BILL);
    expect(screen.getByText('Make your 1st payment to unlock card')).toBeTruthy();
    // The amount is $80.00 plus the 1% fee of $0.80. It appears twice, and the asterisk refers to
    // the fee note.
    expect(screen.getAllByText('$80.80*')).toHaveLength(2);
    expect(screen.getByText('* Includes 1% bill payment fee')).toBeTruthy();

    await tap('Pay now');
    expect(app.getPath()).toBe(Screens.CC_OA_REVIEW_PAYMENTS);
    // toEqual also rejects additional parameters that have a value, unlike toMatchObject.
    expect(app.getParams()).toEqual({ billerAccountPublicId: 'ba_vureved', rentAmount: '16000' });
  });

  // Nothing is charged on confirmation, so after the card is used the next payment is still called
  // the 1st.
  test('unlocks with a plan that has no first payment, once that is confirmed', async () => {
    const app = await openBills(NO_FIRST_PAYMENT, { flags: { 'fe-full-orva-oct-bp': true } });
    expect(screen.getByText('Confirm your total bill amount')).toBeTruthy();
    await tap('Pay now');
    await press('review-payments-cta');
    await tap('Done');
    expect(screen.getByText(/Use this to pay your full bill/)).toBeTruthy();
    expect(screen.getByTestId('shot-clock')).toHaveTextContent(/left to use this card$/);
    expect(screen.queryByText('Pay now')).toBeNull();

    // Marks the card as used in the sandbox, which takes the number with its country prefix. The
    // app learns of it on the reload that follows.
    await app.flip('use-card', { phone: `+1${NO_FIRST_PAYMENT}` });
    await leaveForFourMinutes();
    expect(screen.getByText('Upcoming 1st payment')).toBeTruthy();
  });

  test('counts down while the app is away, and gives way to a nudge once it is used', async () => {
    const app = await openBills(READY_CARD);
    // A function, so that the clock is looked up again after each change instead of keeping an
    // element from an earlier render.
    const clock = () => within(screen.getByTestId('shot-clock'));
    expect(clock().getByText(/23 hr 59 min/)).toBeTruthy();
    expect(clock().getByText(/\$80\.80 will be refunded/)).toBeTruthy();

    await leaveForFourMinutes();
    // Four minutes away take 23 hr 59 min down to 23 hr 55 min, so time spent in the background
    // counts.
    expect(clock().getByText(/23 hr 55 min/)).toBeTruthy();

    // Returns the real payments in reverse, so the nudge has to find the 2nd payment without
    // relying on their order.
    app.answers['GET /payment/*/status'] = async (_, real) => (await real<object[]>()).reverse();
    await app.flip('use-card', { phone: `+1${READY_CARD}` });
    await leaveForFourMinutes();
    expect(screen.getByText('Upcoming 2nd payment')).toBeTruthy();
    expect(screen.queryByTestId('virtual-card-details')).toBeNull();
  });

  // Renders the card page on a route of its own, without a sandbox person, because the error event
  // is all it needs.
  test('a load failure is reported without the page’s URL', async () => {
    const url = 'https://cards.example/embed?token=secret';
    const onFailed = jest.fn();
    await renderApp({
      url: '/card',
      routes: { card: () => <CardPage url={url} onFailed={onFailed} /> },
    });
    const nativeEvent = { url, code: -2, description: `Could not load ${url}` };
    fireEvent(screen.getByTestId('virtual-card-page'), 'error', { nativeEvent });

    // Comparing the whole call list proves one call, with the `url` field left out and the address
    // inside the description replaced.
    expect(onFailed.mock.calls).toEqual([[{ code: -2, description: 'Could not load [url]' }]]);
  });
});

test('the bank account’s numbers can be hidden, and "Pay now" opens its first payment', async () => {
  const app = await openBills(BANK_ACCOUNT);
  await press('toggle-visibility');
  // Hiding the number must take its copy button away as well.
  expect(screen.queryByText('000123456789')).toBeNull();
  expect(screen.queryByTestId('copy-account')).toBeNull();

  await tap('Pay now');
  expect(app.getPath()).toBe(Screens.MAKE_PAYMENT);
  // Route parameters are strings in cents: $160.00 for the bill and $80.00, half of it, for the
  // first payment.
  expect(app.getParams()).toMatchObject({ rentAmount: '16000', downpaymentDisplayAmount: '8000' });
});
