/*
 * Tests the native bank link with a mocked Plaid SDK. Each case opens the link, then plays the SDK
 * by calling the callbacks it was given or by making a step fail. What counts is how often, and
 * with what, the app's own handlers are called.
 */
import { createPlaidLinkSession } from 'react-native-plaid-link-sdk';

import { bankLink } from './bankLink.native';

jest.mock('react-native-plaid-link-sdk', () => ({ createPlaidLinkSession: jest.fn() }));

const createSession = jest.mocked(createPlaidLinkSession);
const openSession = jest.fn();
const handlers = { onSuccess: jest.fn(), onExit: jest.fn() };
/** What the adapter has told the SDK to call. */
const getCallbacks = () => createSession.mock.lastCall![0];
/**
 * Gives the awaits inside `open` time to reach the session before the test goes on.
 */
const settle = () => new Promise(process.nextTick);

beforeEach(() => {
  jest.clearAllMocks();
  // `clearAllMocks` forgets calls but keeps implementations, so the one that throws must be reset
  // separately.
  openSession.mockReset();
  createSession.mockResolvedValue({ open: openSession });
  bankLink.create({ token: 'link-1' });
});

it('opens as often as wanted for one token', async () => {
  bankLink.open(handlers);
  await settle();
  // An exit without an error is passed on as `undefined`, which the check of `onExit` below
  // expects.
  getCallbacks().onExit({ metadata: { linkSessionId: 's-1', requestId: 'r-1' } });
  bankLink.open(handlers);
  await settle();
  getCallbacks().onSuccess({} as never);

  expect(createSession.mock.calls.map(([{ token }]) => token)).toEqual(['link-1', 'link-1']);
  expect(openSession).toHaveBeenCalledTimes(2);
  expect(handlers.onExit.mock.calls).toEqual([[undefined]]);
  expect(handlers.onSuccess).toHaveBeenCalledTimes(1);
});

it('ends with one exit when the link does not open, and never fails', async () => {
  // Reports an exit and then throws, so the adapter tries to exit twice. The first one, INTERNAL,
  // is passed on and the NOT_OPENED that follows is dropped.
  openSession.mockImplementation(async () => {
    getCallbacks().onExit({ error: { errorCode: 'INTERNAL' } } as never);
    throw new Error('no activity');
  });
  bankLink.open(handlers);
  await settle();
  expect(handlers.onExit.mock.calls).toEqual([[{ errorCode: 'INTERNAL' }]]);

  createSession.mockRejectedValue(new Error('no token'));
  bankLink.open(handlers);
  await settle();
  expect(handlers.onExit).toHaveBeenLastCalledWith({ errorCode: 'NOT_OPENED' });
});

it('tells of a link that never loads, and does not open it later', async () => {
  jest.useFakeTimers();
  let load = (_: { open: typeof openSession }) => {};
  createSession.mockReturnValue(new Promise((resolve) => (load = resolve)) as never);
  bankLink.open(handlers);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(handlers.onExit.mock.calls).toEqual([[{ errorCode: 'NOT_OPENED' }]]);

  // The session arrives after the limit has passed, when `open` has already ended with its exit
  // and no longer waits for it.
  load({ open: openSession });
  await jest.advanceTimersByTimeAsync(0);
  expect(openSession).not.toHaveBeenCalled();
  jest.useRealTimers();
});
