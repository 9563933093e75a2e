/*
 * Runs `usePaymentLock` against a mocked request, read-back and rent query, and checks which
 * presses send money and what each one is told. `openScreen` renders the hook and collects in
 * `outcomes` what `send` resolves to or rejects with. The lock store and the query client are
 * shared by all screens of a test, so a second `openScreen` stands for a later visit, and
 * `beforeEach` has to reset both. The order in which answers are queued on the mocks decides each
 * scenario.
 */
import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';

import { resetAuthenticatedStores } from '@qvo/stores/createAuthenticatedStore';

import { OrvaError } from '../errors';
import { usePaymentLock, WENT_THROUGH, type Attempt, type RunOptions } from './usePaymentLock';

jest.mock('expo-router', () => ({ useFocusEffect: () => {} }));
/**
 * Jest lifts `jest.mock` above the other statements and lets its factory refer to outer variables
 * only if their names start with `mock`.
 */
const mockOpenErrorModal = jest.fn();
jest.mock('@qvo/design-system/sheets/ModalProvider', () => ({
  useCommonModal: () => ({ openErrorModal: mockOpenErrorModal }),
}));

const readBack = jest.fn<Promise<boolean>, []>();
const request = jest.fn<Promise<string>, []>();
/**
 * A plain error and not an `OrvaError`, so the hook takes it for a lost response and reads back.
 */
const offline = new Error('Network request failed');

const readRent = jest.fn<Promise<object>, []>();
const readUnused = () => Promise.reject(offline);
/**
 * The seeded rent never goes stale, so mounting a screen does not refetch it. Without retries a
 * failed read is reported at once.
 */
const client = new QueryClient({
  defaultOptions: { queries: { retry: false, staleTime: Infinity } },
});

/**
 * Two terms: the rent, which is read normally, and a query that is switched off on this screen.
 */
function usePaymentOfRent() {
  const queryKey = ['rent'];
  const rent = useQuery({ queryKey, queryFn: readRent });
  const unusedKey = ['unused'];
  const unused = useQuery({ queryKey: unusedKey, queryFn: readUnused, enabled: false });
  return usePaymentLock({
    key: 'rent',
    terms: [
      { ...rent, queryKey },
      { ...unused, queryKey: unusedKey },
    ],
  });
}

/**
 * Passing `{}` is not the same as passing nothing: it gives an attempt without an amount, which
 * the hook handles as a refund.
 */
function openScreen(attempt: Partial<Attempt> = { amount: 200_00 }) {
  const { result, unmount } = renderHook(usePaymentOfRent, {
    wrapper: ({ children }: PropsWithChildren) =>
      createElement(QueryClientProvider, { client }, children),
  });
  const outcomes: unknown[] = [];
  const press = (options?: RunOptions) =>
    act(async () => {
      // The run is not awaited, since a press whose request is held would otherwise never return
      // to the test.
      void result.current.run(async (send) => {
        // An error is recorded like a reply. A `send` that never settles, as after a sign-out,
        // records nothing. The spread comes last so that a test can replace `readBack`.
        outcomes.push(
          await send(request, { readBack, ...attempt }).catch((error: unknown) => error),
        );
        // False means that no navigation followed, so the lock opens again as soon as the run
        // ends.
        return false;
      }, options);
    });
  return { result, unmount, press, outcomes };
}

/**
 * Keeps the next request pending until the returned function is called. `finish` gets its real
 * body only when the request starts, so press first.
 */
function holdRequest() {
  let finish = () => {};
  request.mockImplementationOnce(() => new Promise((resolve) => (finish = () => resolve('ok'))));
  return () => act(async () => finish());
}

beforeEach(() => {
  // Also drops answers that an earlier test queued but did not use, and with them the default
  // reply, which is therefore set again.
  jest.resetAllMocks();
  request.mockResolvedValue('ok');
  resetAuthenticatedStores();
  client.clear();
  client.setQueryData(['rent'], { cents: 200_00 });
});

const refusal = new OrvaError({ code: 'P50018', message: 'Declined' });

it('stays locked for a user who leaves the screen and opens it again', async () => {
  const finish = holdRequest();
  const first = openScreen();
  await first.press();
  first.unmount();

  const second = openScreen();
  await second.press();
  // The second press is dropped because the key still has a holder, and the new screen shows busy
  // from the store alone.
  expect([request.mock.calls.length, second.result.current.isBusy]).toEqual([1, true]);
  await finish();
  expect(second.result.current.isBusy).toBe(false);
});

it('neither unlocks the next user nor shows them an outcome after a sign-out', async () => {
  const finishOld = holdRequest();
  const old = openScreen();
  await old.press();
  // The reset removes the holder, which is how the old run later notices that it no longer owns
  // the lock.
  act(resetAuthenticatedStores);
  holdRequest();
  await openScreen().press();
  await finishOld();

  // If the old run had cleared the new user's lock when it finished, this press would send a third
  // request.
  await openScreen().press();
  expect(request).toHaveBeenCalledTimes(2);
  expect(old.outcomes).toEqual([]);
});

const unconfirmed = (amount = 200_00) => expect.objectContaining({ amount, isDone: false });
const earlierDone = expect.objectContaining({ amount: 200_00, isDone: true });

/**
 * Queues one answer per read, in call order; an `Error` becomes a rejected read.
 */
const willRead = (mock: jest.Mock, reads: readonly (boolean | Error)[]) =>
  reads.forEach((read) =>
    read instanceof Error ? mock.mockRejectedValueOnce(read) : mock.mockResolvedValueOnce(read),
  );

// Columns: how the first request fails, the read-backs in order, the outcome of each press, and
// the requests sent. For the charge that lands later, press one reads false and is unconfirmed.
// Press two reads true for the earlier attempt and true for its own, so it resolves to
// `WENT_THROUGH` with one request in total.
it.each([
  ['a refusal is final', refusal, [], [refusal, 'ok'], 2],
  ['a lost response that did nothing', offline, [false, false], [unconfirmed(), 'ok'], 2],
  ['a charge that lands later', offline, [false, true, true], [unconfirmed(), WENT_THROUGH], 1],
  ['an outcome that stays unknown', offline, [offline, offline], [unconfirmed(), unconfirmed()], 1],
  ['a lost response of a charge', offline, [true], [WENT_THROUGH], 1],
])('%s', async (_, failure, reads, expected, requests) => {
  request.mockRejectedValueOnce(failure);
  willRead(readBack, reads);
  const { press, outcomes } = openScreen();
  while (outcomes.length < expected.length) await press();

  expect(outcomes).toEqual(expected);
  expect(request).toHaveBeenCalledTimes(requests);
});

const first = { amount: 200_00, paymentId: 'first' };

// The reads are those of the earlier payment and then those of the next.
it.each<[string, Partial<Attempt>, (boolean | Error)[], Partial<Attempt>, boolean[], unknown[]]>([
  ['another amount', first, [true], { amount: 50_00 }, [], [earlierDone, 'ok']],
  [
    'the next two, at the same price',
    first,
    [true],
    { amount: 200_00 },
    [false],
    [earlierDone, 'ok'],
  ],
  ['the same from another card', first, [true], { ...first, cardId: 2 }, [], [earlierDone, 'ok']],
  ['another payment', first, [true], { ...first, paymentId: 'second' }, [], ['ok', 'ok']],
  ['the rest of it', first, [true], { ...first, amount: 50_00 }, [], [earlierDone, 'ok']],
  ['another amount, unread', first, [offline], { amount: 50_00 }, [], [unconfirmed()]],
  ['another amount, not done', first, [false], { amount: 50_00 }, [], ['ok']],
  ['a refund', first, [], {}, [false, true], ['ok', WENT_THROUGH]],
  ['a payment after a refund', {}, [], first, [false], ['ok', 'ok']],
])(
  'after a lost payment, tells of it or sends %s',
  async (_, lost, reads, next, nextReads, told) => {
    // The lost attempt has its own mock, so its reads cannot use up answers meant for the next
    // attempt.
    const readBackLost = jest.fn<Promise<boolean>, []>();
    // The leading failure answers the read right after the lost request and leaves that payment
    // unknown.
    willRead(readBackLost, [offline, ...reads]);
    request.mockRejectedValueOnce(offline);
    await openScreen({ readBack: readBackLost, ...lost }).press();

    willRead(readBack, nextReads);
    const { press, outcomes } = openScreen(next);
    while (outcomes.length < told.length) await press();
    expect(outcomes).toEqual(told);
    // One request is the lost one; beyond it, only a press that was told 'ok' has sent anything.
    expect(request).toHaveBeenCalledTimes(1 + told.filter((outcome) => outcome === 'ok').length);
  },
);

it('still knows of a lost payment after a refund of the same bill', async () => {
  request.mockRejectedValueOnce(offline);
  // In order: the payment's own read fails, the refund is not done yet and is sent, then the third
  // press finds the earlier payment done and its own as well.
  willRead(readBack, [offline, false, true, true]);
  await openScreen().press();
  await openScreen({}).press();
  const again = openScreen();
  await again.press();
  expect(again.outcomes).toEqual([WENT_THROUGH]);
  expect(request).toHaveBeenCalledTimes(2);
});

it('takes a request for lost that has no answer after ten minutes', async () => {
  // Has to come before the press, because the interval that checks on the request is created when
  // it is sent.
  jest.useFakeTimers();
  holdRequest();
  readBack.mockResolvedValue(false);
  const { press, outcomes, result } = openScreen();
  await press();
  // Nine checks have run: the screen is released after the first, but the lock stays closed. The
  // tenth, a minute later, gives the request up for lost.
  await act(() => jest.advanceTimersByTimeAsync(9 * 60_000));
  expect([outcomes, result.current]).toMatchObject([[], { isBusy: true, holdsScreen: false }]);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect([outcomes, result.current.isBusy]).toEqual([[unconfirmed()], false]);
  jest.useRealTimers();
});

describe('the terms', () => {
  const rent = { cents: 200_00 };
  const raised = { cents: 230_00 };
  // A failed refetch keeps the rent in the cache next to its error, so the page still has terms to
  // show.
  const loseRefetch = () => {
    readRent.mockRejectedValueOnce(offline);
    return act(() => client.refetchQueries().then(() => {}));
  };

  // `requests` holds the running total after each press. With a raised rent the first press sends
  // nothing and the second sends one, now that the new terms are shown. While the rent stays
  // unread, both presses open the error modal.
  it.each([
    ['unchanged since a lost refetch', rent, [1, 2], 0],
    ['changed since', raised, [0, 1], 0],
    ['still unread', offline, [0, 0], 2],
  ])('are reread at the press: %s', async (_, now, requests, errors) => {
    const { press } = openScreen();
    await loseRefetch();
    readRent.mockImplementation(async () => {
      if (now instanceof Error) throw now;
      return { ...now };
    });
    for (const count of requests) {
      await press();
      expect(request).toHaveBeenCalledTimes(count);
    }
    expect(mockOpenErrorModal).toHaveBeenCalledTimes(errors);
  });

  it('leave out a read that has failed on another screen and is off on this one', async () => {
    // `prefetchQuery` does not throw; it leaves the failed query in the cache, where the
    // switched-off term finds it.
    await client.prefetchQuery({ queryKey: ['unused'], queryFn: readUnused });
    await openScreen().press();
    expect(request).toHaveBeenCalledTimes(1);
  });

  it('stop neither an approved payment nor what follows a lost one, unless they are missing', async () => {
    const { press } = openScreen();
    readRent.mockRejectedValue(offline);
    await loseRefetch();
    // A repeat skips the check of the terms, so the failing rent read cannot stop it.
    await press({ isRepeat: true });
    expect(request).toHaveBeenCalledTimes(1);

    request.mockRejectedValueOnce(offline);
    readBack.mockResolvedValue(false);
    await press({ isRepeat: true });
    // Not a repeat, but a lost payment is on record, so only missing terms could stop it. The
    // read-back says false, and the third request goes out.
    await press();
    expect(request).toHaveBeenCalledTimes(3);
  });
});
