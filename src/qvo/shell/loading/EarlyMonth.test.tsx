/*
 * Restarts the app for a returning customer while the flags are held back, and counts bill and
 * payment requests at two moments. The early count shows what was read behind the splash screen,
 * the later one whether home used those responses or asked again.
 */
import { screen } from '@testing-library/react-native';

import { renderApp, wait } from '@qvo/testing/renderApp';
import { slowly, type Answers } from '@qvo/testing/server';

const FIRST_PAYMENT = 'Thu, Mar 5';

/** Starts the app again as a signed-in customer whose flags take long to load. */
async function restart(phone: string, answers: Answers = {}) {
  const app = await renderApp({ phone });
  let sendFlags = () => {};
  // Taking the resolver out of the promise lets the test decide when the flags arrive.
  const untilSent = new Promise<void>((resolve) => (sendFlags = resolve));
  const countAll = () => ({
    bill: app.requestsTo('GET /bill/*').length,
    payments: app.requestsTo('GET /payment/*/status').filter(({ query }) => query.overrideBpMonth)
      .length,
  });
  // The first start has already sent requests of its own, which are subtracted from the later
  // counts.
  const before = countAll();
  const countReads = () => {
    const { bill, payments } = countAll();
    return { bill: bill - before.bill, payments: payments - before.payments };
  };

  // The answers have to be in place before the restart, which sends the requests they apply to.
  Object.assign(app.answers, answers, { 'GET /account/sticky-flags': () => untilSent });
  await app.restart();
  const early = countReads();
  expect(screen.queryByText(FIRST_PAYMENT)).toBeNull();
  sendFlags();
  await wait(1_000);
  return { early, countReads };
}

it.each<{ line: string; answers: Answers; payments: number }>([
  { line: 'good', answers: {}, payments: 1 },
  { line: 'slow', answers: { 'GET /bill/*': slowly(2_000) }, payments: 0 },
])('reads the month while the flags load, once, on a $line line', async ({ answers, payments }) => {
  // On the slow line the payments still wait for the bill's due date, hence 0 early. The final
  // count of one each shows that home joined the pending read.
  const { early, countReads } = await restart('2125550100', answers);
  expect(early).toEqual({ bill: 1, payments });
  expect(screen.getByText(FIRST_PAYMENT)).toBeOnTheScreen();
  expect(countReads()).toEqual({ bill: 1, payments: 1 });
});

it('leaves no error behind when the early read fails', async () => {
  let failures = 0;
  // The counter is 0 on the first call, which fails, and 1 on the second, which gets the real
  // answer. That makes two bill reads but one payment read.
  const { countReads } = await restart('2125550100', {
    'GET /bill/*': (_, real) => (failures++ ? real() : new TypeError('Network request failed')),
  });
  expect(screen.getByText(FIRST_PAYMENT)).toBeOnTheScreen();
  expect(countReads()).toEqual({ bill: 2, payments: 1 });
});

it.each([
  { who: 'is still signing up', phone: '2125550105' },
  { who: 'has canceled', phone: '2125550114' },
])('reads nothing early for a customer who $who', async ({ phone }) => {
  expect((await restart(phone)).early).toEqual({ bill: 0, payments: 0 });
});
