/*
 * Presses the pay buttons that test people can reach and checks that the amount shown, the amount
 * taken and the amount reported agree. A first run of the app records where the buttons are, as
 * page, row and index, because the elements themselves do not outlive that run. Each recorded
 * place is then opened again in an app of its own, paid from and left. The indexes therefore hold
 * only while both runs show the same rows and buttons in the same order.
 */
import { screen, within } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { Screens } from '@qvo/navigation/types';
import { approvingChallenge, pressing, tapping, toPress } from '@qvo/testing/faults/steps';
import {
  closeApp,
  navigate,
  press,
  renderApp,
  wait,
  type App,
  type Options,
} from '@qvo/testing/renderApp';
import { formatDollarAmount } from '@qvo/utils/money';

import { collected } from './payments';

/** What led to a wrong amount once. `npm run test:faults` walks the buttons of everybody. */
const SHORT_LIST = [
  '2135550110',
  '2135550115',
  '3125550113',
  '3125550114',
  '3125550119',
  '6175550103',
];

const PAY =
  /^(Make payment( now| again)?|Make your (1st|2nd) payment( early)?|Pay now|Pay \$.+ now|Pay (outstanding )?balance|Reactivate account)$/;
/**
 * The button that names the final amount. "Pay $50.00" matches here, while "Pay $50.00 now"
 * matches `PAY` and only leads towards a payment.
 */
const PAY_AMOUNT = /^Pay \$[\d,.]+$/;
const TABS: readonly string[] = [Screens.HOME, Screens.BILLS, Screens.ACTIVITY];
/** Shows the help center's rows for whoever owes something. */
const EXPERIMENTS = { 'self-help-tier1-tier2': 'treatment' };
/**
 * One hour for each person, since a single test renders the app once to search and once more for
 * each button found.
 */
const TIME_LIMIT_MS = 60 * 60_000;

const reviewing = pressing(
  /^(review-payments-cta|confirm-payment-schedule-button|action-needed-make-payment|guided-index-next-cta)$/,
);

/** A pay button, by its place on a page or on the details that one of a tab's rows opens. */
interface PayButton {
  page: string;
  /**
   * Undefined for a button on the page itself. Row 0 is a real row, so compare with undefined and
   * do not test for truth.
   */
  row?: number;
  /**
   * Position among the pay buttons of that place, not of the whole page list.
   */
  index: number;
}

export const listPayButtons = () => screen.queryAllByText(PAY).filter((label) => toPress([label]));

const listRows = () =>
  screen.queryAllByRole('button').filter((row: ReactTestInstance) => {
    // A row names a dollar amount. Anything with a text that starts with Pay, Make or Win is left
    // out, so a card with its own pay button is not taken for a row that opens details.
    const { queryAllByText } = within(row);
    return queryAllByText(/\$\d/).length > 0 && queryAllByText(/^Pay|^Make|^Win/).length === 0;
  });

const listPages = ({ person }: App) => [
  ...TABS,
  Screens.HELP_HOME,
  ...person.connections
    .filter(({ productType, status }) => productType === 'MULTI_BILL' && status === 'ACTIVE')
    .map(({ billerConnection }) => billerConnection?.billerAccountPublicId)
    .map((id) => `${Screens.BILLS_ACTION_NEEDED}?billerAccountPublicId=${id}`),
];

/**
 * Hidden actions are unfolded before the rows are counted, both when searching and when following,
 * so that a row number means the same row each time.
 */
async function open({ page, row }: Omit<PayButton, 'index'>) {
  await navigate(page);
  await wait();
  if (screen.queryByTestId('show-all-actions')) await press('show-all-actions');
  if (row === undefined) return;
  toPress(listRows().slice(row, row + 1))?.(1);
  await wait();
}

async function findPayButtons(visit: Options) {
  const found: PayButton[] = [];
  const app = await renderApp({ ...visit, experiments: EXPERIMENTS });
  for (const page of listPages(app)) {
    await open({ page });
    // A page that leads elsewhere is skipped. The test is by prefix because a page can carry a
    // query, which its path lacks.
    if (!page.startsWith(app.getPath())) continue;
    found.push(...listPayButtons().map((_, index) => ({ page, index })));
    // The row numbers come from the list as it stands when the loop starts. Each pass opens the
    // page afresh, as the pass before may have ended on a details page.
    for (const row of TABS.includes(page) ? listRows().keys() : []) {
      await open({ page, row });
      // Still on the tab, so the row opened nothing, and its buttons have been recorded already.
      if (app.getPath() === page) continue;
      found.push(...listPayButtons().map((_, index) => ({ page, row, index })));
    }
  }
  await closeApp();
  return found;
}

const readScreen = () =>
  screen
    .queryAllByText(/\S/)
    .map(({ children }) => children.filter((child) => typeof child === 'string').join(''))
    .join(' | ');

/** Presses on until money has moved, and returns the last amount that a button named. */
export async function payFrom(app: App, hasMoved: () => boolean) {
  let shown: string | undefined;
  // Five presses at most, so a flow that gets stuck ends. The final amount button goes first, then
  // the bank's challenge, then the review buttons.
  for (let presses = 0; presses < 5 && !hasMoved(); presses += 1) {
    const confirming = tapping(PAY_AMOUNT).find(app);
    // Read before the press, which may take the button away. `slice(4)` cuts "Pay ", so "Pay
    // $1,054.97" gives "$1,054.97".
    if (confirming) shown = screen.queryAllByText(PAY_AMOUNT).at(-1)?.children.join('').slice(4);
    (confirming ?? approvingChallenge.find(app) ?? reviewing.find(app))?.(1);
    await wait(2_500);
  }
  return shown;
}

/** Leaves the page that tells the outcome, if there is one. */
async function finish(app: App) {
  const shown = [app.getPath(), readScreen()];
  const done = tapping('Done').find(app);
  done?.(1);
  await wait(6_000);
  // Having no Done button counts as left. With one, the path or the texts must have changed.
  return !done || app.getPath() !== shown[0] || readScreen() !== shown[1];
}

async function follow(visit: Options, button: PayButton): Promise<string | undefined> {
  const app = await renderApp({ ...visit, experiments: EXPERIMENTS });
  await open(button);
  // The person may have paid before, so only the growth over this sum counts as taken.
  const before = collected(app);
  const taken = () => collected(app) - before;
  toPress(listPayButtons().slice(button.index, button.index + 1))?.(1);
  await wait(1_500);
  const { paymentId } = app.getParams();
  // A loan's installments are paid in order, whichever of them the page was opened for.
  const isLoan = app.person.connections.some(({ categoryType }) => categoryType === 'MOVE_IN');
  // Stays undefined for a loan or an unknown id. `collected` then counts all payments, so the
  // later check only asks that some money has moved.
  const named = isLoan ? undefined : app.person.payments.find(({ id }) => id === paymentId)?.id;
  const beforeOnNamed = collected(app, named);

  const shown = await payFrom(app, () => taken() > 0);
  const amount = formatDollarAmount(taken());
  const told = readScreen();
  const path = app.getPath();
  // Some people have a card that is refused.
  const isRefused = taken() === 0 && Boolean(app.getParams().errorCode);
  // Even a refused payment must have named an amount, and the outcome page must repeat it.
  const isOneAmount =
    (shown === amount || isRefused) && shown !== undefined && told.includes(shown);
  // Another payment often costs the same.
  const isNamedPaid = isRefused || collected(app, named) > beforeOnNamed;
  // Runs after the path and texts are read, because it leaves the page they describe.
  const isLeft = await finish(app);
  await closeApp();
  jest.clearAllMocks();
  return isOneAmount && isNamedPaid && isLeft
    ? undefined
    : `${JSON.stringify(button)} names ${named}, shows ${shown}, takes ${amount} and ends at ${path}${isLeft ? '' : ' for good'}: ${told}`;
}

/**
 * The person is prepared with the clock on the first date, and the clock jumps to `today` just
 * before launch. The first entry below thus opens the app seven days after it was last seen.
 */
const lastSeen = (now: string, phone: string, today: string): Options & { shows: string } => ({
  phone,
  shows: `last seen on ${now}, on ${today}`,
  now: `${now}T15:00:00Z`,
  prepare: (person, seenAt) => {
    person.lastSeen = seenAt;
  },
  beforeLaunch: () => void jest.setSystemTime(new Date(`${today}T15:00:00Z`)),
});
const laterVisits = [
  lastSeen('2026-03-26', '2125550100', '2026-04-02'),
  lastSeen('2026-03-02', '2125550129', '2026-03-06'),
  lastSeen('2026-03-02', '2135550109', '2026-04-16'),
  lastSeen('2026-03-02', '3125550102', '2026-04-16'),
  lastSeen('2026-03-20', '5125550110', '2026-04-01'),
];

interface Seed {
  phone: string;
  shows: string;
}

/** Several files share the people, since the tests of one file run one after another. */
export function testPayButtons(seeds: Seed[], file: number, files: number) {
  // The seeds' numbers carry two leading characters that the short list and the later visits lack.
  const people = seeds.map(({ phone, shows }) => ({ phone: phone.slice(2), shows }));
  const visits = process.env.ALL_FAULTS
    ? [...people, ...laterVisits]
    : people.filter(({ phone }) => SHORT_LIST.includes(phone));
  // `file` counts from 1. With three files, the first takes visits 0, 3 and 6, and each visit
  // lands in exactly one file.
  test.each(visits.filter((_, index) => index % files === file - 1))(
    'each pay button of $phone shows, takes and reports one amount: $shows',
    async ({ shows: _, ...visit }) => {
      const problems: (string | undefined)[] = [];
      // Buttons are followed one at a time, and problems are gathered so that one bad button does
      // not hide the next.
      for (const button of await findPayButtons(visit)) problems.push(await follow(visit, button));
      expect(problems.filter(Boolean)).toEqual([]);
    },
    TIME_LIMIT_MS,
  );
}
