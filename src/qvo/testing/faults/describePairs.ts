import { screen } from '@testing-library/react-native';

import { formatDollarAmount } from '@qvo/utils/money';

import { closeApp, renderApp, wait, type App, type Options } from '../renderApp';
import { losesConnectionForAWhile } from './faults';
import { tapping } from './steps';
import { isSpinning, readScreen, type Flow } from './walk';

interface Payment extends Pick<Flow, 'name' | 'steps' | 'request' | 'success'> {
  /** The names of those that are not on offer once this one is made. */
  ends?: RegExp;
}

interface Group {
  start: Options;
  /** Reads a running total from the server, in cents. */
  total: (app: App) => number;
  payments: Payment[];
}

const POLL_MS = 250;
const PATIENCE_MS = 15_000;
const OUTAGE_MS = 8_000;
const TIME_LIMIT_MS = 30 * 60_000;

const closing = tapping(/^(Done|Close)$/);

async function waitFor(isReady: () => unknown) {
  for (let ms = 0; ms < PATIENCE_MS && !isReady(); ms += POLL_MS) await wait(POLL_MS);
}

/** Loses the response of one payment, and then makes another until money moves. */
async function payAfterLostPayment({ start, total }: Group, lost: Payment, next: Payment) {
  const problems: string[] = [];
  const app = await renderApp(start);
  app.setLine(losesConnectionForAWhile({ name: lost.request, nth: 1 }).line!);

  /** Returns by how much the total has changed. */
  async function pay({ steps }: Payment, isEnd: () => unknown) {
    const before = total(app);
    for (const step of steps) {
      await waitFor(() => step.find(app));
      if (!step.find(app)) problems.push(`cannot ${step.name} at ${app.getUrl()}: ${readScreen()}`);
      step.find(app)?.(1);
      await wait(POLL_MS);
    }
    await waitFor(isEnd);
    return Math.abs(total(app) - before);
  }
  const leave = async () => {
    for (let sheets = 0; sheets < 3 && closing.find(app); sheets++) {
      closing.find(app)!(1);
      await wait(1_000);
    }
  };
  const isTold = (cents: number) =>
    readScreen().includes(formatDollarAmount(cents, { showCents: false }));

  const lostCents = await pay(lost, () => !isSpinning() && closing.find(app));
  if (!isTold(lostCents))
    problems.push(`${formatDollarAmount(lostCents)} is lost: ${readScreen()}`);
  await wait(OUTAGE_MS);
  await leave();

  const isSuccessShown = () =>
    typeof next.success === 'function'
      ? next.success(app)
      : screen.queryAllByText(next.success).length > 0;
  let taken = 0;
  for (let presses = 0; presses < 3 && taken === 0; presses++) {
    taken = await pay(next, () => !isSpinning() && closing.find(app));
    const problem = `takes ${formatDollarAmount(taken)} and says: ${readScreen()}`;
    // With nothing taken, the customer hears of the earlier payment.
    if (isSuccessShown() !== taken > 0 || !isTold(taken || lostCents)) problems.push(problem);
    await leave();
  }
  if (taken === 0) problems.push('never gets through');

  await closeApp();
  jest.clearAllMocks();
  return problems.map((problem) => `${lost.name}, then ${next.name}: ${problem}`);
}

/**
 * For payments that share a lock: the response of one is lost, and then the same customer makes
 * another. What is told as paid was taken, and what was taken is told.
 */
export function describePairs(group: Group) {
  const pairs = group.payments.flatMap((lost) =>
    group.payments
      .filter(({ name }) => !lost.ends?.test(name))
      .map((next) => ({ lost, next, name: `${lost.name}, then ${next.name}` })),
  );
  const only = new RegExp(process.env.ONLY_FAULT ?? '');
  const tried = process.env.ALL_FAULTS ? pairs : pairs.slice(1, 2);

  test.each(tried.filter(({ name }) => only.test(name)))(
    'after a lost response: $name',
    async ({ lost, next }) => {
      expect(await payAfterLostPayment(group, lost, next)).toEqual([]);
    },
    TIME_LIMIT_MS,
  );
}
