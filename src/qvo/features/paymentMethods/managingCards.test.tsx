/*
 * Covers the wallet from the user's side: failed loading, fees, removing cards, choosing their
 * roles, editing an address and the offer to add funds. Most tests render the app for one person
 * with three cards, replace chosen server answers through `answers` or the person's data through
 * `prepare`, and then check the screen, the route, the requests or the logged events. The last two
 * tables call plain functions directly and need no app.
 */
import { act, screen } from '@testing-library/react-native';

import { Screens } from '@qvo/navigation/types';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { OrvaError } from '@qvo/providers/api/errors';
import { enter, navigate, press, renderApp, tap, wait } from '@qvo/testing/renderApp';

import { getFundsRestrictions, type FundsSituation } from './screen/getFundsRestrictions';
import { getLimitEvents } from './screen/limitEvents';

/** Debit 5556 (default), debit 8210 (backup), credit 4242 (unranked), and $120 in funds. */
const THREE_CARDS = '5125550100';
/**
 * The apostrophe is the typographic one; a straight one would not match the text on screen.
 */
const LOAD_ERROR = 'We couldn’t load this.';

/**
 * `options` is spread last, so a test can replace the profile as well as add answers.
 */
const openWallet = (options: Parameters<typeof renderApp>[0] = {}) =>
  renderApp({
    phone: THREE_CARDS,
    profile: 'new wallet',
    url: Screens.PAYMENT_METHODS,
    ...options,
  });

/**
 * The wait has to cover a chain of sheets: the removal starts once the loading sheet has opened,
 * and its result shows after that sheet has closed.
 */
async function confirmRemoval(link: string) {
  await tap(link);
  await tap('Remove');
  await wait(2_000);
}

describe('a failed request does not read as an empty wallet', () => {
  test('without the cards, pulling down brings them back', async () => {
    const app = await openWallet({ answers: { 'GET /wallet/cards': new Error('offline') } });
    expect(screen.getByText(LOAD_ERROR)).toBeTruthy();
    expect(screen.queryByText(/You must add a card/)).toBeNull();

    // From here on the request is no longer made to fail, so the refresh can succeed.
    delete app.answers['GET /wallet/cards'];
    const controls = screen.UNSAFE_getAllByProps({ testID: 'page-content-refresh-control' });
    // `void` keeps the callback from returning the handler's promise, so `act` stays synchronous
    // and the `wait` below gives the request its time.
    act(() => void controls.at(-1)?.props.onRefresh());
    await wait();
    expect(screen.getByText('Saved payment methods')).toBeTruthy();
  });

  test('without the funds, only their card is replaced', async () => {
    await openWallet({ answers: { 'GET /wallet/funds': new Error('offline') } });
    expect(screen.getByText(LOAD_ERROR)).toBeTruthy();
    // A balance that could not be loaded must not look like a balance of zero.
    expect(screen.queryByText('$0')).toBeNull();
    expect(screen.getByText('Saved payment methods')).toBeTruthy();
  });

  test('card info says so and waits for the user', async () => {
    const app = await openWallet({ answers: { 'GET /wallet/cards': new Error('offline') } });
    await navigate({ pathname: Screens.CARD_INFO, params: { paymentMethodId: '1002' } });
    // The screen stays open after the failure; leaving it takes the tap on 'Close' below.
    expect(app.getPath()).toBe(Screens.CARD_INFO);

    await tap('Close');
    expect(app.getPath()).toBe(Screens.PAYMENT_METHODS);
  });
});

test.each([
  ['Debit 8210', '1%'],
  ['Credit 4242', '2.5%'],
])('card info names the whole fee of %s', async (card, fee) => {
  await openWallet();
  await tap(card);
  expect(screen.getByText(fee)).toBeTruthy();
});

describe('removing a card', () => {
  test('card info goes back one screen, which confirms it once', async () => {
    const app = await openWallet();
    await tap('Debit 8210');
    await confirmRemoval('Delete card');

    // 1002 is the id of debit 8210. A length of one shows that a single confirmation sends a
    // single request.
    expect(app.sent('/wallet/cards/1002/delete')).toHaveLength(1);
    expect(app.getPath()).toBe(Screens.PAYMENT_METHODS);
    expect(screen.getByText('Card removed')).toBeTruthy();
    // The transition's end and a timer can both trigger this modal, so the count guards against
    // showing it twice.
    expect(app.events('multi_card_success_modal_viewed')).toHaveLength(1);
  });

  test('a refusal is explained, and a second try works', async () => {
    // The message is empty, so the text expected below has to come from the error code.
    const tooFast = new OrvaError({ code: 'G20002', message: '' });
    const app = await openWallet({
      profile: 'backup cards',
      answers: { 'POST /wallet/cards/*/delete': tooFast },
    });
    await confirmRemoval('Remove card');
    expect(screen.getByText('Slow down!')).toBeTruthy();

    // With the failing answer gone, the same steps are run again on the same screen, which shows
    // that the first failure leaves nothing behind that blocks a second try.
    delete app.answers['POST /wallet/cards/*/delete'];
    await tap('Close');
    await confirmRemoval('Remove card');
    expect(screen.getByText('Add backup card')).toBeTruthy();
  });
});

describe('choosing the default and the backup card', () => {
  // Card 4242 has the id 1003 and gets rank 1 as the default or rank 2 as the backup. Choosing no
  // backup sends rank 10 for 1002, the card that is the backup now. The last row picks the default
  // card 5556 as the backup and expects no request at all.
  test.each([
    [
      'default',
      'card-choice-4242',
      [{ path: '/wallet/payments/1003/set-rank', body: { rank: 1 } }],
    ],
    ['backup', 'card-choice-4242', [{ path: '/wallet/payments/1003/set-rank', body: { rank: 2 } }]],
    [
      'backup',
      'no-backup-option',
      [{ path: '/wallet/payments/1002/set-rank', body: { rank: 10 } }],
    ],
    ['backup', 'card-choice-5556', []],
  ])('for the %s card, pressing %s sends %j', async (role, choice, requests) => {
    const app = await openWallet();
    await tap('Edit');
    await press(`${role}-card-selector`);
    await press(choice);
    await tap('Save');

    // On arrays `toMatchObject` also compares the length, so an extra request fails the test and
    // an empty list demands none.
    expect(app.requestsTo('POST /wallet/payments/*/set-rank')).toMatchObject(requests);
    expect(app.getPath()).toBe(Screens.PAYMENT_SETTINGS);
  });

  test('a card without an id is a failed save', async () => {
    const app = await openWallet({
      // Index 2 is the card ending in 4242, which is chosen below. The cast is there because
      // TypeScript allows `delete` just on optional properties.
      prepare: ({ cards }) => delete (cards[2] as WalletCard).paymentMethodId,
    });
    await tap('Edit');
    await press('default-card-selector');
    await press('card-choice-4242');
    await tap('Save');

    // A failed save keeps the user on the selection screen, where a successful one goes back to
    // the settings.
    expect(app.getPath()).toBe(Screens.CARD_SELECTION);
    expect(app.events('card_rank_update_submitted')).toMatchObject([{ success: false }]);
  });
});

test('a stored address is shortened to what the form takes, checked and saved', async () => {
  const address = { addressLine1: '1 Elm St', addressLine2: '', city: 'Fresno' };
  const app = await renderApp({
    phone: THREE_CARDS,
    url: Screens.EDIT_CARD,
    prepare: ({ cards }) => {
      // Both values are longer than the form takes: 'California' has to become 'CA' and
      // '93650-1234' has to become '93650'.
      cards[0]!.address = { ...address, state: 'California', zipCode: '93650-1234' };
    },
  });
  await enter('city-input', '');
  await tap('Save');
  expect(screen.getByText('This field is required')).toBeTruthy();

  await enter('city-input', 'Fresno');
  await tap('Save');
  // The list holds exactly one request, which also proves that the first 'Save', with the city
  // empty, sent nothing.
  expect(app.sent('/wallet/cards/1001/update-address')).toEqual([
    { address: { ...address, state: 'CA', zipCode: '93650' } },
  ]);
});

// The first row meets both conditions, a debit card and no 'PAY_NOW' action. Each of the other two
// breaks one of them.
test.each([
  ['debit', [], true],
  ['debit', ['PAY_NOW'], false],
  ['credit', [], false],
] as const)(
  'home offers "Add funds" with a %s card and the actions %j: %s',
  async (cardType, actions, isOffered) => {
    // The status answer starts from the real rows and replaces just `availableActions`, so the
    // payments otherwise stay as the sandbox has them.
    await renderApp({
      phone: THREE_CARDS,
      flags: { 'show-hide-add-funds-cta': true },
      prepare: ({ cards }) => (cards[0]!.cardType = cardType),
      answers: {
        'GET /payment/*/status': async (_, real) =>
          (await real<object[]>()).map((row) => ({ ...row, availableActions: actions })),
      },
    });
    // Shows that the funds have loaded, so a missing button below cannot be put down to a page
    // still loading.
    expect(screen.getByText('$120 in Orva Funds')).toBeTruthy();
    expect(screen.queryByTestId('add-funds-cta') !== null).toBe(isOffered);
  },
);

describe('what restricts Orva Funds', () => {
  const funds = { unavailableAmounts: [{ reason: 'DISPUTE', amount: 2_500 }] };
  const blocking = { isBlockAddFundsEnabled: true };

  // After the situation come the notice, whether money can be added and whether it can be
  // withdrawn. The same disputed funds give 'dispute', true, true without `blocking`, but
  // 'balanceOwed', false, true with it. A deactivated product stops adding even without
  // `blocking`, and the 'ineligible' row is the one that stops withdrawing too.
  test.each<[FundsSituation, string | undefined, boolean, boolean]>([
    [{ eligibility: { reasons: [{ code: 'TOS', message: 'Accept' }] } }, undefined, true, true],
    [
      { ...blocking, funds, eligibility: { reasons: [{ code: 'CARD_TYPE', message: 'Debit' }] } },
      'ineligible',
      false,
      false,
    ],
    [{ funds }, 'dispute', true, true],
    [{ ...blocking, funds }, 'balanceOwed', false, true],
    [{ productStatus: 'DELINQUENT', blockedReason: 'FRAUD' }, undefined, true, true],
    [
      { ...blocking, productStatus: 'SUSPENDED', blockedReason: 'FRAUD' },
      'balanceOwed',
      false,
      true,
    ],
    [{ ...blocking, blockedReason: 'FRAUD_CANCELED' }, 'fraud', false, true],
    [{ productStatus: 'DEACTIVATED' }, undefined, false, true],
    [{ productStatus: 'DEACTIVATED', owesReactivationFees: true }, 'feesOwed', false, true],
  ])('%j: notice %s, add %s, withdraw %s', (situation, ...expected) => {
    const { notice, canAdd, canWithdraw } = getFundsRestrictions(situation);
    expect([notice?.kind, canAdd, canWithdraw]).toEqual(expected);
  });
});

// Unknown counts log nothing, just like 4 and 4. When both are used up, one shared event replaces
// the two separate ones. With 3 deposits left the near-limit event is already logged, next to the
// one for withdrawals.
test.each([
  [undefined, undefined, []],
  [4, 4, []],
  [0, 0, ['transaction_limit_nudge_viewed']],
  [0, 5, ['deposit_limit_nudge_viewed']],
  [3, 0, ['deposits_near_limit_nudge_viewed', 'withdrawal_limit_nudge_viewed']],
])('%s deposits and %s withdrawals left log %j', (deposits, withdrawals, events) => {
  expect(getLimitEvents(deposits, withdrawals)).toEqual(events);
});
