/*
 * Drives the payment page in a rendered app against the sandbox server and compares three things:
 * the amount on the button, the money collected and the params of the result page. Most tests call
 * `start`, which renders the app, builds the route params from its data and opens the page, and
 * then `pay`. Situations are set up by changing the person in `prepare`, by replacing single
 * responses through `answers`, or by cutting every request with `setLine`. Amounts are integer
 * cents, while route params are strings. Time moves through `wait`, so the order of waits and
 * presses is part of each scenario.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { ChallengePageProps } from '@qvo/features/payments/challenge/contract';
import { router } from '@qvo/navigation/router';
import { addCard, ANOTHER_DEBIT_CARD } from '@qvo/testing/addCard';
import { identity } from '@qvo/testing/identity';
import {
  enter,
  leaveForFourMinutes,
  navigate,
  press,
  pressHardwareBack,
  renderApp,
  setAppState,
  signIn,
  tap,
  wait,
  type App,
} from '@qvo/testing/renderApp';
import { slowly } from '@qvo/testing/server';
import { formatDollarAmount } from '@qvo/utils/money';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import { payRows } from '../../../../sandbox/people/builders';
import {
  answerChallenge,
  collected,
  isChallengeShown,
  openMakePayment,
  thisMonthsRow,
  pay,
  RESULT_PAGE,
} from './testing/payments';

// Replaces the bank's page with one pressable element. Pressing it calls `onMessage`, which is how
// a test signals that the challenge has ended.
jest.mock('@qvo/features/payments/challenge/ChallengePage', () => {
  // Loaded inside the factory because Jest hoists `jest.mock` above the imports, where an imported
  // `Pressable` would not be available yet.
  const { Pressable } = jest.requireActual('react-native');
  return {
    ChallengePage: ({ onMessage }: ChallengePageProps) => (
      <Pressable testID="finish-challenge" onPress={onMessage} />
    ),
  };
});

const RENTER = '2125550100';
const CHALLENGED = '2125550111';
/** A signed-in page that renders much faster than home. */
const PLAIN_PAGE = '/service-issues';
const TEMPLATE = 'template payments';
const LEGACY = 'legacy payments';

/**
 * The params helpers take the running app because row ids come from its data and can be read only
 * after the render.
 */
const firstPayment = (app: App) => ({ paymentId: thisMonthsRow(app, 'DOWN_PAYMENT').id });
const secondPayment = (app: App) => ({ paymentId: thisMonthsRow(app, 'REPAYMENT').id });
/**
 * Pays one row of the first biller account. Its signature fits `prepare`, so the row is already
 * paid when the app first reads it.
 */
const payFirst = (person: App['person'], now: Date) =>
  payRows(person, Object.values(person.billerAccounts)[0]!, 1, now);
/**
 * Route params are strings, hence 'true' and not a boolean. Cases about picked fees, a
 * reactivation or a household bill spread this in.
 */
const force = { forceTemplateExperience: 'true' };

/**
 * Options come after the defaults, so a test can replace the profile or the url. Without
 * `getParams` the page opens for this month's first payment.
 */
async function start(
  options: Parameters<typeof renderApp>[0],
  getParams: (app: App) => Record<string, string> = firstPayment,
) {
  const app = await renderApp({ profile: TEMPLATE, url: PLAIN_PAGE, ...options });
  await openMakePayment(getParams(app));
  return app;
}

// Every case in this block runs under both sets of flags with the same expectations, so a change
// to one variant that alters an amount or a redirect shows up here.
describe.each([TEMPLATE, LEGACY])('with the flags of %s', (profile) => {
  // Columns are title, phone, params and expected cents. The two edited rents pass the same
  // display amount, 101000, but expect $1,111.00 and $505.00, so the page must price from the rent
  // and not from the param. Enforced fees add up as $1,010.00 plus three times $14.99, which is
  // $1,054.97.
  it.each<[string, string, (app: App) => Record<string, string>, number]>([
    ['a first payment', RENTER, firstPayment, 1010_00],
    ['a first payment in an extended window', '3125550101', firstPayment, 1010_00],
    [
      'a first payment on an edited rent',
      '2125550110',
      (app) => ({ ...firstPayment(app), rentAmount: '210000', downpaymentDisplayAmount: '101000' }),
      1111_00,
    ],
    [
      'a first payment on half the rent',
      '2125550110',
      (app) => ({ ...firstPayment(app), rentAmount: '100000', downpaymentDisplayAmount: '101000' }),
      505_00,
    ],
    [
      'a first payment with enforced fees',
      '3125550111',
      (app) => ({ ...firstPayment(app), downpaymentDisplayAmount: '101000' }),
      1054_97,
    ],
    [
      'a second payment while fees are enforced',
      '3125550111',
      (app) => {
        // Runs after the render but before the page opens, so the page finds the first payment
        // made. The expected $1,010.00 holds no fees, although they are enforced for this person.
        payRows(app.person, Object.values(app.person.billerAccounts)[0]!, 1, new Date());
        return secondPayment(app);
      },
      1010_00,
    ],
    ['enforced fees before the rent is posted', '3125550112', firstPayment, 29_98],
    [
      'the fees left after a partial success',
      '3125550111',
      () => ({ ...force, isMmfEncouragement: 'true' }),
      44_97,
    ],
    [
      'two fees picked by hand',
      '3125550111',
      () => ({ ...force, isMmfManualPay: 'true', mmfManualPayCount: '2' }),
      29_98,
    ],
    [
      'the fees of a reactivation',
      '3125550113',
      () => ({ ...force, isReactivationFlow: 'true' }),
      29_98,
    ],
    ['an outstanding balance', '3125550114', () => ({}), 1010_00],
    ['the rest of a partly paid second payment', '3125550115', secondPayment, 610_00],
  ])('shows, takes and reports one amount for %s', async (_, phone, getParams, cents) => {
    // Compares the function itself, so only rows that pass `secondPayment` directly get the first
    // payment made in advance. The inline function for enforced fees does not match and pays the
    // row on its own.
    const prepare = getParams === secondPayment ? payFirst : undefined;
    const app = await start({ phone, profile, prepare }, getParams);
    // Taken after the setup, since a first payment made in `prepare` or in the params may already
    // count as collected.
    const before = collected(app);
    const amount = formatDollarAmount(cents);
    expect(screen.getByTestId('continue-cta')).toHaveTextContent(`Pay ${amount}`);

    await pay();

    expect(collected(app) - before).toBe(cents);
    expect(app.getPath()).toBe(RESULT_PAGE);
    expect(app.getParams()).toMatchObject({ paymentAmount: amount });
    // An absent `errorCode` is what marks success on the result page, so a matching amount alone
    // would not be enough.
    expect(app.getParams()).not.toHaveProperty('errorCode');
  });

  // The first column is both part of the title and a switch. 'paid' makes the first payment
  // beforehand and opens the page by flag, without an id; 'named' leaves it open and passes its
  // id.
  it.each<[string, (app: App) => Record<string, string>]>([
    ['paid', () => ({ isPayingOutstandingBalance: 'true', rentAmount: '101000' })],
    ['named', firstPayment],
  ])('does not take an outstanding balance for the %s first payment', async (state, getParams) => {
    await start(
      { phone: '3125550114', profile, prepare: state === 'paid' ? payFirst : undefined },
      getParams,
    );

    expect(screen.getByTestId('continue-cta')).toHaveTextContent('Pay $1,010.00');
    expect(screen.queryByText(/will receive your full rent/)).toBeNull();
  });

  it.each<[string, string, (app: App) => Record<string, string>]>([
    ['a suspended renter who owes nothing', '2135550110', () => ({})],
    ['whoever follows a link to a payment that is made', '2125550101', firstPayment],
    ['a loan customer whose link names no payment', '9195550120', () => ({})],
  ])('leads %s home', async (_, phone, getParams) => {
    const app = await start({ phone, profile }, getParams);
    // The app was rendered on `PLAIN_PAGE`, so being at '/' shows a redirect and not merely a page
    // that failed to open.
    expect(app.getPath()).toBe('/');
  });

  it.each(['EARLY_PAY_PAYMENT_REQUIRED', 'ADDITIONAL_DEPOSIT_NEEDED'] as const)(
    'sends nobody to the portal whose rent is paid there and waits with %s',
    async (serviceIssueCode) => {
      const app = await start({
        phone: '2125550129',
        profile,
        // Runs before the render and changes the last bill in insertion order, so the app starts
        // with the service issue in place.
        prepare: ({ bills }) => {
          const bill = Object.values(bills).at(-1)!;
          Object.assign(bill, { serviceIssueCode, orvaVozezarePayType: 'STANDARD_DDA' });
        },
      });
      expect(screen.queryByText(/to pay rent to your property/)).toBeNull();
      // Neither the press nor the Back that follows may bring up the portal message, so the text
      // is looked for before and after both.
      await pay();
      await pressHardwareBack();
      expect(screen.queryByText(/to pay rent in your property’s portal/)).toBeNull();
      expect(app.getPath()).not.toBe(RESULT_PAGE);
    },
  );

  it('opens the payment that a link names, at the price of the server', async () => {
    const app = await renderApp({ phone: RENTER, profile, url: PLAIN_PAGE });
    const { paymentId } = firstPayment(app);
    // The link claims a `rentAmount` of 100, one dollar in cents. The button must still show
    // $1,010.00, so a link can choose the payment but not its price.
    await app.openLink(`orva://payments/make-payment?paymentId=${paymentId}&rentAmount=100`);

    expect(app.getParams()).toMatchObject({ paymentId });
    expect(screen.getByTestId('continue-cta')).toHaveTextContent('Pay $1,010.00');
  });

  it('charges once through a challenge, after two presses and a return by a notification', async () => {
    const app = await start({ phone: CHALLENGED, profile });
    // This press is not awaited, so the one inside `pay` follows at once, as in a double tap. Both
    // together may start a single charge.
    fireEvent.press(screen.getByTestId('continue-cta'));
    await pay();
    await wait(2_000);
    const page = screen.getByTestId('finish-challenge');

    await leaveForFourMinutes();
    await app.openLink('orva://');
    // `toBe` compares identity: the element must be the very one found before leaving. A page that
    // was mounted again would lose the user's progress at the bank and fails here.
    expect(screen.getByTestId('finish-challenge')).toBe(page);
    await answerChallenge(app);

    // Exactly two requests are expected: the one that led to the challenge and its repeat
    // afterwards. A third would show up in `more`.
    const [first, repeat, ...more] = app.requestsTo('POST /payment/charge');
    expect(more).toEqual([]);
    // The repeat keeps the query of the first request and adds the id of the finished challenge to
    // the body, which ties it to the same payment.
    expect(repeat).toMatchObject({
      query: first!.query,
      body: { amount: 1025_00, stripe3dsAuthId: expect.any(Number) },
    });
    // Two requests were sent, yet $1,025.00 is collected once, so the request before the challenge
    // took nothing.
    expect(collected(app)).toBe(1025_00);
    expect(app.getParams()).toMatchObject({
      paymentAmount: '$1,025.00',
      isDownPayment: 'true',
      rentAmount: '200000',
    });
    // Opening the app again must not leave the user on the result of a finished payment.
    await app.openLink('orva://');
    expect(app.getPath()).toBe('/');
  });
});

describe('after a read that decides the amount has failed', () => {
  // Each row names a read that decides the price, its route, the person, the params and the amount
  // expected after recovery. These tests use the default template profile of `start`.
  it.each<[string, string, string, (app: App) => Record<string, string>, number]>([
    ['enforced fees', 'GET /account/*/mmf/enforcement', '3125550111', firstPayment, 1054_97],
    ['outstanding balance', 'GET /payment/outstanding-balance', '3125550114', () => ({}), 1010_00],
    ['bill', 'GET /bill/*', '3125550101', firstPayment, 1010_00],
    ['price for the card', 'GET /payment/*/status/comparison', RENTER, firstPayment, 1010_00],
  ])('pays nothing until the %s can be shown', async (_, read, phone, getParams, cents) => {
    // With a choice of cards, the server prices the payment for the selected one.
    const experiments = phone === RENTER ? { 'fe-multi-instruments': 'treatment' } : undefined;
    // The answer reads this variable on each request, so setting it to false later restores the
    // server without a new render.
    let isDown = true;
    const flaky = (_request: unknown, real: () => Promise<unknown>) =>
      isDown ? new Error('Network request failed') : real();
    const app = await start({ phone, experiments, answers: { [read]: flaky } }, getParams);
    await wait(10_000);
    const before = collected(app);

    // While the read is down, a press may only report the problem. The amount is not known, so
    // charging now could take a sum the user never saw.
    await pay();
    await wait(10_000);
    expect(screen.getByText('Oops, we hit a snag.')).toBeOnTheScreen();
    fireEvent.press(screen.getByText('Got it'));
    await wait(1_000);

    isDown = false;
    // The first press after recovery loads and shows the price but collects nothing. Only the next
    // one, made with the amount on screen, may pay.
    await pay();
    await wait();
    expect(collected(app)).toBe(before);
    // The amount may be part of a longer text or appear more than once, hence the loose match and
    // the check for a non-empty list.
    expect(screen.getAllByText(formatDollarAmount(cents), { exact: false })).not.toEqual([]);

    await pay();
    expect(collected(app) - before).toBe(cents);
  });
});

it('goes through while the documents that only home needs cannot be read', async () => {
  const answers = { 'GET /account/agreements': new Error('Network request failed') };
  // The url replaces the plain page with home here, so the failing read belongs to a screen that
  // is really open below the payment.
  const app = await start({ phone: RENTER, url: '/', answers });
  await pay();
  expect(collected(app)).toBe(1010_00);
});

it('asks for another card where an outstanding balance cannot ask the bank for its approval', async () => {
  // The card selector test gives a card this same mask and has to answer a challenge. Here no
  // challenge is possible, so the page must ask for another card.
  const askForApproval = ({ cards }: App['person']) => (cards[0]!.cardMask = '3155');
  await start({ phone: '3125550114', prepare: askForApproval }, () => ({}));
  await pay();
  expect(screen.getByText(/Please change your card and try again/)).toBeOnTheScreen();
});

describe('an unfinished payment', () => {
  const challenge = {
    stripe3dsRequired: true,
    stripeChallengeUrl: 'https://bank.example',
    stripe3dsAuthId: 7,
  };

  // The fixed reply answers every charge request, so in the second case the repeat after the
  // challenge asks for yet another one. That must end in an error, not in a loop.
  it.each([
    ['has no challenge to run', { stripe3dsRequired: true }],
    ['asks for a second challenge', challenge],
  ])('fails when it %s', async (_, reply) => {
    const app = await start({ phone: RENTER, answers: { 'POST /payment/charge': reply } });
    await pay();
    // Identity picks out the second row, since the first reply has no challenge url and so nothing
    // to answer.
    if (reply === challenge) await answerChallenge(app);

    expect(app.getParams()).toMatchObject({ errorCode: 'DEFAULT' });
    expect(app.events('make_payment_success')).toEqual([]);
  });

  it('can be paid again after its challenge was closed', async () => {
    const app = await start({ phone: CHALLENGED });
    await pay();
    await wait(2_000);
    // Closes the challenge the way a modal reports a close request. The checks below make sure
    // that neither the challenge nor the progress title stays behind and blocks the page.
    fireEvent(screen.getByTestId('make-payment-3ds-webview'), 'requestClose');
    await wait();
    expect(isChallengeShown()).toBe(false);
    expect(screen.queryByTestId('hang-tight-title')).toBeNull();

    // The same button must start a fresh attempt. Declining it this time gives the server's code
    // and still collects nothing.
    await pay();
    await answerChallenge(app, 'declined');
    expect(app.getParams()).toMatchObject({ errorCode: 'P50025' });
    expect(collected(app)).toBe(0);
  });
});

describe('a charge on a bad connection', () => {
  it.each([
    ['went through', true, undefined],
    ['never arrived', false, 'UNCONFIRMED'],
  ])(
    'tells the true outcome when its response is lost and it %s',
    async (_, arrives, errorCode) => {
      // Calling `real` first lets the sandbox take the money before the error is returned. Without
      // that call the charge never reaches it, while the app sees the same failure in both cases.
      const lose = async (_request: unknown, real: () => Promise<unknown>) => {
        if (arrives) await real();
        return new Error('Network request failed');
      };
      const app = await start({ phone: RENTER, answers: { 'POST /payment/charge': lose } });
      await pay();

      expect(app.getPath()).toBe(RESULT_PAGE);
      expect(app.getParams().errorCode).toBe(errorCode);
      expect(
        screen.getByText(arrives ? 'Payment success' : /couldn’t confirm your payment of \$1,010/),
      ).toBeOnTheScreen();
      // A single request even when the response is lost: the outcome has to be learned without
      // sending the charge again, which could take the money twice.
      expect(app.sent('/payment/charge')).toHaveLength(1);
    },
  );

  it.each([
    ['a charge', RENTER, '/payment/charge', {}],
    ['pay now', '3125550101', '/payment/*/pay-now', {}],
    ['pay now on an edited rent', '4155550101', '/payment/*/pay-now', { rentAmount: '210000' }],
  ])(
    'takes nothing more when the app restarts after losing the answer to %s',
    async (_, phone, path, params) => {
      const link = (app: App) => ({ ...firstPayment(app), ...params });
      // The charge is carried out but its response never arrives, so the app is still waiting when
      // it is unmounted below.
      const neverAnswer = async (_request: unknown, real: () => Promise<unknown>) => {
        await real();
        return new Promise(() => {});
      };
      const killed = await start({ phone, answers: { [`POST ${path}`]: neverAnswer } }, link);
      await pay();
      // Confirms that the server has the payment before the app goes away; otherwise the rest of
      // the test would prove nothing.
      expect(thisMonthsRow(killed, 'DOWN_PAYMENT').status).toBe('COMPLETE');
      expect(killed.sent(path)).toHaveLength(1);
      const taken = collected(killed);
      screen.unmount();

      // The new app starts from the first one's data, including the finished charge, but has no
      // memory of the request in progress. Opening the same link then has to lead home and leave
      // the collected sum unchanged.
      const app = await start(
        { phone, prepare: (person) => Object.assign(person, killed.person) },
        link,
      );

      expect(app.getPath()).toBe('/');
      expect(collected(app)).toBe(taken);
    },
  );

  it('does not take a lost first payment for the second one, which costs the same', async () => {
    const app = await start({ phone: RENTER });
    const row = thisMonthsRow(app, 'DOWN_PAYMENT');
    // Every request fails from here on, but a charge is delivered first. Later reads fail as well,
    // so the app cannot find out what happened and has to report UNCONFIRMED.
    app.setLine(async (name, send) => {
      if (name === 'POST /payment/charge') await send();
      throw new TypeError('Network request failed');
    });
    await pay();
    expect(app.getParams()).toMatchObject({ errorCode: 'UNCONFIRMED' });
    expect(row.status).toBe('COMPLETE');

    app.setLine((_, send) => send());
    await wait(10_000);
    // With the line restored, the unconfirmed attempt still belongs to the first row. Since both
    // payments cost the same, matching by amount alone would wrongly count the second as made.
    await openMakePayment(secondPayment(app));
    await pay();
    expect(thisMonthsRow(app, 'REPAYMENT').status).toBe('COMPLETE');
    // Two charges in all, one for each row: the second payment was really sent.
    expect(app.sent('/payment/charge')).toHaveLength(2);
  });

  it('is told at the next press, though the payment was moved to another day since', async () => {
    const app = await start({ phone: '2125550101' }, secondPayment);
    // Pays $200.00 of the total, typed as cents. It runs twice, and the second run has to be
    // recognized as a repeat of the first.
    const payPart = async () => {
      await press('amount-to-pay-radio-custom');
      await enter('custom-amount-input', '20000');
      await pay();
    };
    app.setLine(async (name, send) => {
      if (name === 'POST /payment/charge') await send();
      throw new TypeError('Network request failed');
    });
    const before = collected(app);
    await payPart();
    expect(app.getParams()).toMatchObject({ errorCode: 'UNCONFIRMED' });

    app.setLine((_, send) => send());
    await wait(10_000);
    const { id, billerAccountPublicId } = thisMonthsRow(app, 'REPAYMENT');
    // Moves the rest of the payment to another day between the two attempts, so the earlier charge
    // cannot be recognized by an unchanged date.
    await navigate({
      pathname: '/payments/transaction-details',
      params: { id, billerAccountPublicId, withRescheduleOpen: 'true' },
    });
    await tap('20');
    await press('action-wrapper-save-button');
    await tap('Make payment');
    await payPart();

    expect(screen.getByText(/earlier payment of \$200\.00 went through/)).toBeOnTheScreen();
    // $200.00 and not $400.00: the second press reported the earlier charge instead of sending
    // another.
    expect(collected(app) - before).toBe(200_00);
  });

  it('frees Back when it hangs, sends nothing more, and reports it once it has landed', async () => {
    // Does nothing until the charge hangs, then holds the function that carries it out. The test
    // thereby decides when the money is taken, while the app's own request never settles.
    let land = async (): Promise<unknown> => undefined;
    const hang = (_request: unknown, real: () => Promise<unknown>) =>
      new Promise(() => (land = real));
    const app = await start({ phone: RENTER, answers: { 'POST /payment/charge': hang } });
    await pay();
    await wait(61_000);
    expect(screen.queryByTestId('hang-tight-title')).toBeNull();
    // Pressing again while the first charge is unresolved must send nothing; the single request
    // counted at the end covers this press too.
    await pay();
    await pressHardwareBack();
    expect(app.getPath()).toBe(PLAIN_PAGE);

    // Only now does the sandbox take the money. The hanging request still returns nothing, so the
    // app has to discover the result by other means.
    await land();
    await wait(61_000);
    expect(app.sent('/payment/charge')).toHaveLength(1);
    expect(app.getPath()).toBe(RESULT_PAGE);
    expect(app.getParams()).not.toHaveProperty('errorCode');
  });

  it('shows its outcome to nobody once the user has signed out', async () => {
    // The response takes 90 seconds. The waits add up to 61 + 2 + 30 = 93, so it arrives after
    // another person has signed in and must not open a result page for them.
    const app = await start({ phone: RENTER, answers: { 'POST /payment/charge': slowly(90_000) } });
    await pay();
    await wait(61_000);
    await pressHardwareBack();
    await act(() => identity.signOut());
    await wait(2_000);
    // `void` drops the promise, which keeps this `act` synchronous; the wait that follows lets the
    // sign-in finish.
    act(() => void signIn(CHALLENGED));
    await wait(30_000);
    expect(app.getPath()).toBe('/');
  });

  it('ignores Back, and shows its outcome even if the screen is gone', async () => {
    const app = await start({ phone: RENTER, answers: { 'POST /payment/charge': slowly(3_000) } });
    await pay();
    // While the charge is running the hardware button must leave the page in place.
    await pressHardwareBack();
    expect(app.getPath()).toBe('/payments/make-payment');

    // Navigating in code does remove the screen. The result must still open when the response
    // arrives after three seconds, so showing it cannot depend on the mounted page.
    act(() => router.back());
    await wait(3_000);
    expect(app.getPath()).toBe(RESULT_PAGE);
    expect(collected(app)).toBe(1010_00);
  });
});

describe('membership fees', () => {
  // Rows hold the server fault, the params and the expected result; without params the first
  // payment is opened. With one of three fees taken, $14.99 is paid, $29.98 is outstanding and two
  // remain. In the last row one fee is paid, leaving $1,010.00 + $29.98 = $1,039.98.
  it.each([
    [
      { code: 'P50028', after: 1 },
      { ...force, isMmfManualPay: 'true', mmfManualPayCount: '3' },
      {
        errorCode: 'PARTIAL_SUCCESS_MMF_ONLY',
        paymentAmount: '$14.99',
        outstandingAmount: '$29.98',
        mmfManualPayCount: '2',
      },
    ],
    [
      { code: 'P50028', after: 0 },
      { ...force, isMmfManualPay: 'true', mmfManualPayCount: '1' },
      { errorCode: 'DEFAULT' },
    ],
    [
      { code: 'P50030', after: 0 },
      undefined,
      {
        errorCode: 'PARTIAL_SUCCESS_MMF_WITH_BILL',
        paymentAmount: '$14.99',
        outstandingAmount: '$1,039.98',
      },
    ],
  ])('reports what was collected after %j', async (fault, params, result) => {
    const app = await start({ phone: '3125550111' }, (started) => params ?? firstPayment(started));
    // Set once the page is open, so the price on screen comes from a server without the fault.
    app.person.chargeFault = fault;
    await pay();
    expect(app.getParams()).toMatchObject(result);
  });

  it('come with the last rent of a canceled renter, and with no promise to keep using Orva', async () => {
    await start({
      phone: '2125550113',
      // The canceled status is in place before the first read. The price is the rent payment of
      // $1,010.00 plus two fees of $14.99.
      prepare: ({ connections }) => (connections[0]!.status = 'CANCELED'),
    });
    expect(screen.getByText('Pay $1,039.98')).toBeOnTheScreen();
    expect(screen.queryByText(/keep using Orva/)).toBeNull();
  });

  it('are not called paid when one of three was taken and the response is lost', async () => {
    const app = await start(
      {
        phone: '3125550111',
        answers: {
          'POST /payment/mmf/charge': async (_, real) => {
            // The server handles the charge, including the partial failure set below, before the
            // response is lost.
            await real();
            return new Error('Network request failed');
          },
        },
      },
      () => ({ ...force, isMmfManualPay: 'true', mmfManualPayCount: '3' }),
    );
    app.person.chargeFault = { code: 'P50028', after: 1 };
    await pay();
    expect(collected(app)).toBe(14_99);
    // One fee was collected, yet the page names the whole attempt of three, 3 × $14.99 = $44.97,
    // as unconfirmed. Calling it paid would overstate what was taken.
    expect(app.getParams()).toMatchObject({ errorCode: 'UNCONFIRMED', paymentAmount: '$44.97' });
  });

  it('moves on when the refetch after the charge stalls', async () => {
    const app = await start({ phone: '3125550113' }, () => ({
      ...force,
      isReactivationFlow: 'true',
    }));
    // Installed after the page has loaded, so the price is known and only reads from now on stall.
    // The result must appear within the five seconds waited, without that refetch.
    app.answers['GET /account/*/mmf/owed'] = () => new Promise(() => {});
    await pay();
    await wait(5_000);
    expect(app.getParams()).toMatchObject({ paymentAmount: '$29.98', isReactivationFlow: 'true' });
  });
});

// Params that do not lead to a payable item: no id, a count that is not a number, and an account
// the person does not have. Each must end at home and not on a page with an empty price.
it.each([
  ['no payment is named', { rentAmount: '200000' }],
  ['no fee is picked', { ...force, isMmfManualPay: 'true', mmfManualPayCount: 'x' }],
  [
    'the household bill is unknown',
    { ...force, productType: 'MULTI_BILL', billerAccountPublicId: 'ba_gone', rentAmount: '8400' },
  ],
])('offers no payment when %s', async (_, params) => {
  const app = await start({ phone: RENTER }, () => params);
  expect(app.getPath()).toBe('/');
});

it.each([
  ['the rent', '4155550101', ['Make payment', 'Continue'], 'Pay $1,010.00', 'April rent'],
  ['a household bill', '5125550110', ['Pay now', 'Continue'], 'Pay $60.60', 'Due Thu, Apr 30th'],
])(
  'opened for %s on the month’s last day, pays no other month',
  async (_, phone, taps, pays, now) => {
    const app = await renderApp({ phone });
    jest.setSystemTime(new Date('2026-03-31T22:00:00Z'));
    // The restart makes the app load its data under the new clock, so the page is opened on the
    // last day of the month.
    await app.restart();
    for (const text of taps) await tap(text);
    expect(screen.getByText(pays)).toBeOnTheScreen();

    // The month changes while the app is in the background, so coming back is what has to notice
    // it. A page left as it was would offer last month's amount.
    setAppState('background');
    jest.setSystemTime(new Date('2026-04-01T12:00:00Z'));
    setAppState('active');
    await wait();
    expect(screen.queryByText(pays)).toBeNull();
    expect(screen.getByText(now)).toBeVisible();
  },
);

it('holds a custom amount to its limits, and never lets it block the total', async () => {
  const app = await start({ phone: '3125550115' }, secondPayment);
  expect(screen.getByTestId('already-paid-note')).toHaveTextContent(
    '$400.00 paid, $610.00 remaining',
  );
  await press('amount-to-pay-radio-custom');
  // Digits are read as cents and both values miss by the smallest step: 4999 is one cent under
  // $50.00, and 61001 is one cent over the $610.00 that remains.
  for (const [typed, message] of [
    ['4999', 'Must be at least $50'],
    ['61001', 'Must be less than the total due'],
  ] as const) {
    await enter('custom-amount-input', typed);
    await pay();
    expect(screen.getByText(message)).toBeOnTheScreen();
  }

  // The rejected custom amount was the last thing typed. Choosing the total must ignore it, and
  // the single charge below also shows that neither rejected press was sent.
  await press('amount-to-pay-radio-total');
  await pay();
  expect(app.sent('/payment/charge')).toMatchObject([{ amount: 610_00 }]);
});

it('offers a custom amount as soon as it is known whether one is allowed', async () => {
  const path = 'GET /payment/partial-payment/eligibility';
  const app = await start(
    { phone: '3125550115', answers: { [path]: new Error('offline') } },
    secondPayment,
  );
  // With the eligibility read failing, the page does not know the answer, so it may show an error
  // but must not claim that custom amounts are unavailable.
  await press('amount-to-pay-radio-custom');
  expect(screen.queryByText(/Custom amounts are currently unavailable/)).toBeNull();
  await press('error-modal-close-button');

  // Removing the entry brings back the sandbox's own response. The next press has to ask again
  // instead of keeping the earlier failure.
  delete app.answers[path];
  await press('amount-to-pay-radio-custom');
  expect(screen.getByTestId('custom-amount-input')).toBeOnTheScreen();
});

it('names the custom amount that was refused, and no day that has passed', async () => {
  const app = await start(
    {
      phone: '3125550119',
      prepare: ({ cards, payments }) => {
        cards[0]!.cardMask = '0341';
        // Sets each next charge date to the due date, so the overdue row found below has one that
        // has passed. The result must not present it as scheduled.
        payments.forEach((row) => (row.nextChargeDate = row.dueDate));
      },
    },
    ({ person }) => ({
      paymentId: person.payments.find(
        ({ dueDate, status }) => dueDate < '2026-03' && status !== 'COMPLETE',
      )!.id,
      overrideBpMonth: '2026-02-28',
    }),
  );
  await press('amount-to-pay-radio-custom');
  await enter('custom-amount-input', '20000');
  await pay();
  // The refused sum was the custom $200.00, so that is the amount to name, not the whole payment.
  expect(app.getParams()).toMatchObject({
    errorCode: 'P50022',
    paymentAmount: '$200.00',
    isScheduled: 'false',
  });
});

it('pays several move-in installments and counts them once', async () => {
  // Finds the first row that is not complete, so its result changes once a payment has gone
  // through.
  const next = (app: App) => app.person.payments.find(({ status }) => status !== 'COMPLETE')!;
  const app = await start({ phone: '9195550120' }, (started) => ({
    paymentId: next(started).id,
    numberOfInstallments: '2',
  }));
  const before = collected(app);
  // Computed before paying, because `next` would return a later row afterwards. Doubling one row
  // relies on the two installments being equal.
  const amount = formatDollarAmount(next(app).totalAmountCents * 2);
  expect(screen.getByTestId('continue-cta')).toHaveTextContent(`Pay ${amount}`);

  await pay();
  // Being away gives the app a reason to refresh while the result is open. The amount shown must
  // stay the sum of two installments and not be counted again from newer data.
  await leaveForFourMinutes();

  expect(formatDollarAmount(collected(app) - before)).toBe(amount);
  expect(screen.getByText('Payment success')).toBeOnTheScreen();
  expect(screen.getByText(/^You made a payment of/)).toHaveTextContent(amount, { exact: false });
});

it('prices and charges the card picked in the selector, also after its bank’s challenge', async () => {
  const app = await start(
    {
      phone: RENTER,
      experiments: { 'fe-multi-instruments': 'treatment' },
      // Adds a second card ranked after the existing one, so it is charged only if the user's
      // choice is respected.
      prepare: ({ cards }) =>
        cards.push({
          paymentMethodId: 2000,
          stripePaymentMethodId: 'pm_credit',
          cardMask: '3155',
          cardType: 'credit',
          paymentRank: 2,
        }),
    },
    (started) => ({ ...firstPayment(started), downpaymentDisplayAmount: '101000' }),
  );
  await press('card-selector');
  await tap(/3155/);
  await tap('Done');
  // The params carry a display amount of $1,010.00, but the chosen credit card costs $1,025.00.
  // The total therefore has to come from the price for that card.
  expect(screen.getByTestId('payment-details-breakdown')).toHaveTextContent(/Total\$1,025\.00$/);

  await pay();
  await answerChallenge(app);
  const charge = { amount: 1025_00, paymentMethodId: 2000 };
  // The request before the challenge and its repeat must both name the picked card and its price.
  // Falling back to the first card on the repeat would charge the wrong one.
  expect(app.sent('/payment/charge')).toMatchObject([charge, charge]);
  expect(thisMonthsRow(app, 'DOWN_PAYMENT').status).toBe('COMPLETE');
});

it('pays a custom amount with the card that was added in the selector', async () => {
  const app = await start({ phone: '2125550101', profile: 'new wallet' }, secondPayment);
  await press('amount-to-pay-radio-custom');
  await enter('custom-amount-input', '20000');
  await press('card-selector');
  // The custom amount is entered before the card is added, so the checks below also prove that it
  // survives the trip to the card form.
  await press('add-card-link');
  await addCard(ANOTHER_DEBIT_CARD);
  expect(screen.getByTestId('card-selector')).toHaveTextContent('Debit 8210', { exact: false });
  expect(screen.getByTestId('payment-details-breakdown')).toHaveTextContent(/Total\$200\.00$/);
  expect(screen.getByTestId('continue-cta')).toHaveTextContent('Pay $200.00');

  await pay();
  // The id is given out when the card is added, so it is looked up by the last digits.
  const { paymentMethodId } = app.person.cards.find(({ cardMask }) => cardMask === '8210')!;
  expect(app.sent('/payment/charge')).toMatchObject([{ amount: 200_00, paymentMethodId }]);
});

// Each row breaks one request that the payment depends on. A press must then report the failure
// and collect nothing.
it.each<[string, string, string]>([
  ['GET /wallet/funds', '5125550100', TEMPLATE],
  ['GET /wallet/cards', RENTER, TEMPLATE],
  ['POST /account/agreements', '4155550103', LEGACY],
])('sends nothing while %s fails, and says so', async (request, phone, profile) => {
  const app = await start({
    phone,
    profile,
    // The total of this page counts on the stored funds.
    experiments: { 'fe-multi-instruments': 'treatment' },
    answers: { [request]: new Error('Network request failed') },
  });
  await pay();
  expect(screen.getByText('Oops, we hit a snag.')).toBeOnTheScreen();
  expect(collected(app)).toBe(0);
});

it('takes a household bill through the challenge on its own account', async () => {
  const app = await renderApp({
    phone: '5125550110',
    prepare: ({ cards }) => Object.assign(cards[0]!, { cardMask: '3155' }),
  });
  const row = app.person.payments.find(
    ({ billerAccountPublicId, category, status }) =>
      billerAccountPublicId === 'ba_phone' && category === 'DOWN_PAYMENT' && status !== 'COMPLETE',
  )!;
  // The bill belonging to this row supplies the `rentAmount` of the link, so the params agree with
  // what the sandbox holds.
  const bill = Object.values(app.person.bills).find(
    ({ billTransactionId }) => billTransactionId === row.billTransactionId,
  )!;
  const before = collected(app);
  await openMakePayment({
    ...force,
    productType: 'MULTI_BILL',
    billerAccountPublicId: 'ba_phone',
    paymentId: row.id,
    rentAmount: String(bill.actualBalance),
  });
  await pay();
  await answerChallenge(app);

  // Both requests, before and after the challenge, go to the household account's own path. The
  // collected sum below shows that only one of them took money.
  expect(app.sent('/payment/ba_phone/pay-now')).toHaveLength(2);
  expect(collected(app) - before).toBe(row.totalAmountCents);
  expect(app.getPath()).toBe('/payments/bills/payment-user-feedback');
  expect(app.getParams()).toMatchObject({
    paymentAmount: formatDollarAmount(row.totalAmountCents),
  });
});

it.each<[string, string, string, (app: App) => Record<string, string>]>([
  ['the bank’s terms', '9195550110', 'GET /account/agreements', firstPayment],
  [
    'how a household bill is split',
    '5125550110',
    'GET /payment/breakdown/preview',
    ({ person }) => ({
      ...force,
      productType: 'MULTI_BILL',
      billerAccountPublicId: 'ba_phone',
      paymentId: person.payments.find(
        (row) => row.billerAccountPublicId === 'ba_phone' && row.status !== 'COMPLETE',
      )!.id,
    }),
  ],
])('is ready for one press once %s can be shown', async (_, phone, read, getParams) => {
  const app = await start({ phone, answers: { [read]: slowly(5_000) } }, getParams);
  const before = collected(app);
  // The button is busy for as long as the read is missing. After the five-second delay one press
  // must be enough, with no extra press to load or confirm.
  expect(screen.getByTestId('continue-cta')).toBeBusy();
  await wait(5_000);
  await pay();
  // The two cases cost different amounts, so only the fact that money was taken is checked.
  expect(collected(app)).toBeGreaterThan(before);
});

describe('the picked repayment date', () => {
  // Passing a rent amount is what sends a legacy first payment down the pay-now path, the request
  // whose body is inspected here.
  const payNow = (app: App) => ({ ...firstPayment(app), rentAmount: '200000' });

  // The later stored date is sent unchanged; the earlier one is left out of the body. Comparing
  // the whole list also proves that there was exactly one request.
  it.each([
    ['2026-04-20', '2026-04-20'],
    ['2026-03-01', undefined],
  ])('%s is sent as %s, also after the redirect for enforced fees', async (stored, sent) => {
    const app = await renderApp({
      phone: '3125550111',
      profile: LEGACY,
      url: PLAIN_PAGE,
      prepare: (person) =>
        Object.values(person.billerAccounts).forEach((account) => (account.autopay = 'DISABLED')),
    });
    // Written after the render, because a date already in storage when the app starts is dropped,
    // as the next test shows.
    await AsyncStorage.setItem(PersistKey.REPAYMENT_DATE, stored);
    await openMakePayment(payNow(app));
    await pay();
    expect(
      app
        .sent('/payment/*/pay-now')
        .map((body) => (body as { repaymentDate?: string }).repaymentDate),
    ).toEqual([sent]);
  });

  it('is dropped at the start and when the user leaves', async () => {
    await start({ phone: RENTER, storage: { [PersistKey.REPAYMENT_DATE]: '2026-04-20' } }, payNow);
    expect(await AsyncStorage.getItem(PersistKey.REPAYMENT_DATE)).toBeNull();

    // Stored again because the start removed the first value; leaving the page then has to remove
    // this one, so that it cannot carry over to a later payment.
    await AsyncStorage.setItem(PersistKey.REPAYMENT_DATE, '2026-04-20');
    act(() => router.back());
    await wait();
    expect(await AsyncStorage.getItem(PersistKey.REPAYMENT_DATE)).toBeNull();
  });
});

it('confirms and pays an out-of-range early payment through a challenge', async () => {
  const app = await renderApp({
    phone: '3125550106',
    url: '/service-issues/balance',
    prepare: ({ cards }) => Object.assign(cards[0]!, { cardMask: '3220' }),
  });
  await wait();
  await press('confirm-rent-early-pay-button');
  // The page stays where it is while the bank's challenge is open; the result comes after the
  // answer.
  expect(app.getPath()).toBe('/service-issues/balance');

  await answerChallenge(app);
  expect(collected(app)).toBe(1464_50);
  expect(app.getParams()).toMatchObject({
    paymentAmount: '$1,464.50',
    isEarlyPayOutOfRange: 'true',
  });
});

it('offers an early payment only once its amount has loaded', async () => {
  let isDown = true;
  const app = await renderApp({
    phone: '3125550106',
    url: '/service-issues/balance',
    answers: {
      'GET /payment/*/status': (_, real) => (isDown ? new Error('Network request failed') : real()),
    },
  });
  await wait(10_000);

  // Without a loaded amount the button is absent altogether, so nobody can confirm a payment of
  // unknown size.
  expect(screen.queryByTestId('confirm-rent-early-pay-button')).toBeNull();

  isDown = false;
  await press('not-loaded-retry');
  await press('confirm-rent-early-pay-button');
  // Compares the one request with what was collected instead of a fixed price, so it holds for
  // whatever amount the sandbox sets.
  expect(app.sent('/payment/charge')).toMatchObject([{ amount: collected(app) }]);
});

it('warns about the funds of a declined card until it is replaced', async () => {
  await renderApp({
    phone: '2135550106',
    prepare: ({ cards, payments }) => {
      cards[0]!.cardMask = '0341';
      // The server may send the digits as a number.
      for (const attempt of payments.flatMap((row) => row.transactions)) {
        // As a number, the digits 0341 lose their leading zero and become 341. The warning must
        // still connect the declined attempts with the card whose mask is '0341'.
        attempt.paymentMethodId = 341;
      }
    },
  });
  await tap('Make payment');
  expect(screen.getByText(/enough funds before retrying with this card/)).toBeOnTheScreen();

  await tap('Change');
  await addCard(ANOTHER_DEBIT_CARD);
  expect(screen.getByText('Debit 8210')).toBeOnTheScreen();
  // The declined attempts are still in the data, so the warning has to depend on the card now
  // selected.
  expect(screen.queryByText(/retrying with this card/)).toBeNull();
});
