/*
 * Checks that the pay buttons a seeded person can reach show, take and report the same amount.
 * findPayButtons records the buttons of three tabs and of the details behind their rows, then
 * follow starts a new app for each one, presses it and lets payFrom finish the payment. A button
 * is kept as tab, row and index, not as an element, because the app it was found in is closed
 * before the presses begin.
 */
import { screen, within } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { Screens } from '@qvo/navigation/types';
import { approvingChallenge, pressing, tapping, toPress } from '@qvo/testing/faults/steps';
import { closeApp, navigate, renderApp, wait, type App } from '@qvo/testing/renderApp';
import { formatDollarAmount } from '@qvo/utils/money';

import { seeds } from '../../../../sandbox/people';
import { collected } from './testing/payments';

/** What led to a wrong amount once. `npm run test:faults` walks the buttons of everybody. */
const SHORT_LIST = ['2135550110', '2135550115', '3125550113', '3125550114', '3125550119'];

/**
 * Anchored at both ends, so 'Pay $25.00 now' matches and plain 'Pay $25.00' does not. The latter
 * is left to PAY_AMOUNT, which payFrom uses to confirm.
 */
const PAY = /^(Make payment( now| again)?|Pay now|Pay \$.+ now|Pay balance|Reactivate account)$/;
const PAY_AMOUNT = /^Pay \$[\d,.]+$/;
const TABS = [Screens.HOME, Screens.BILLS, Screens.ACTIVITY];
const TIME_LIMIT_MS = 60 * 60_000;

const reviewing = pressing(
  /^(review-payments-cta|confirm-payment-schedule-button|action-needed-make-payment|guided-index-next-cta)$/,
);

/** A pay button, by its place on a tab or on the details that one of the tab's rows opens. */
interface PayButton {
  tab: (typeof TABS)[number];
  row?: number;
  index: number;
}

const listPayButtons = () => screen.queryAllByText(PAY).filter((label) => toPress([label]));

const listRows = () =>
  screen.queryAllByRole('button').filter((row: ReactTestInstance) => {
    const { queryAllByText } = within(row);
    // A row must show a dollar amount and hold no text that starts with Pay, Make or Win, which
    // keeps the pay buttons themselves from being taken for rows.
    return queryAllByText(/\$\d/).length > 0 && queryAllByText(/^Pay|^Make|^Win/).length === 0;
  });

async function open({ tab, row }: Omit<PayButton, 'index'>) {
  await navigate(tab);
  await wait();
  if (row === undefined) return;
  // The slice is empty when the row is gone, and the optional call then skips the press if toPress
  // returns nothing.
  toPress(listRows().slice(row, row + 1))?.(1);
  await wait();
}

async function findPayButtons(phone: string) {
  const found: PayButton[] = [];
  const app = await renderApp({ phone });
  for (const tab of TABS) {
    await open({ tab });
    // When the app ends up on another path, the buttons on screen do not belong to this tab.
    if (app.getPath() !== tab) continue;
    found.push(...listPayButtons().map((_, index) => ({ tab, index })));
    for (const row of listRows().keys()) {
      // Opening a row leaves the tab, so each round navigates back to it first.
      await open({ tab, row });
      // The press opened no details, and the tab's own buttons are already in the list.
      if (app.getPath() === tab) continue;
      found.push(...listPayButtons().map((_, index) => ({ tab, row, index })));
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
async function payFrom(app: App, hasMoved: () => boolean) {
  let shown: string | undefined;
  // Five presses at most, so a flow that never takes money still ends.
  for (let presses = 0; presses < 5 && !hasMoved(); presses += 1) {
    const confirming = tapping(PAY_AMOUNT).find(app);
    // Read before the press, which may replace the screen. Cutting four characters turns 'Pay
    // $25.00' into '$25.00', the form that formatDollarAmount is compared with.
    if (confirming) shown = screen.queryAllByText(PAY_AMOUNT).at(-1)?.children.join('').slice(4);
    (confirming ?? approvingChallenge.find(app) ?? reviewing.find(app))?.(1);
    await wait(2_500);
  }
  return shown;
}

async function follow(phone: string, button: PayButton): Promise<string | undefined> {
  const app = await renderApp({ phone });
  await open(button);
  const before = collected(app);
  // Counts from the moment before the press, so earlier payments of this person are left out.
  const taken = () => collected(app) - before;
  toPress(listPayButtons().slice(button.index, button.index + 1))?.(1);
  await wait(1_500);

  const shown = await payFrom(app, () => taken() > 0);
  const amount = formatDollarAmount(taken());
  const told = readScreen();
  const path = app.getPath();
  // Some people have a card that is refused.
  const isAsShown = shown === amount || (taken() === 0 && Boolean(app.getParams().errorCode));
  // The final screen must name the amount too, even when the card was refused and nothing was
  // taken.
  const isOneAmount = isAsShown && shown !== undefined && told.includes(shown);
  await closeApp();
  jest.clearAllMocks();
  return isOneAmount
    ? undefined
    : `${JSON.stringify(button)} shows ${shown}, takes ${amount} and ends at ${path}: ${told}`;
}

/**
 * The first two characters of the seeded phone are dropped to match the form used in SHORT_LIST.
 * Setting ALL_FAULTS lets everybody through.
 */
const people = seeds
  .map(({ phone, shows }) => ({ phone: phone.slice(2), shows }))
  .filter(({ phone }) => process.env.ALL_FAULTS || SHORT_LIST.includes(phone));

test.each(people)(
  'each pay button of $phone shows, takes and reports one amount: $shows',
  async ({ phone }) => {
    const problems: (string | undefined)[] = [];
    for (const button of await findPayButtons(phone)) problems.push(await follow(phone, button));
    // Problems are gathered over all buttons, so one failure lists each wrong button of this
    // person.
    expect(problems.filter(Boolean)).toEqual([]);
  },
  TIME_LIMIT_MS,
);
