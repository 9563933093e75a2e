/*
 * Walks through the whole app to check that looking at the next month does not change which month
 * gets paid. A case combines a renter, a detour that ends at home and a way to the pay button.
 * After paying, it compares the amount on the button with the money collected, both overall and
 * for the month that the page named.
 */
import { screen } from '@testing-library/react-native';

import { Screens } from '@qvo/navigation/types';
import { tapping, toPress } from '@qvo/testing/faults/steps';
import { readScreen } from '@qvo/testing/faults/walk';
import {
  press,
  pressHardwareBack,
  renderApp,
  tap,
  wait,
  type App,
  type Options,
} from '@qvo/testing/renderApp';
import { formatDollarAmount } from '@qvo/utils/money';

import { reopen } from '../../../../sandbox/people/builders';
import { listPayButtons, payFrom } from './testing/payButtons';
import { collected } from './testing/payments';

/** How the ids of their bills end. */
const BILLS = { March: '2026-03-01', April: '2026-04-01' };

/**
 * Picks the row by category and bill, since a payment of the same category can exist for another
 * month.
 */
const payingPartOf =
  (category: string): Options['prepare'] =>
  ({ payments }) =>
    reopen(
      payments.find(
        (row) => row.category === category && row.billTransactionId.endsWith(BILLS.March),
      ),
      200_00,
    );

/**
 * The keys serve as test names and are what `shortList` refers to.
 */
const renters: Record<string, Options> = {
  'autopay on': { phone: '2125550100' },
  'autopay off': { phone: '2135550101' },
  'one payment': { phone: '2125550118' },
  'a partly paid first payment': { phone: '2125550100', prepare: payingPartOf('DOWN_PAYMENT') },
  'a partly paid second payment': { phone: '2125550101', prepare: payingPartOf('REPAYMENT') },
};

type Walk = (app: App) => Promise<void>;

/** Each leads back to home. */
const sideWays: Record<string, Walk> = {
  // Stays on home with the next month still selected, with no navigation in between that could
  // reset it.
  nothing: async () => {},
  'a page of the settings': async () => {
    await press('tab-settings');
    await tap('Membership');
    await pressHardwareBack();
    await press('tab-home');
  },
  'the details of the rent': async () => {
    await press('home-bill-status');
    await pressHardwareBack();
  },
  'a link': async (app) => {
    await app.openLink('orva://refer-a-friend');
    await pressHardwareBack();
  },
  'the card form': async () => {
    await press('change-cta');
    await pressHardwareBack();
  },
};

/** From home to the page with the pay button. */
const ways: Record<string, Walk> = {
  home: async () => {},
  'the details of a payment': async () => {
    // When no matching element can be pressed, nothing happens and the walk goes on from home.
    toPress(screen.getAllByTestId(/^transactionId-button-down_payment.*-pressable$/))?.(1);
  },
  Activity: async (app) => {
    await press('tab-activity');
    tapping(/^(Due Mar|Partially paid)/).find(app)?.(1);
  },
  'the help center': async () => {
    await tap('Win a month of free rent!');
    await tap('Start inviting');
    await press('header-help');
    await press('help-center');
  },
  'a link': (app) => app.openLink(`orva:/${Screens.HANDLE_PAY_NOW_DEEPLINK}`),
};

/** `npm run test:faults` tries them all. */
const shortList = [
  ['autopay off', 'nothing', 'home'],
  ['a partly paid first payment', 'the details of the rent', 'a link'],
];
/**
 * Five renters, five detours and five ways give 125 cases.
 */
const allCases = Object.keys(renters).flatMap((renter) =>
  Object.keys(sideWays).flatMap((sideWay) =>
    Object.keys(ways).map((way) => [renter, sideWay, way]),
  ),
);

test.each(process.env.ALL_FAULTS ? allCases : shortList)(
  'pays the month and the amount shown after a look at the next month: %s, then %s, then %s',
  async (renter, sideWay, way) => {
    const app = await renderApp({
      ...renters[renter!],
      experiments: { 'self-help': 'treatment', 'self-help-tier1-tier2': 'treatment' },
    });
    // Every case starts from this step; the detour and the way then test whether the choice of
    // month leaks into the payment.
    await press('next-month');
    await sideWays[sideWay!]!(app);
    await ways[way!]!(app);
    await wait(1_000);

    // A page without a month is about what is due.
    const month = /\bApril rent\b/.test(readScreen()) ? 'April' : 'March';
    // Adds up what was collected on the person's payments for one bill, recognised by the end of
    // its id.
    const collectedFor = (bill: string) =>
      app.person.payments
        .filter(({ billTransactionId }) => billTransactionId.endsWith(bill))
        .reduce((sum, { id }) => sum + collected(app, id), 0);
    // Measured before paying, because a renter may already have paid something; only the
    // difference counts below.
    const before = { all: collected(app), named: collectedFor(BILLS[month]) };
    // Some ways end on a page that has a pay button leading further, so the first one is pressed
    // if present.
    toPress(listPayButtons())?.(1);
    await wait(1_500);
    const shown = await payFrom(app, () => collected(app) > before.all);
    // Not every way offers a payment to everybody, but home does.
    if (!shown && way !== 'home') return;

    // The amount taken must equal the one shown, and all of it must have gone to the named month.
    // The second check catches a correct amount that lands on the wrong bill.
    const taken = collected(app) - before.all;
    expect(formatDollarAmount(taken)).toBe(shown);
    expect(collectedFor(BILLS[month]) - before.named).toBe(taken);
  },
);
