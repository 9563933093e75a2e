/*
 * Checks the repeating of failed reads with a real query client and observer, and with fake timers
 * in place of waiting. `use` stands for a screen: it subscribes to one query, notes the states
 * shown, and returns `leave` to go away again. The focus manager is shared by the whole module, so
 * it is reset after each test.
 */
import { focusManager, QueryClient, QueryObserver } from '@tanstack/react-query';

import { OrvaError } from './errors';
import { getCacheOptions } from './queryClient';
import { repeatFailedReads } from './failedReads';

const offline = new TypeError('Network request failed');
const refusal = (code: string) => new OrvaError({ code, message: 'No.' });

beforeEach(() => jest.useFakeTimers());
afterEach(() => focusManager.setFocused(undefined));

/** A screen that uses one query, and the states that it has been shown. */
function use(read: () => Promise<unknown>, meta?: Record<string, unknown>) {
  const client = new QueryClient({ defaultOptions: getCacheOptions({ isRelease: true }) });
  repeatFailedReads(client);
  const observer = new QueryObserver(client, { queryKey: ['bill'], queryFn: read, meta });
  const shown: string[] = [];
  const leave = observer.subscribe(({ status }) => {
    // Repeated notices of the same status are noted once, so three failures in a row give a single
    // "error".
    if (shown.at(-1) !== status) shown.push(status);
  });
  return { client, shown, leave };
}

it('repeats a failed read after 2, 4 and 8 seconds, and never shows it as loading again', async () => {
  const times: number[] = [];
  const began = Date.now();
  const { shown } = use(async () => {
    times.push(Math.round((Date.now() - began) / 1_000));
    if (times.length < 4) throw offline;
    return 'March';
  });
  await jest.advanceTimersByTimeAsync(60_000);
  // The delays add up: 0, then 0 + 2, 2 + 4 and 6 + 8 seconds.
  expect({ times, shown }).toEqual({
    times: [0, 2, 6, 14],
    shown: ['pending', 'error', 'success'],
  });
});

it.each<[string, Error, Record<string, unknown> | undefined, number]>([
  ['an unknown server error', refusal('G20000'), undefined, 3],
  ['too many attempts', refusal('G20002'), undefined, 3],
  ['an answer', refusal('G20003'), undefined, 1],
  ['a write that is cached like a read', offline, { isWrite: true }, 1],
])('after %s', async (_, error, meta, requests) => {
  const read = jest.fn(() => Promise.reject(error));
  use(read, meta);
  // Seven seconds cover the tries at 0, 2 and 6 seconds, hence three requests for what is repeated
  // and one for what is not.
  await jest.advanceTimersByTimeAsync(7_000);
  expect(read).toHaveBeenCalledTimes(requests);
});

it('drops a slow response once the query was refetched, as after a payment', async () => {
  const read = jest
    .fn()
    .mockRejectedValueOnce(offline)
    .mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 5_000, 'open')))
    .mockResolvedValue('paid');
  const { client } = use(read);
  // At 3 seconds the repeat begun at 2 is still under way and would bring "open" at 7. The refetch
  // brings "paid" first, and the clock then runs to 8 so that the late response has arrived.
  await jest.advanceTimersByTimeAsync(3_000);
  await client.invalidateQueries();
  await jest.advanceTimersByTimeAsync(5_000);
  expect(client.getQueryData(['bill'])).toBe('paid');
  expect(read).toHaveBeenCalledTimes(3);
});

it('waits while the app is in the background, and reads at once on return', async () => {
  const read = jest.fn(() => Promise.reject(offline));
  const { leave } = use(read);
  await jest.advanceTimersByTimeAsync(0);
  focusManager.setFocused(false);
  // The delay runs out after 2 seconds, but the timer does nothing without focus, so only the
  // return to the app leads to the next read.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(read).toHaveBeenCalledTimes(1);
  focusManager.setFocused(true);
  await jest.advanceTimersByTimeAsync(0);
  expect(read).toHaveBeenCalledTimes(2);

  // Without an observer the query is no longer active, which ends the repeating.
  leave();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(read).toHaveBeenCalledTimes(2);
});
