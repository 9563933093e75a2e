/*
 * Drives the rent issue pages through the rendered app: a test picks a sandbox person by phone
 * number, opens a route, presses through it and checks the screen, the path, the stored records or
 * the requests sent. The prepare option adjusts the person's data, while answers and setLine make
 * replies slow, lost or failed. Many tests rely on open, which puts a plain page beneath the route
 * under test. The last two blocks call getDirectionError and readParamsObject directly, without
 * the app.
 */
import { fireEvent, screen, within } from '@testing-library/react-native';

import { OrvaError } from '@qvo/providers/api/errors';
import {
  enter,
  leaveForFourMinutes,
  navigate,
  press,
  pressHardwareBack,
  renderApp,
  tap,
  wait,
} from '@qvo/testing/renderApp';
import { slowly } from '@qvo/testing/server';

import { addCard } from '../../../../sandbox/people/builders';
import { getDirectionError } from './rentForm/useOverwritePaymentStatusInput';
import { readParamsObject } from './shared/rentPreviewParams';

/** A signed-in page that renders much faster than home. */
const PLAIN_PAGE = '/service-issues';
const RENT_TOO_HIGH = '3125550103';

/**
 * Starts on PLAIN_PAGE and then navigates, so that going back or finishing has a known page to
 * land on. The options are spread last, which lets a test replace the start url, as the one that
 * begins on '/activity' does.
 */
async function open(
  phone: string,
  route: Parameters<typeof navigate>[0],
  options: Parameters<typeof renderApp>[0] = {},
) {
  const app = await renderApp({
    phone,
    profile: 'template payments',
    url: PLAIN_PAGE,
    ...options,
  });
  await navigate(route);
  return app;
}

/**
 * Runs the real handler first, so the change is stored although the caller sees a network error. A
 * test using it checks that the app finds out the outcome without the response, and does not take
 * the error for a failure.
 */
const loseResponse = async (_: unknown, real: () => Promise<unknown>) => {
  await real();
  return new Error('Network request failed');
};

it('guides a corrected rent to one overwrite and a new estimate', async () => {
  const app = await open(RENT_TOO_HIGH, '/service-issues/guided/update-rent');
  await enter('amount-input', '2300');
  await press('submit-button');
  // The confirmation must still stand, with its payment, after the app was away for a while.
  await leaveForFourMinutes();
  expect(screen.getByTestId('guided-confirm-rent-cta')).toHaveTextContent(
    'Confirm and pay $1,313.00',
  );

  // The first press is not awaited, so the second comes while the overwrite may still be under
  // way. The single request below shows that it was ignored, and the path shows that the hardware
  // back button does not leave the success page.
  fireEvent.press(screen.getByTestId('guided-confirm-rent-cta'));
  await press('guided-confirm-rent-cta');
  await pressHardwareBack();
  expect(app.getPath()).toBe('/service-issues/guided/rent-updated-success');
  expect(app.sent('/bill/*/overwrite')).toEqual([{ revisedAmount: 2300_00 }]);

  // With the toggle pressed, the closing button also saves the confirmed rent as the estimate for
  // the offer, in the same 230000 cents.
  await press('rent-updated-toggle-toggle');
  await press('rent-updated-success-cta');
  expect(app.sent('/offer/*')).toEqual([{ estimatedBillAmountCent: 2300_00 }]);
  expect(app.getPath()).toBe('/');
});

it('leads home, which offers the payment, if the card of a confirmed rent fails', async () => {
  const app = await open(RENT_TOO_HIGH, '/service-issues/guided/confirm-rent', {
    prepare: ({ cards }) => Object.assign(cards[0]!, { cardMask: '0002' }),
  });
  await press('guided-confirm-rent-cta');
  // Gives the failed charge time to come to light. Home must then offer the same payment again,
  // shown there without cents.
  await wait(2_000);
  expect(app.getPath()).toBe('/');
  expect(screen.getByText('Payment failed')).toBeOnTheScreen();
  expect(screen.getByText('$1,313')).toBeOnTheScreen();
});

it('no longer offers the stored funds that a confirmed rent has spent', async () => {
  await open(RENT_TOO_HIGH, '/settings/payment-methods', {
    prepare: (person) => (person.funds = { available: 120_00, total: 120_00 }),
  });
  // Seen once before the payment, so the check at the end cannot pass merely because the amount
  // was never shown. It also means the page has to drop what it loaded on this first visit.
  expect(screen.getByText('$120')).toBeOnTheScreen();
  await navigate('/service-issues/balance');
  await press('confirm-rent-confirm-button');
  await navigate('/settings/payment-methods');
  expect(screen.queryByText('$120')).toBeNull();
});

it('confirms a typed rent at the price of the card that was changed meanwhile', async () => {
  await open(RENT_TOO_HIGH, '/service-issues/guided/update-rent', {
    prepare: (person) => void addCard(person, '4242', 10),
  });
  await enter('amount-input', '2100');
  await press('submit-button');
  await tap('Keep $2,100.00 as rent');
  // A function, so that the button is looked up anew after the detour through the settings.
  const button = () => screen.getByTestId('guided-confirm-rent-cta');
  expect(button()).toHaveTextContent('Confirm and pay $1,111.00');

  await navigate('/payments/payment-settings');
  await press('default-card-selector');
  await press('card-choice-4242');
  await tap('Save');
  await pressHardwareBack();
  // The rent is still 2100, but the price follows the card: $1,111.00 is $1,100 plus 1%, and
  // $1,127.50 is $1,100 plus 2.5%. The confirmation page was open beneath the settings all along,
  // so it must react to the new default card.
  expect(button()).toHaveTextContent('Confirm and pay $1,127.50');
});

// Only the first row, with autopay on and a direct integration, combines the overwrite with a
// payment. The other two change just the rent, so neither their button nor their error may mention
// a payment.
it.each([
  [
    'ENABLED',
    'DIRECT_INTEGRATION',
    'Confirm and pay $1,313.00',
    /couldn’t confirm your payment of \$1,313\.00/,
  ],
  ['DISABLED', 'DIRECT_INTEGRATION', 'Confirm $2,300.00 rent', 'Oops, we hit a snag.'],
  ['ENABLED', 'ORVA_VOZEZARE', 'Confirm $2,300.00 rent', 'Oops, we hit a snag.'],
] as const)(
  'names a payment only if the rent correction makes one, with autopay %s and biller %s',
  async (autopay, billerType, button, message) => {
    const app = await open(RENT_TOO_HIGH, '/service-issues/guided/confirm-rent', {
      prepare: ({ billerAccounts, bills }) => {
        Object.values(billerAccounts).forEach((account) => (account.autopay = autopay));
        Object.values(bills).forEach((bill) => (bill.billerType = billerType));
      },
    });
    // Set after the page has loaded. From here on the overwrite still reaches the server, but
    // every request ends in a network error, so a later read cannot tell the page how it went
    // either.
    app.setLine(async (name, send) => {
      if (name.endsWith('/overwrite')) await send();
      throw new TypeError('Network request failed');
    });
    await tap(button);
    expect(screen.getByText(message)).toBeOnTheScreen();
  },
);

it('confirms the rent of a portal without a charge, and home offers the first payment', async () => {
  const app = await open('3125550106', '/', {
    prepare: ({ bills }) =>
      Object.assign(Object.values(bills).at(-1)!, {
        orvaVozezarePayType: 'VIRTUAL_CARD',
        serviceIssueCode: 'BALANCE_TOO_HIGH',
      }),
  });
  // Counts transactions of all payments in whatever status, so even a declined attempt to charge
  // would show.
  const countCharges = () => app.person.payments.flatMap(({ transactions }) => transactions).length;
  const before = countCharges();
  await tap('Confirm rent amount');
  await tap('Confirm $2,450.00 rent');
  await tap('Done');
  expect(countCharges()).toBe(before);
  expect(screen.getByText('Make 1st payment now')).toBeOnTheScreen();
});

it.each<[string, string, string, string[], string, string]>([
  [
    'a refund',
    '3125550108',
    '/payments/refund-first-payment',
    ['refund-first-payment-terms-checkbox', 'refund-first-payment-confirm-button'],
    'POST /payment/cancel',
    '$1,010.00 payment refunded',
  ],
  [
    'a payment of the posted rent',
    RENT_TOO_HIGH,
    '/service-issues/guided/confirm-rent',
    ['guided-confirm-rent-cta'],
    'POST /bill/*/overwrite',
    'All set!',
  ],
])(
  'tells how %s ended also to whoever has left the page by then',
  async (_, phone, pathname, buttons, request, outcome) => {
    // The reply takes 90 seconds. The page is left after 61, and the 30 that follow bring the wait
    // to 91, just past the reply, so the outcome has to appear over Activity.
    const app = await open(phone, '/activity', { answers: { [request]: slowly(90_000) } });
    const paid = app.person.payments.find(({ transactions }) => transactions.length > 0);
    // Someone who has not paid yet has no such payment; the empty object then gives undefined ids
    // instead of throwing.
    const { billTransactionId, intentId } = paid ?? {};
    await navigate({ pathname, params: { amount: '101000', billTransactionId, intentId } });
    for (const button of buttons) await press(button);
    await wait(61_000);
    await pressHardwareBack();
    expect(app.getPath()).toBe('/activity');
    await wait(30_000);
    expect(screen.getByText(outcome)).toBeOnTheScreen();
  },
);

it('confirms the posted rent despite malformed params and a lost response', async () => {
  // 'abc' is no amount, so the page has to fall back to the posted $2,300.00 and send exactly
  // that. The lost response must neither cause a second overwrite nor hide the success.
  const app = await open(
    RENT_TOO_HIGH,
    { pathname: '/service-issues/balance', params: { rentAmount: 'abc' } },
    { answers: { 'POST /bill/*/overwrite': loseResponse } },
  );
  await tap('Confirm $2,300.00 rent');
  expect(app.sent('/bill/*/overwrite')).toEqual([{ revisedAmount: 2300_00 }]);
  expect(screen.getByText('Your March rent has been updated to $2,300.')).toBeOnTheScreen();
});

// The first payment is 146450 cents. With 40000 paid, 106450 are left and get charged; with all of
// it paid, nothing is left, so confirming sends no charge and the path stays the same.
it.each([
  ['PARTIAL_PAID', 400_00, '$1,064.50', [{ amount: 1064_50 }], '/payments/payment-user-feedback'],
  ['COMPLETE', 1464_50, '$0.00', [], '/service-issues/balance'],
] as const)(
  'asks only for what a %s early payment still owes',
  async (status, totalAmountPaidCents, shown, charges, path) => {
    const app = await open('3125550106', '/service-issues/balance', {
      prepare: ({ payments }) => {
        const first = payments.findLast(({ category }) => category === 'DOWN_PAYMENT')!;
        Object.assign(first, { status, totalAmountPaidCents });
      },
    });
    // The number of expected charges doubles as the number of payment steps on the page: one while
    // money is owed, none at $0.00.
    expect(screen.queryAllByText(`1st payment of ${shown}`)).toHaveLength(charges.length);
    await tap(`Confirm and pay ${shown}`);
    // toMatchObject compares the length of arrays too, so the empty list means that no charge was
    // sent.
    expect(app.sent('/payment/charge')).toMatchObject(charges);
    expect(app.getPath()).toBe(path);
  },
);

it('names and collects enforced membership fees with an early payment', async () => {
  const app = await open('3125550111', '/service-issues/balance', {
    prepare: ({ bills }) => {
      Object.values(bills).at(-1)!.serviceIssueCode = 'EARLY_PAY_OUT_OF_RANGE';
    },
  });
  expect(screen.getByTestId('confirm-rent-payment-tracker-step-0')).toHaveTextContent(
    /1st payment of \$1,054\.97.*Dec 2025 membership fee\$14\.99/,
  );
  await tap('Confirm and pay $1,054.97');
  // Only the later repayment may remain open, so the fees must have been settled together with the
  // first payment.
  const unpaid = app.person.payments.filter(({ status }) => status !== 'COMPLETE');
  expect(unpaid.map(({ category }) => category)).toEqual(['REPAYMENT']);
});

it('cancels the month only after the terms are accepted, and refreshes home', async () => {
  const app = await open('3125550106', '/service-issues/balance/dont-use-orva');
  // Pressed with the box still unticked, which must send nothing. The count of one further down
  // then belongs to the second press alone.
  await press('dont-use-orva-confirm-button');
  expect(app.sent('/bill/*/cancel')).toHaveLength(0);

  await press('dont-use-orva-terms-checkbox');
  await press('dont-use-orva-confirm-button');
  expect(app.sent('/bill/*/cancel')).toHaveLength(1);
  expect(app.getPath()).toBe('/');
  // The prompt can vanish only if home takes note of the canceled bill, as nothing here reloads it
  // by hand.
  expect(screen.queryByText('Immediate action required to pay rent')).toBeNull();
});

it('leaves whoever goes elsewhere in the meantime where they are once the month is canceled', async () => {
  // The reply comes after 3 seconds, when the back button has already been pressed, and the wait
  // of 5 outlasts it. The late success must not pull the person home from the page they went to.
  const app = await open('3125550106', '/service-issues/balance/dont-use-orva', {
    answers: { 'POST /bill/*/cancel': slowly(3_000) },
  });
  await press('dont-use-orva-terms-checkbox');
  await press('dont-use-orva-confirm-button');
  await pressHardwareBack();
  await wait(5_000);
  expect(app.getPath()).toBe(PLAIN_PAGE);
});

it('extends the deadline and names the new date, even if the response is lost', async () => {
  await open('3125550100', '/balance/need-more-time-extend-bp', {
    answers: { 'POST /bill/*/extend-bill-pay-end-date': loseResponse },
  });
  // The extension is stored but its response never arrives, so the date in the message cannot
  // depend on that response.
  await press('need-more-time-primary-cta');
  expect(screen.getByText('Your $1,010 payment is now due by Apr 5th.')).toBeOnTheScreen();
});

it('lets a failed estimate be saved again after an edit', async () => {
  // The redirect param is not a route of the app, so it has to be ignored: the last step ends on
  // PLAIN_PAGE, the page beneath.
  const app = await open(
    '2125550100',
    {
      pathname: '/balance/update-offer-rent-amount',
      params: { redirectOnSuccessRoute: 'https://evil.example' },
    },
    {
      answers: { 'POST /offer/*': new OrvaError({ code: 'G20000', message: 'Too high for now' }) },
    },
  );
  await enter('amount-input', '4000');
  await press('submit-button');
  expect(screen.getByText('Too high for now')).toBeOnTheScreen();

  // Lets the next save reach the regular handler. The stored failure belongs to 4000, so entering
  // 2100.50 clears it, and the button works again.
  delete app.answers['POST /offer/*'];
  await enter('amount-input', '2100.50');
  await press('submit-button');
  expect(screen.getByText('Your estimated rent has been updated to $2,100.50')).toBeOnTheScreen();
  await tap('Continue');
  expect(app.getPath()).toBe(PLAIN_PAGE);
});

it('confirms a refund whose response was lost, and names the card that had paid', async () => {
  // The wallet is empty, so there is no default card to fall back on, and the card named in the
  // modal must come from the payment itself.
  const app = await renderApp({
    phone: '3125550108',
    url: PLAIN_PAGE,
    answers: { 'POST /payment/cancel': loseResponse, 'GET /wallet/cards': { cards: [] } },
  });
  const { billTransactionId, intentId } = app.person.payments.find(
    ({ transactions }) => transactions.length > 0,
  )!;
  await navigate({
    pathname: '/payments/refund-first-payment',
    params: { amount: '101000', billTransactionId, intentId },
  });
  await press('refund-first-payment-terms-checkbox');
  await press('refund-first-payment-confirm-button');
  expect(screen.getByText('$1,010.00 payment refunded')).toBeOnTheScreen();
  expect(screen.getByTestId('refund-payment-modal')).toHaveTextContent(/debit card ending in 5556/);

  await tap('Got it');
  // One request in all: the lost response must not lead to a second refund.
  expect(app.sent('/payment/cancel')).toHaveLength(1);
  expect(app.getPath()).toBe(PLAIN_PAGE);
});

it('confirms it also for a month that was paid ahead, opened in Activity', async () => {
  await renderApp({ phone: '2125550110', answers: { 'POST /payment/cancel': loseResponse } });
  // Moves the clock first and leaves the app afterwards, so that on return it works with March 7,
  // when April can be paid ahead. The refund is then reached from Activity and not by a direct
  // route.
  jest.setSystemTime(new Date('2026-03-07T15:00:00Z'));
  await leaveForFourMinutes();
  await tap('Get ready for April');
  await tap('Make payment');
  await tap('Pay $1,010.00');
  await tap('Done');
  await tap('View card details');
  await tap('Activity');
  await tap('Paid Mar 7');
  await tap('Refund payment');
  await press('refund-first-payment-terms-checkbox');
  await press('refund-first-payment-confirm-button');
  expect(screen.getByText('$1,010.00 payment refunded')).toBeOnTheScreen();
});

it.each([
  ['2135550102', null],
  ['2135550107', 'debit card'],
  ['2135550108', 'bank account'],
])('the refund page of %s names only what pays that rent: %s', async (phone, means) => {
  // The amount is in cents, so 75750 has to appear as $757.50.
  await open(phone, '/payments/refund-first-payment?amount=75750');
  const page = screen.getByTestId('refund-first-payment');
  expect(page).toHaveTextContent(/1st payment of \$757\.50/);
  for (const name of ['debit card', 'bank account']) {
    const mention = within(page).queryAllByText(new RegExp(`Orva ${name}`));
    // The means that pays this rent is named exactly twice and the other not at all; for the
    // person with null, neither may appear.
    expect(mention).toHaveLength(name === means ? 2 : 0);
  }
});

it.each([
  ['2125550109', '/service-issues/balance', 'GET /bill/*'],
  ['3125550116', '/service-issues/p2p', 'GET /payment/*/status'],
])('%s confirms no rent on %s that is not there', async (phone, url, read) => {
  // Only the one read fails. The page must then offer a retry, since a rent of $0 or a confirm
  // button would ask for consent to an amount nobody knows.
  await renderApp({ phone, url, answers: { [read]: new Error('offline') } });
  await wait();
  expect(screen.queryByText(/\$0|Confirm/)).toBeNull();
  expect(screen.getByTestId('not-loaded-retry')).toBeOnTheScreen();
});

it('confirms one change of the landlord at a time', async () => {
  const app = await open('3125550116', '/service-issues/p2p');
  await wait();
  expect(screen.getByTestId('monthly-rent')).toHaveTextContent(/\$2,150\.50/);
  await press('confirm-submit');

  const [account] = Object.values(app.person.billerAccounts);
  // toEqual allows no further key, so a second kind of change stored by the same press would fail
  // here.
  expect(account?.unconfirmedChanges).toEqual({ addressChange: expect.anything() });
  // While the address change is unconfirmed, the page for the rent amount must not open and leads
  // home.
  await navigate('/service-issues/p2p/confirm-rent-amount');
  expect(app.getPath()).toBe('/');
});

// The permissions are independent: allowing a higher amount still refuses 140000 as too low. An
// equal amount passes without permission, and so does a higher one for a portal.
it.each([
  [1600_00, false, {}, 'rentAmountTooHighErrorText'],
  [1400_00, false, { canOverwriteToHigherAmount: true }, 'rentAmountTooLowErrorText'],
  [1600_00, false, { canOverwriteToHigherAmount: true }, undefined],
  [1500_00, false, {}, undefined],
  [1600_00, true, {}, undefined],
])(
  'checks %i cents against a posted $1,500 (portal: %s, allowed: %j)',
  (amount, isOrvaVozezare, configuration, error) => {
    expect(
      getDirectionError(amount, { balanceAmount: 1500_00, isOrvaVozezare }, configuration),
    ).toBe(error);
  },
);

it('reads only well-formed JSON params', () => {
  // The number 2 is dropped because only text is kept, and portalUrl is left out although it is
  // text.
  expect(readParamsObject('{"a":"1","b":2,"portalUrl":"https://evil.example"}')).toEqual({
    a: '1',
  });
  // An array is valid JSON but no set of params, so it gives an empty object and not an entry
  // under index 0.
  expect(readParamsObject('["a"]')).toEqual({});
});
