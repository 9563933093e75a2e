/*
 * Performs two actions in a row as one person and checks that the app still tells the truth. An
 * action is a named list of steps, which `perform` carries out while comparing the amount on the
 * confirming button with the money taken. Afterwards `follow` reads the tabs, restarts the app and
 * reads them again; a difference means that the running app showed something stale. Actions that
 * the first one has made impossible are passed over.
 */
import { Screens } from '@qvo/navigation/types';
import {
  confirming,
  opening,
  pressing,
  tapping,
  typing,
  type Step,
} from '@qvo/testing/faults/steps';
import { isSpinning, readScreen } from '@qvo/testing/faults/walk';
import {
  closeApp,
  navigate,
  renderApp,
  wait,
  type App,
  type Options,
} from '@qvo/testing/renderApp';
import { formatDollarAmount } from '@qvo/utils/money';

import { awaitsFirstPayment } from '../../../../sandbox/charges';
import { storeFunds } from '../../../../sandbox/people/builders';
import { collected, thisMonthsRow } from './testing/payments';

const TIME_LIMIT_MS = 60 * 60_000;
/**
 * With the poll below this allows 16 waits for a step to appear.
 */
const PATIENCE_MS = 8_000;
const POLL_MS = 500;
const TABS = [Screens.HOME, Screens.BILLS, Screens.ACTIVITY];

const paying = confirming(tapping(/^Pay \$[\d,.]+$/));
const closing = tapping(/^(Done|Continue|Got it|Back to bills)$/);
/** Not everybody is asked this. */
const ifAsked = (step: Step): Step => ({ ...step, find: (app) => step.find(app) ?? (() => {}) });

/**
 * This type leaves out undefined, hence the casts where a row may be missing.
 */
type Row = ReturnType<typeof thisMonthsRow>;

/** Opens a page for a payment of this month, as long as there is one. */
const openingFor = (
  category: string,
  getHref: (row: Row) => ReturnType<Parameters<typeof opening>[0]>,
) => ({
  name: `open the ${category}`,
  // Yields undefined without such a row, which `perform` takes as a step that is not there yet.
  find: (app: App) =>
    (thisMonthsRow(app, category) as Row | undefined) &&
    opening(() => getHref(thisMonthsRow(app, category))).find(app),
});
/** No page offers the second payment before the first is made. */
function openingPayment(category: string): Step {
  const step = openingFor(category, ({ id }) => ({
    pathname: Screens.MAKE_PAYMENT,
    params: { paymentId: id },
  }));
  // When "pay second" comes before "pay first", the row exists but its step is withheld, so the
  // second payment is left out instead of being forced through a link.
  const isEarly = (app: App) => {
    const row = thisMonthsRow(app, category) as Row | undefined;
    return row && awaitsFirstPayment(app.person, row);
  };
  return { ...step, find: (app) => (isEarly(app) ? undefined : step.find(app)) };
}
/**
 * The extra parameters go last; rescheduling uses them to arrive with its form open.
 */
const openingDetails = (category: string, params = {}) =>
  openingFor(category, ({ id, billerAccountPublicId }) => ({
    pathname: Screens.TRANSACTION_DETAILS,
    params: { id, billerAccountPublicId, ...params },
  }));
const openingWithdrawal = opening(() => Screens.WITHDRAW_FUNDS);
/** Only a debit card can receive money. */
const openingWithdrawalToDebit: Step = {
  ...openingWithdrawal,
  // Without a debit card the step is never found, and the whole withdrawal is left out.
  find: (app) =>
    app.person.cards.some(({ cardType }) => cardType === 'debit')
      ? openingWithdrawal.find(app)
      : undefined,
};
const transferring = (openingForm: Step) => [
  openingForm,
  typing('funds-amount-input', '25'),
  tapping('Continue'),
  closing,
];

const changeCard = [
  opening(() => Screens.CHANGE_CARD),
  typing('card-input', '42424242424242421240123'),
  tapping('Add card'),
  closing,
];
const cancelMembership = [
  opening(() => '/settings/membership'),
  pressing('cancel-membership-link-button'),
  ifAsked(tapping(/pay later$/)),
  // A card that is paid for but not used stops the cancellation.
  pressing(/^(cancel-membership|bill-payment-in-progress)-modal-primary-button$/),
  ifAsked(closing),
];

/**
 * The place of a step matters: `perform` forgives a missing step only among the first two of a
 * list.
 */
type Actions = Record<string, Step[]>;

const rentActions: Actions = {
  'pay first': [openingPayment('DOWN_PAYMENT'), paying, closing],
  'pay second': [openingPayment('REPAYMENT'), paying, closing],
  'change the card': changeCard,
  'cancel the membership': cancelMembership,
  refund: [
    openingDetails('DOWN_PAYMENT'),
    tapping('Refund payment'),
    pressing('refund-first-payment-terms-checkbox'),
    pressing('refund-first-payment-confirm-button'),
    closing,
  ],
  reschedule: [
    openingDetails('REPAYMENT', { withRescheduleOpen: 'true' }),
    tapping('20'),
    pressing('action-wrapper-save-button'),
  ],
  'change the estimate': [
    opening(() => Screens.UPDATE_OFFER_RENT_AMOUNT),
    typing('amount-input', '1500'),
    pressing('submit-button'),
    closing,
  ],
  'change the split': [
    opening(() => Screens.CHANGE_SECOND_PAYMENT),
    typing('change-second-payment-input', '500.00'),
    pressing('change-second-payment-submit-button'),
  ],
  deposit: transferring(opening(() => Screens.ADD_FUNDS)),
  withdraw: transferring(openingWithdrawalToDebit),
};

const openingBills = opening(() => Screens.BILLS);
const billActions: Actions = {
  'pay first': [
    openingBills,
    pressing('payment-card-down_payment_ba_phone_2026-03-31-pay-now'),
    pressing('confirm-payment-schedule-button'),
    paying,
    closing,
  ],
  'pay second': [
    openingBills,
    pressing('payment-card-repayment_ba_phone_2026-03-31-pay-now'),
    paying,
    closing,
  ],
  'remove the bill': [
    opening(() => ({
      pathname: Screens.BILLER_SETTINGS,
      params: { billerAccountPublicId: 'ba_phone' },
    })),
    pressing('remove-bill-button'),
    ifAsked(tapping('Remove bill now and pay later')),
    tapping('Yes, remove bill'),
    closing,
  ],
  'change the card': changeCard,
  'cancel the membership': cancelMembership,
};

async function waitFor(isReady: () => unknown) {
  // Looks before it waits, so a ready page costs no time, and looks once more after the last wait.
  for (let ms = 0; ms < PATIENCE_MS && !isReady(); ms += POLL_MS) await wait(POLL_MS);
  return isReady();
}

/** Returns what went wrong. An action that no page offers is left out. */
async function perform(app: App, steps: Step[]): Promise<string | undefined> {
  for (const [index, step] of steps.entries()) {
    // An `ifAsked` step always finds something, so the wait below ends at once for it. This second
    // is the time its question has to appear.
    await wait(1_000);
    if (!(await waitFor(() => step.find(app)))) {
      // The first two steps reach the action, and if one is missing the action is not on offer.
      // For a bill that was removed, the pay button is step 1 and its absence is fine, but a
      // missing confirmation at step 2 is a problem.
      return index > 1 ? `cannot ${step.name} at ${app.getUrl()}: ${readScreen()}` : undefined;
    }
    const before = collected(app);
    // The text is read before the press, which may replace the page. It is falsy for steps that
    // confirm nothing, and those skip the check of the amount.
    const shown = step.confirms && readScreen();
    step.find(app)!(1);
    await wait(POLL_MS);
    if (!shown) continue;
    // The money is counted only after the page has settled and offers a way to close it.
    await waitFor(() => !isSpinning() && closing.find(app));
    const taken = formatDollarAmount(collected(app) - before);
    // The confirming button has to be the last text on the page, as the comparison looks at the
    // end.
    if (!shown.endsWith(`Pay ${taken}`)) return `took ${taken} but showed: ${shown}`;
  }
  return undefined;
}

async function readPages() {
  const pages: string[] = [];
  for (const tab of TABS) {
    await navigate(tab);
    await wait(1_500);
    await waitFor(() => !isSpinning());
    // A countdown would differ between the two readings without anything being wrong.
    pages.push(readScreen().replace(/\d+ min \d+ sec/, ''));
  }
  return pages;
}

async function follow(start: Options, actions: Actions, names: string[]) {
  const app = await renderApp(start);
  const problems: (string | undefined)[] = [];
  // One after another in the same app, so the second action meets whatever the first left behind.
  for (const name of names) problems.push(await perform(app, actions[name]!));
  const pages = await readPages();
  await app.restart('/');
  const renewed = await readPages();
  pages.forEach((page, index) => {
    // Pages are compared by position, so both readings must visit the tabs in the same order.
    if (page !== renewed[index]) problems.push(`shows ${page}\ninstead of ${renewed[index]}`);
  });
  await closeApp();
  jest.clearAllMocks();
  return problems.filter(Boolean).map((problem) => `${names.join(', ')}: ${problem}`);
}

const renter: Options = {
  phone: '2125550110',
  prepare: (person) => storeFunds(person, 10_000),
};

describe.each([
  [
    'rent',
    renter,
    rentActions,
    [
      ['change the card', 'pay first'],
      ['pay first', 'pay second'],
      ['pay first', 'cancel the membership'],
    ],
  ],
  ['a household bill', { phone: '5125550110' }, billActions, [['pay first', 'remove the bill']]],
])('two actions in a row on %s', (_, start, actions, shortList) => {
  const names = Object.keys(actions);
  // Order counts and no action is paired with itself: ten rent actions give 90 pairs, and five
  // bill actions give 20.
  const pairs = names.flatMap((first) =>
    names.filter((second) => second !== first).map((second) => [first, second]),
  );
  // Without `ALL_FAULTS` only the short lists run, three pairs for rent and one for the bill.
  test.each(process.env.ALL_FAULTS ? pairs : shortList)(
    '%s, then %s',
    async (...pair) => {
      expect(await follow(start, actions, pair as string[])).toEqual([]);
    },
    TIME_LIMIT_MS,
  );
});
