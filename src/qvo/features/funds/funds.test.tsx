/*
 * Runs the funds screens inside the whole app and checks three things: what the user sees, what
 * was sent, and what the person's wallet holds afterwards. Most tests open a form with `openForm`,
 * press its button and then ask the returned `app` for its requests, events, path or person.
 * Failures are staged through `answers`, which replace the reply of one endpoint, or through
 * `flip` and `setLine`. Typed amounts are in dollars, while requests and balances are in cents.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { ChallengePageProps } from '@qvo/features/payments/challenge/contract';
import { Screens } from '@qvo/navigation/types';
import { OrvaError } from '@qvo/providers/api/errors';
import { losesConnectionForAWhile } from '@qvo/testing/faults/faults';
import {
  enter,
  navigate,
  press,
  pressHardwareBack,
  renderApp,
  tap,
  wait,
} from '@qvo/testing/renderApp';
import { slowly } from '@qvo/testing/server';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

/**
 * The mocked page keeps its latest props here, so a test can use the challenge's url and call
 * `onMessage` itself. The name has to start with `mock`, because Jest lifts the factory above the
 * imports and refuses other outer variables in it.
 */
const mockBank: { page?: ChallengePageProps } = {};
jest.mock('@qvo/features/payments/challenge/ChallengePage', () => ({
  ChallengePage: (props: ChallengePageProps) => {
    mockBank.page = props;
    return null;
  },
}));

// Each of them starts with $120, except for the one without agreements.
const SAVER = '5125550100';
const CREDIT_THEN_DEBIT = '5125550101';
const CREDIT_ONLY = '5125550102';
const CHALLENGED = '5125550103';
const WITHOUT_AGREEMENTS = '5125550104';
const PAYS_BY_HAND = '5125550105';
const BILLS_ONLY = '5125550110';

const ADD = '/wallet/funds/add';
const WITHDRAW = '/wallet/funds/withdraw';
const CHALLENGE_FLAG = 'three-d-secure-hook-consolidation';

type Options = Parameters<typeof renderApp>[0];

/**
 * Leaves the form filled in but not sent, so a test can still change the server before it presses.
 * The options are spread last, so a `phone` among them replaces SAVER.
 */
async function openForm(path: string, dollars: string, options: Options = {}) {
  const app = await renderApp({ phone: SAVER, url: path, ...options });
  await enter('funds-amount-input', dollars);
  return app;
}

// The balances are $120 with $25 added or taken off, in cents: 12_000 + 2_500 = 14_500 and 12_000
// - 2_500 = 9_500.
describe.each([
  { path: Screens.ADD_FUNDS, endpoint: ADD, success: 'Funds added', balance: 14_500, sign: '+' },
  {
    path: Screens.WITHDRAW_FUNDS,
    endpoint: WITHDRAW,
    success: 'Funds withdrawn',
    balance: 9_500,
    sign: '-',
  },
])('$path moves the money once', ({ path, endpoint, success, balance, sign }) => {
  test('under two quick presses', async () => {
    const app = await openForm(path, '25');
    // Looked up once and pressed twice with no wait between, so the second press comes while the
    // first is still being handled.
    const button = screen.getByText('Continue');
    fireEvent.press(button);
    fireEvent.press(button);
    await wait();

    expect(screen.getByText(success)).toBeTruthy();
    expect(app.sent(endpoint)).toHaveLength(1);
    expect(app.person.funds.available).toBe(balance);

    // A string must match the whole text, so `$25` finds the entry in the list and `$25.00` proves
    // that its details have opened.
    await navigate(Screens.ACTIVITY);
    fireEvent.press(screen.getByText(`${sign} $25`));
    await wait();
    expect(screen.getByText(`${sign} $25.00`)).toBeTruthy();
  });

  test('and shows the result although Back was pressed during the request', async () => {
    await renderApp({ phone: SAVER, answers: { [`POST ${endpoint}`]: slowly(3_000) } });
    await navigate(path);
    await enter('funds-amount-input', '25');
    await tap('Continue');
    await pressHardwareBack();
    // The answer takes three seconds, so Back was pressed while the request was still out. The
    // form has to stay, as the result is shown on top of it.
    expect(screen.getByTestId('funds-amount-input')).toBeTruthy();

    await wait(3_000);
    expect(screen.getByText(success)).toBeTruthy();
  });

  test('and shows the result of a slow request to whoever has opened the form anew', async () => {
    await openForm(path, '25', { answers: { [`POST ${endpoint}`]: slowly(90_000) } });
    await tap('Continue');
    // The two long waits make 91 seconds, just more than the 90 that the answer takes. The result
    // therefore arrives after the first form was left and a second one opened.
    await wait(61_000);
    await pressHardwareBack();
    await navigate(path);
    await wait(30_000);
    expect(screen.getByText(success)).toBeTruthy();
  });

  test('when the response is lost, and says that it went through', async () => {
    const app = await openForm(path, '25');
    // The server still carries out the request and only its answer is lost, which is why the
    // balance below has changed. The success has to come from reading the wallet back.
    await app.flip('failures', { path: endpoint, dropAnswer: true });
    await tap('Continue');

    expect(screen.getByText(success)).toBeTruthy();
    expect(app.person.funds.available).toBe(balance);
  });

  test('when the balance cannot be read back either, and the user tries again', async () => {
    const app = await openForm(path, '25');
    await app.flip('failures', { path: endpoint, dropAnswer: true, times: 1 });
    // `sendRequest` reads the balance before it calls the endpoint and `readBack` reads it again
    // afterwards, so this answer makes both of those reads fail.
    app.answers['GET /wallet/funds'] = new Error('offline');
    await tap('Continue');
    expect(screen.getByText('Something went wrong')).toBeTruthy();

    delete app.answers['GET /wallet/funds'];
    await tap('Close');
    await tap('Continue');

    expect(screen.getByText(success)).toBeTruthy();
    // Counted over both presses: trying again must not move the money a second time.
    expect(app.sent(endpoint)).toHaveLength(1);
  });
});

test('a lost deposit is told at the next press, though a payment has used it up since', async () => {
  const app = await openForm(Screens.ADD_FUNDS, '25');
  // Aimed at the first deposit request alone, so the payment made further down is not the one that
  // is cut off.
  app.setLine(losesConnectionForAWhile({ name: `POST ${ADD}`, nth: 1 }).line!);
  await tap('Continue');
  expect(screen.getByText(/couldn’t confirm your transfer of \$25\.00/)).toBeTruthy();

  await wait(10_000);
  const { id: paymentId } = app.person.payments.find(({ status }) => status !== 'COMPLETE')!;
  await navigate({ pathname: Screens.MAKE_PAYMENT, params: { paymentId } });
  await press('continue-cta');
  // The payment took the $120 and the lost $25 together. `readBack` can no longer find the old
  // total plus 2_500, so the lower number of deposits left is what still shows that the deposit
  // was made.
  expect(app.person.funds.total).toBe(0);

  await navigate(Screens.ADD_FUNDS);
  await enter('funds-amount-input', '25');
  await tap('Continue');
  expect(screen.getByText(/earlier transfer of \$25\.00 went through/)).toBeTruthy();
  // The last press reports the earlier transfer instead of sending a new one, so the count stays
  // at one.
  expect(app.sent(ADD)).toHaveLength(1);
});

describe('adding funds', () => {
  test('keeps the amount between 50 cents and the room left below a fifth over the rent', async () => {
    const app = await openForm(Screens.ADD_FUNDS, '');
    // With $120 in the wallet and a cap of $2,400, there is room for $2,280. The last row is one
    // cent above that.
    for (const [dollars, error] of [
      ['', 'You must add more than $0.50'],
      ['0.49', 'You must add more than $0.50'],
      ['2280.01', 'You can’t have more than $2,400 in Orva Funds'],
    ] as const) {
      await enter('funds-amount-input', dollars);
      await tap('Continue');
      expect(screen.getByText(error)).toBeTruthy();
    }
    await enter('funds-amount-input', '2280');
    await tap('Continue');
    // Exactly the room left is accepted. The list must have one entry, which also proves that the
    // three refused amounts sent nothing.
    expect(app.sent(ADD)).toMatchObject([{ amount: 228_000 }]);
  });

  test('charges the debit card that it shows, and nothing without one', async () => {
    const experiments = { 'fe-multi-instruments': 'treatment' };
    const app = await openForm(Screens.ADD_FUNDS, '10', { phone: CREDIT_THEN_DEBIT, experiments });
    await tap('Continue');
    // The id that is sent and the digits that are shown are checked together, so the user is told
    // about the card that was really charged.
    expect(app.sent(ADD)).toMatchObject([{ paymentMethodId: 1002 }]);
    expect(screen.getByText(/debit card ending in 5556/)).toBeTruthy();

    screen.unmount();
    const withoutDebit = await openForm(Screens.ADD_FUNDS, '10', {
      phone: CREDIT_ONLY,
      experiments,
    });
    await tap('Continue');
    expect(withoutDebit.sent(ADD)).toEqual([]);
  });

  test('explains a refusal and returns to the form with its amount', async () => {
    const refusal = new OrvaError({ code: 'P50022', message: '' });
    const app = await openForm(Screens.ADD_FUNDS, '25', { answers: { [`POST ${ADD}`]: refusal } });
    await tap('Continue');

    expect(screen.getByText(/of \$25\.00 due to insufficient funds/)).toBeTruthy();
    // The event carries the code in the shape that `toErrorProperties` builds. Without a code it
    // would have no properties.
    expect(app.events('add_funds_error')).toMatchObject([{ error_code: 'P50022' }]);
    await tap('Close');
    expect(screen.getByTestId('funds-amount-input').props.value).toBe('25');
  });

  test('leaves an empty, usable form behind when "Done" replaces the result', async () => {
    const app = await openForm(Screens.ADD_FUNDS, '25');
    await tap('Continue');
    // Back on a deposit's result leads to the payment methods, where the new balance is $120 + $25
    // = $145.
    await pressHardwareBack();
    expect(app.getPath()).toBe(Screens.PAYMENT_METHODS);
    expect(screen.getByText('$145')).toBeTruthy();

    await pressHardwareBack();
    // Going back once more reaches the form that was below the result. Its amount must be gone and
    // its button must show its label again, ready for another deposit.
    expect(screen.getByTestId('funds-amount-input').props.value).toBe('');
    expect(screen.getByText('Continue')).toBeTruthy();
  });

  describe.each([true, false])('with the shared challenge hook on: %s', (isOn) => {
    // The same tests run with the flag on and off, so both ways of handling a challenge must give
    // the same outcome.
    const options = { phone: CHALLENGED, flags: { [CHALLENGE_FLAG]: isOn } };

    test('credits the deposit once the bank has approved it', async () => {
      const app = await openForm(Screens.ADD_FUNDS, '30', options);
      await tap('Continue');
      await press('add-funds-continue');
      await wait(2_000);
      // The bank has not approved anything yet, so the wallet must still hold the $120 it started
      // with.
      expect(app.person.funds.total).toBe(12_000);

      // Plays the bank's part in two steps: the approval is recorded first, and only then does the
      // page hear of it. The other way round, the app could ask for the outcome before there is
      // one.
      await app.sandbox.app.request(`${mockBank.page?.url}/approved/complete`);
      act(() => mockBank.page?.onMessage());
      await wait(2_000);

      expect(screen.getByText(/You added \$30\.00/)).toBeTruthy();
      // One deposit and one completion: the approval must finish the first request, not repeat it.
      expect([app.sent(ADD).length, app.sent('/payment/auth/complete').length]).toEqual([1, 1]);
      expect(app.person.funds.total).toBe(15_000);
    });

    test('reports a challenge that comes without its id', async () => {
      await openForm(Screens.ADD_FUNDS, '30', {
        ...options,
        prepare: (person) => (person.challengeLacks = 'stripe3dsAuthId'),
      });
      await tap('Continue');
      expect(screen.getByText('Something went wrong')).toBeTruthy();
    });
  });
});

describe('withdrawing funds', () => {
  test('sends nothing above the balance, or to a card that cannot receive payouts', async () => {
    // One cent more than the $120 in the wallet, so the form itself refuses the amount.
    const app = await openForm(Screens.WITHDRAW_FUNDS, '120.01', { phone: CREDIT_THEN_DEBIT });
    await tap('Continue');
    expect(screen.getByText('You can’t withdraw more than $120')).toBeTruthy();

    // The whole balance is a valid amount, so this time it is the payout check of the card that
    // stops the withdrawal before its request.
    await enter('funds-amount-input', '120');
    await tap('Continue');
    expect(screen.getByText('Something went wrong')).toBeTruthy();
    expect(app.sent(WITHDRAW)).toEqual([]);
  });

  test('waits for a debit card', async () => {
    await openForm(Screens.WITHDRAW_FUNDS, '50', {
      phone: CREDIT_ONLY,
      // Matches the $50 typed, so too small a balance cannot be the reason for the disabled
      // button.
      prepare: (person) => (person.funds = { available: 50_00, total: 50_00 }),
    });
    expect(screen.getByTestId('withdraw-funds-continue')).toBeDisabled();
  });

  test('reads first whether the card can receive payouts, and sends nothing if that fails', async () => {
    // The asterisk stands in for the card's id in the path.
    const read = 'GET /wallet/cards/*/stripe-connect';
    const app = await openForm(Screens.WITHDRAW_FUNDS, '120', {
      phone: SAVER,
      answers: { [read]: new Error('Offline') },
    });
    await tap('Continue');
    expect(screen.getByText('Oops, we hit a snag.')).toBeTruthy();
    expect(app.sent(WITHDRAW)).toEqual([]);
    await press('error-modal-close-button');

    // A failed read must not count as a verdict on the card: once the endpoint answers again, the
    // next press checks anew and goes through.
    delete app.answers[read];
    await tap('Continue');
    expect(screen.getByText('Funds withdrawn')).toBeTruthy();
  });

  test('the success can only be left by its button, which leaves the form too', async () => {
    const app = await openForm(Screens.WITHDRAW_FUNDS, '120');
    await tap('Continue');
    // Unlike a deposit's result, which Back leaves, this one has to stay until its button is
    // pressed.
    await pressHardwareBack();
    expect(screen.getByText('Funds withdrawn')).toBeTruthy();

    await tap('Done');
    expect(app.getPath()).toBe(Screens.HOME);
  });
});

describe('the education screen', () => {
  test('collects the agreements before the first deposit and remembers where it came from', async () => {
    // The delay keeps the preview loading long enough to see the button busy.
    const answers = { 'GET /account/agreements/preview': slowly(3_000) };
    const app = await renderApp({ phone: WITHOUT_AGREEMENTS, answers });
    await navigate(Screens.SETTINGS_PAYMENT_METHODS);
    await press('add-funds-button');
    expect(screen.getByTestId('funds-education-cta')).toBeBusy();
    await wait(3_000);
    await tap('Continue');
    expect(screen.getByText('Please accept the agreements to continue')).toBeTruthy();

    await press('wallet-agreements-checkbox');
    await tap('Continue');
    // The press without the tick sent nothing, so the one request here comes from the second
    // press.
    expect(app.sent('/account/agreements')).toEqual([
      { agreements: ['STRIPE_CONNECT_AGREEMENT', 'DDA_AGREEMENT'], categoryType: 'SPLIT_RENT' },
    ]);
    // The flag travels as the string 'true', which is what `getPaymentMethodsRoute` compares with.
    // A boolean would lead back to the wrong payment methods screen.
    expect([app.getPath(), app.getParams()]).toMatchObject([
      Screens.ADD_FUNDS,
      { fromSettings: 'true' },
    ]);
  });

  // The next screen is a route parameter, so a link can fill it with anything. Neither an outside
  // address nor an app screen with a title of the link's choosing may be followed; both end at the
  // payment methods.
  test.each(['https://evil.example', `${Screens.ADD_FUNDS_USER_FEEDBACK}?title=evil`])(
    'a link cannot steer it to %s',
    async (continueToScreen) => {
      const app = await renderApp({ phone: SAVER });
      await navigate({ pathname: Screens.ORVA_FUNDS_EDUCATION, params: { continueToScreen } });
      await tap('Continue');
      expect(app.getPath()).toBe(Screens.PAYMENT_METHODS);
      expect(screen.queryByText('evil')).toBeNull();
    },
  );
});

// The stored value is the start of the bill-pay period in which the takeover was last shown. An
// earlier period does not hold it back, while the running one does, and the app then opens at
// home.
test.each([
  ['', Screens.ORVA_FUNDS_TAKEOVER],
  ['2026-02-01T06:00:00-05:00', Screens.ORVA_FUNDS_TAKEOVER],
  ['2026-03-01T06:00:00-05:00', Screens.HOME],
])('with the takeover last shown in "%s", the app opens at %s', async (period, path) => {
  const storage = { [PersistKey.ORVA_FUNDS_TAKEOVER_SHOWN_BP]: period };
  const app = await renderApp({ phone: PAYS_BY_HAND, profile: 'new wallet', storage });
  await wait();
  expect(app.getPath()).toBe(path);
});

test('after a deposit, a user who pays by hand can accept and turn on autopay', async () => {
  const app = await openForm(Screens.ADD_FUNDS, '25', {
    phone: PAYS_BY_HAND,
    experiments: { 'wallet-improvements-autopay-nudge': 'treatment' },
    // With this agreement taken away, turning on autopay has to send the acceptance as well as the
    // new status.
    prepare: (person) => {
      person.agreements = person.agreements.filter(({ type }) => type !== 'AUTOPAY_AUTHORIZATION');
    },
  });
  await tap('Continue');
  await tap('Done');
  await press('turn-on-autopay');

  expect(app.sent('/account/agreements')).toEqual([{ agreements: ['AUTOPAY_AUTHORIZATION'] }]);
  expect(app.sent('/account/*/autopay/status')).toEqual([{ status: 'ENABLED' }]);
  expect(app.getPath()).toBe(Screens.PAYMENT_METHODS);
});

// The nudge is switched on here too, yet "Done" goes straight to the payment methods.
test('after a deposit, nobody without a rent is asked to turn on its autopay', async () => {
  const app = await openForm(Screens.ADD_FUNDS, '25', {
    phone: BILLS_ONLY,
    experiments: { 'wallet-improvements-autopay-nudge': 'treatment' },
  });
  await tap('Continue');
  await tap('Done');
  expect(app.getPath()).toBe(Screens.PAYMENT_METHODS);
});
