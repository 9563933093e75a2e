/*
 * Runs the review page inside the whole app against a simulated server, and judges it by the
 * requests sent, the text shown and the route reached. Most of the rules concern money: one charge
 * per order, no charge for an amount that was not shown, and no second charge while the outcome of
 * the first is open. A test bends the server by setting entries of app.answers, and deleting an
 * entry restores the usual answer. The open helper prepares an approved order that can be paid at
 * once, and the tests change just what they need.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { ChallengePageProps } from '@qvo/features/payments/challenge/contract';
import { router } from '@qvo/navigation/router';
import { OrvaError } from '@qvo/providers/api/errors';
import { getOffer, MOVE_IN, offline, renderOnboarding } from '@qvo/testing/onboarding';
import {
  leaveForFourMinutes,
  navigate,
  press,
  pressHardwareBack,
  pressTwice,
  renderApp,
  wait,
  type App,
  type Options,
} from '@qvo/testing/renderApp';
import { slowly } from '@qvo/testing/server';

import { approve, attachOffer, newOffer } from '../../../../../sandbox/offers';
import { accountOf, addCard, done, maple } from '../../../../../sandbox/people/builders';
import type { Person } from '../../../../../sandbox/state';

/**
 * The mock prefix is required: Jest hoists jest.mock above the other statements and rejects a
 * factory that refers to outside variables without that prefix.
 */
const mockPage: { shown?: ChallengePageProps } = {};
jest.mock('@qvo/features/payments/challenge/ChallengePage', () => ({
  ChallengePage: (props: ChallengePageProps) => {
    // Keeps the props of the latest render, so that a test can play the bank by calling onMessage
    // or onError.
    mockPage.shown = props;
    return null;
  },
}));

const REVIEW = '/onboarding/review-and-pay';
const SUCCESS = '/onboarding/payment-success';
const CHANGE_CARD = '/onboarding/change-card';
const ACCEPT = '/offer/*/accept';
const EVALUATE = '/offer/*/evaluate';
const PAY = '/payment/*/pay-now';
const PREVIEW = 'GET /account/agreements/preview';
const PAY_BUTTON = 'review-and-pay-button';
const SNAG = 'Oops, we hit a snag.';
/**
 * In cents, and without the fee: the page shows $404.00 for these $400.00.
 */
const COSTS = 40_000;

/**
 * The message contains the code, so a test can tell the server's own words from a translated text.
 */
const refused = (code: string) => new OrvaError({ code, message: `${code} in words` });

/** Approved for $400, with a debit card whose bank asks for no challenge. */
const open = ({ prepare, ...options }: Options = {}) =>
  renderOnboarding({
    phone: '2125550140',
    storage: MOVE_IN,
    url: REVIEW,
    // The test's own prepare runs last and can therefore override this setup. It is taken out of
    // the options above; otherwise the spread below would replace the whole function.
    prepare: (person, now) => {
      const offer = newOffer(COSTS);
      approve(offer);
      attachOffer(person, person.connections[0]!, { ...offer, selectedInstallmentOption: 'FULL' });
      accountOf(person, person.connections[0]!).billPulled = true;
      addCard(person, '5556', 1);
      done(person, 'MOVE_IN', 'SETUP_PAYMENT_METHOD');
      prepare?.(person, now);
    },
    ...options,
  });

const pay = () => press(PAY_BUTTON);
/**
 * Counts the charge requests that were sent, whether or not they succeeded.
 */
const countCharges = (app: Pick<App, 'sent'>) => app.sent(PAY).length;

/** Unmounts the screen and opens a new one, as leaving the sign-up does. */
async function reopen() {
  act(() => router.replace(CHANGE_CARD));
  await wait();
  await navigate(REVIEW);
}

it('accepts and pays once on a double tap, and shows what was charged', async () => {
  const app = await open();
  expect(screen.getByTestId(PAY_BUTTON)).toHaveTextContent('Pay $404.00');
  await pressTwice(PAY_BUTTON);
  // The accept request carries the costs without the fee, 40,000, while the success page gets the
  // charged 40,400.
  expect(app.sent(ACCEPT)).toEqual([{ categoryType: 'MOVE_IN', paymentAmount: COSTS }]);
  expect(app.sent(PAY)).toMatchObject([{ categoryType: 'MOVE_IN', rentAmount: COSTS }]);
  expect(app.getUrl()).toBe(`${SUCCESS}?paymentAmount=40400&isLoan=false`);
});

// Both ways out have to cope with a failed reading of the account: the first attempt stays on the
// success page with an error, and the second gets home.
it.each([
  ['the close button', () => press('header-close-button')],
  ['hardware Back', pressHardwareBack],
])('leads home from the success page by %s, once the account can be read', async (_, leave) => {
  const app = await open();
  await pay();
  app.answers['GET /account'] = offline;
  await leave();
  expect(screen.getByText(SNAG)).toBeVisible();
  expect(app.getPath()).toBe(SUCCESS);

  delete app.answers['GET /account'];
  await press('error-modal-close-button');
  await leave();
  await wait(2_000);
  expect(app.getStack()).toEqual(['/']);
  expect(screen.getByText('Left to pay')).toBeVisible();
});

it('accepts a loan only after the box is checked, with the autopay choice', async () => {
  const app = await open({
    prepare: (person) => (getOffer(person).selectedInstallmentOption = '3M'),
  });
  // The box is still unchecked, so this press must not send anything.
  await pay();
  expect(app.sent(ACCEPT)).toEqual([]);

  // Autopay starts as on, so the toggle opens the sheet and the choice changes with the
  // confirmation.
  await press('review-and-pay-autopay-toggle');
  await press('review-and-pay-autopay-modal-confirm');
  await press('review-and-pay-agreement-checkbox');
  await pay();
  expect(app.sent(ACCEPT)).toEqual([
    { categoryType: 'MOVE_IN', paymentAmount: COSTS, repaymentAutopayEnabled: false },
  ]);
  // An array has to match in length and order here, so a missing or additional agreement fails the
  // test.
  expect(app.sent('/account/agreements')).toMatchObject([
    {
      agreements: [
        'MOVE_IN_TRUTH_IN_LENDING_DISCLOSURE',
        'MOVE_IN_INITIAL_PAYMENT_AUTHORIZATION',
        'CREDIT_SCORE_DISCLOSURE',
      ],
    },
  ]);
});

// Recording the agreements must not hold up a payment that went through; the request is repeated
// until it gets through.
it('records the agreements of a paid order although the request is lost at first', async () => {
  const app = await open({ answers: { 'POST /account/agreements': offline } });
  await pay();
  expect(app.getPath()).toBe(SUCCESS);

  delete app.answers['POST /account/agreements'];
  await wait(5_000);
  const recorded = app.person.agreements.map(({ type }) => type);
  expect(recorded).toContain('MOVE_IN_INITIAL_PAYMENT_AUTHORIZATION');
});

// With the flag off, accepting is itself the charge, so a pay-now request on top would take the
// money twice.
it('sends no charge where accepting the offer makes it', async () => {
  const app = await open({ flags: { 'move-in-new-payment-flow': false } });
  await pay();
  expect(countCharges(app)).toBe(0);
  expect(app.getPath()).toBe(SUCCESS);
});

it('refuses a card that needs a challenge where accepting the offer cannot pass it on', async () => {
  const app = await open({
    flags: { 'move-in-new-payment-flow': false },
    prepare: (person) => (person.cards[0]!.cardMask = '3155'),
  });
  await pay();
  expect(screen.getByText('The card’s bank asks for an authentication.')).toBeVisible();
  expect(app.getPath()).toBe(REVIEW);
  // The offer must still be open after the refusal, or the user could not try again with another
  // card.
  expect(getOffer(app.person).offerState).toBe('APPROVED');
});

// An amount with odd cents exposes rounding: the fee on 200,050 is 2,000, although one percent
// would be 2,000.5. What is shown and what is charged have to round alike, here to 202,050.
it.each([true, false])(
  'takes the total that it shows for $2,000.50 (sent by the property: %s)',
  async (billPulled) => {
    const app = await open({
      prepare: (person) => {
        getOffer(person).estimatedBillAmountCent = 200_050;
        accountOf(person, person.connections[0]!).billPulled = billPulled;
      },
    });
    expect(screen.getByTestId('transaction-breakdown-total')).toHaveTextContent('$2,020.50');
    expect(screen.getByTestId(PAY_BUTTON)).toHaveTextContent('Pay $2,020.50');
    await pay();
    expect(app.person.payments).toMatchObject([{ totalAmountPaidCents: 202_050 }]);
  },
);

it('lists the costs, and calls none of them a fee, where prices are shown', async () => {
  await open({
    flags: { 'frontend-pricing-q3-2025': true },
    prepare: (person) => (person.paysInterest = true),
  });
  expect(screen.getByTestId('transaction-breakdown')).toHaveTextContent(
    'Total $404.00Move-in costs$400.00Bill payment fee$4.00',
  );
});

// Takes three presses: the first meets the failed preview, the second gets the agreements on
// screen, and the third pays. The second must not accept, because the user had not seen the
// agreements when pressing.
it('does not pay until the agreements have been shown', async () => {
  const app = await open({ answers: { [PREVIEW]: refused('G20000') } });
  await pay();
  expect(screen.getByText(SNAG)).toBeVisible();

  delete app.answers[PREVIEW];
  await pay();
  expect(screen.getByText('Payment Authorization')).toBeVisible();
  expect(app.sent(ACCEPT)).toEqual([]);
  await pay();
  expect(countCharges(app)).toBe(1);
});

it('reads the costs again on return, and holds the payment until they are there', async () => {
  const app = await renderApp({ phone: '2125550141', url: '/move-in' });
  await press('move-in-get-started');
  await wait(2000);
  await navigate('/onboarding/review-and-pay');
  await navigate('/onboarding/change-card');

  Object.values(app.person.offers).forEach((offer) => (offer.estimatedBillAmountCent = 200_000));
  app.person.steps.MOVE_IN!.SETUP_PAYMENT_METHOD = 'COMPLETE';
  // The delay leaves time to press the button between the return to the page and the arrival of
  // the new costs.
  app.answers['GET /bill/*/breakdown'] = slowly(3000);
  await press('header-back-button');
  await press(PAY_BUTTON);
  expect(app.sent('/offer/*/accept')).toEqual([]);

  await wait(3000);
  expect(screen.getByTestId('transaction-breakdown-total')).toHaveTextContent('$2,020.00');
  expect(screen.getByTestId(PAY_BUTTON)).toHaveTextContent('Pay $2,020.00');
});

describe('an offer that is not evaluated yet', () => {
  const openPending = (answers: Options['answers'] = {}) =>
    open({
      answers,
      // Runs after the default setup and puts an offer without approval in place of the approved
      // one.
      prepare: (person) => attachOffer(person, person.connections[0]!, newOffer(COSTS)),
    });

  /** Approves a new offer in place of the pending one. */
  const replaceOffer = (person: Person, amount: number) => () => {
    const offer = { ...newOffer(amount), isPifOffer: true };
    approve(offer);
    attachOffer(person, person.connections[0]!, offer);
    return offer;
  };

  // The user pressed at $404.00 and the evaluation makes it $505.00. The first press must
  // therefore end without an acceptance, and the second one agrees to the new amount.
  it('waits for another press if the evaluation changes the amount', async () => {
    const app = await openPending();
    app.answers[`POST ${EVALUATE}`] = replaceOffer(app.person, 50_000);
    await pay();
    expect(app.sent(ACCEPT)).toEqual([]);
    expect(screen.getByTestId(PAY_BUTTON)).toHaveTextContent('Pay $505.00');
    await pay();
    expect(app.sent(ACCEPT)).toEqual([{ categoryType: 'MOVE_IN', paymentAmount: 50_000 }]);
  });

  it('accepts the evaluated offer if the amount is the one that was shown', async () => {
    const app = await openPending();
    app.answers[`POST ${EVALUATE}`] = replaceOffer(app.person, COSTS);
    await pay();
    // Looked up after the payment, so this is the id of the offer that replaced the pending one.
    expect(app.sent(`/offer/${getOffer(app.person).offerId}/accept`)).toEqual([
      { categoryType: 'MOVE_IN', paymentAmount: COSTS },
    ]);
    expect(countCharges(app)).toBe(1);
  });

  it.each([
    ['is denied', { offerState: 'DENIED' }, '/onboarding/denied'],
    ['cannot be evaluated', refused('G20000'), REVIEW],
  ])('is not paid when it %s', async (_, response, path) => {
    const app = await openPending({ [`POST ${EVALUATE}`]: response });
    await pay();
    // In order: one evaluation, no acceptance and no charge.
    expect([app.sent(EVALUATE).length, app.sent(ACCEPT).length, countCharges(app)]).toEqual([
      1, 0, 0,
    ]);
    expect(app.getPath()).toBe(path);
  });
});

// The same tests run with the flag on and off, since both implementations have to keep the same
// rules.
describe.each([
  ['the shared hook', true],
  ['the screen’s own state', false],
])('a challenge through %s', (_, isShared) => {
  const challenge = {
    stripe3dsRequired: true,
    stripeChallengeUrl: 'https://bank.example/ask',
    stripe3dsAuthId: 7,
  };

  // Each charge takes the next reply in the list. Once the list is empty the answer is an empty
  // object, which asks for no challenge and so lets the charge succeed.
  async function payWith(...replies: object[]) {
    const app = await open({
      flags: { 'three-d-secure-hook-consolidation': isShared },
      answers: { [`POST ${PAY}`]: () => replies.shift() ?? {} },
    });
    await pay();
    return app;
  }

  async function reachChallenge(...laterReplies: object[]) {
    const app = await payWith(challenge, ...laterReplies);
    expect(screen.getByText('Check your bank app for an authorization request')).toBeVisible();
    await wait(2000);
    return app;
  }

  // Calls the props that the mocked page received last, so a challenge has to have been reached
  // before; otherwise the call does nothing.
  async function finishChallenge() {
    await act(async () => mockPage.shown?.onMessage());
    await wait(1500);
  }

  it('outlasts a visit to the bank’s app, and one more charge completes the payment', async () => {
    const app = await reachChallenge();
    await leaveForFourMinutes();
    expect(app.getPath()).toBe(REVIEW);
    await finishChallenge();
    // The first charge must not carry an authentication id; the second carries the one from the
    // challenge, which is how the two belong together.
    expect(app.sent(PAY)).toEqual([
      expect.not.objectContaining({ stripe3dsAuthId: 7 }),
      expect.objectContaining({ stripe3dsAuthId: 7 }),
    ]);
    expect(app.getPath()).toBe(SUCCESS);
  });

  // The second charge takes five seconds, during which the screen is replaced and the pay button
  // is pressed on a new one. That press must not become a third charge, and the payment under way
  // still has to record the agreements once and lead to the success page.
  it('holds the lock during the second charge, and completes after the screen is gone', async () => {
    const app = await reachChallenge();
    app.answers[`POST ${PAY}`] = () => new Promise((resolve) => setTimeout(resolve, 5000, {}));
    await finishChallenge();
    await reopen();
    await pay();
    await wait(5000);
    expect(countCharges(app)).toBe(2);
    expect(app.sent('/account/agreements')).toHaveLength(1);
    expect(app.getPath()).toBe(SUCCESS);
  });

  // The second charge is answered with a challenge again. This counts as a failure and not as a
  // success, and no third charge is sent.
  it('has not paid anything if the bank asks for another one', async () => {
    const app = await reachChallenge(challenge);
    await finishChallenge();
    expect(app.getPath()).toBe(REVIEW);
    expect(screen.getByText(SNAG)).toBeVisible();
    expect(countCharges(app)).toBe(2);
  });

  // Ending the challenge must not send the second charge, so the count stays at 1. The next press
  // starts anew and gets the empty reply, which completes the payment.
  it.each([
    ['an error', () => mockPage.shown?.onError({ title: '', description: '' })],
    [
      'the Back button',
      () => fireEvent(screen.getAllByTestId('header-close-button').at(-1)!, 'requestClose'),
    ],
  ])('can be started again after %s has ended it', async (_, end) => {
    const app = await reachChallenge();
    await act(async () => end());
    await wait(1000);
    expect(countCharges(app)).toBe(1);
    await pay();
    expect(app.getPath()).toBe(SUCCESS);
  });

  // A challenge is demanded but there is no page to show for it, so the user gets an error and
  // stays on the review page.
  it('fails without a URL', async () => {
    const app = await payWith({ stripe3dsRequired: true });
    expect(screen.getByText(SNAG)).toBeVisible();
    expect(app.getPath()).toBe(REVIEW);
  });
});

it.each([
  ['P50022', 'We couldn’t make your payment due to insufficient funds.'],
  ['P50027', 'Payments unavailable'],
])('explains %s also to whoever has left the page by then', async (code, text) => {
  // The refusal arrives after three seconds, when the screen has already been replaced, so the
  // explanation cannot depend on that screen being mounted.
  const refuse = async () => {
    await new Promise((resolve) => setTimeout(resolve, 3_000));
    return refused(code);
  };
  await open({ answers: { [`POST ${PAY}`]: refuse } });
  await pay();
  act(() => router.replace(CHANGE_CARD));
  await wait(4_000);
  expect(screen.getByText(text)).toBeVisible();
});

describe('a charge whose response is lost', () => {
  const STATUS = 'GET /payment/*/status';

  // The charge really happens and just its response is replaced by a network failure. One request
  // is enough, because the status read afterwards shows the payment.
  it('succeeds once the payment status shows it', async () => {
    const app = await open({
      answers: { [`POST ${PAY}`]: (_, real) => real().then(() => offline) },
    });
    await pay();
    expect(countCharges(app)).toBe(1);
    expect(app.getPath()).toBe(SUCCESS);
  });

  it('is read back before another is sent, even from a new screen', async () => {
    const app = await open({ answers: { [`POST ${ACCEPT}`]: {}, [`POST ${PAY}`]: offline } });
    // Fails only the reading with isActivity, the one that would confirm the payment; other
    // readings of the status work as usual. So it stays unknown whether the card was charged.
    app.answers[STATUS] = ({ query }, real) => (query.isActivity ? offline : real());
    await pay();
    expect(screen.getByText(/couldn’t confirm your payment of \$404.00/)).toBeVisible();
    // With the outcome still unknown, another press must read the status first and send no charge,
    // so the count stays at 1.
    await pay();
    expect(countCharges(app)).toBe(1);

    const paid = [{ category: 'DOWN_PAYMENT', status: 'COMPLETE' }];
    app.answers[STATUS] = ({ query }, real) => (query.isActivity ? paid : real());
    // The open charge has to be remembered beyond the life of the screen: the new one finds the
    // completed down payment and goes on to success without charging.
    await reopen();
    await pay();
    expect(countCharges(app)).toBe(1);
    expect(app.getPath()).toBe(SUCCESS);
  });
});

// P50018 appears twice on purpose: from accepting it gives the plain text on insufficient funds,
// from the charge the one that names the amount. The codes ending in "in words" are those
// explained by the server's message.
it.each([
  [ACCEPT, 'P50018', 'We couldn’t make your payment due to insufficient funds.'],
  [ACCEPT, 'O80006', 'O80006 in words'],
  [PAY, 'P50022', 'We couldn’t make your payment due to insufficient funds.'],
  [PAY, 'P50018', /payment of \$404.00 due to insufficient funds/],
  [PAY, 'P50027', 'Payments unavailable'],
  [PAY, 'P50099', 'P50099 in words'],
])('explains why %s fails with %s, and allows a retry', async (path, code, text) => {
  const app = await open({ answers: { [`POST ${path}`]: refused(code) } });
  await pay();
  expect(screen.getByText(text)).toBeVisible();

  // The usual answer is back, so the second press also shows that the failure left nothing behind
  // that blocks a payment.
  delete app.answers[`POST ${path}`];
  await pay();
  expect(app.getPath()).toBe(SUCCESS);
});

it('takes debit cards only, and warns before changing the card that pays the rent', async () => {
  const app = await open({
    prepare: (person) => {
      person.cards[0]!.cardType = 'credit';
      // Both the card and the rent are prepared here: the active connection is what makes the
      // change of card ask for a confirmation.
      Object.assign(maple(person), { status: 'ACTIVE', offerState: 'ACTIVE' });
    },
  });
  await pay();
  expect(screen.getByText('Credit cards not accepted')).toBeVisible();
  expect(app.sent(ACCEPT)).toEqual([]);
  await press('done-button');

  await press('change-cta');
  expect(screen.getByText('Payment method will be updated')).toBeVisible();
  // Confirming the warning is what leads on to the card screen.
  await press('done-button');
  expect(app.getPath()).toBe(CHANGE_CARD);
});
