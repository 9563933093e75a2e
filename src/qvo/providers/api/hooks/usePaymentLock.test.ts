import { act, renderHook } from '@testing-library/react-native';

import { resetAuthenticatedStores } from '@qvo/stores/createAuthenticatedStore';

import { OrvaError } from '../errors';
import { usePaymentLock, WENT_THROUGH } from './usePaymentLock';

jest.mock('expo-router', () => ({ useFocusEffect: () => {} }));

const readBack = jest.fn<Promise<boolean>, []>();
const request = jest.fn<Promise<string>, []>();
const lost = new Error('Network request failed');

function openScreen(operation = 'payment') {
  const { result, unmount } = renderHook(() =>
    usePaymentLock({ key: 'rent', operation, readBack }),
  );
  const outcomes: unknown[] = [];
  const press = () =>
    act(async () => {
      void result.current.run(async (send) => {
        outcomes.push(await send(request).catch((error: unknown) => error));
        return false;
      });
    });
  return { result, unmount, press, outcomes };
}

function holdRequest() {
  let finish = () => {};
  request.mockImplementationOnce(() => new Promise((resolve) => (finish = () => resolve('ok'))));
  return () => act(async () => finish());
}

beforeEach(() => {
  jest.resetAllMocks();
  request.mockResolvedValue('ok');
  resetAuthenticatedStores();
});

it('stays locked for a user who leaves the screen and opens it again', async () => {
  const finish = holdRequest();
  const first = openScreen();
  await first.press();
  first.unmount();

  const second = openScreen();
  await second.press();
  expect([request.mock.calls.length, second.result.current.isBusy]).toEqual([1, true]);
  await finish();
  expect(second.result.current.isBusy).toBe(false);
});

it('does not let a run from before the sign-out unlock the next user', async () => {
  const finishOld = holdRequest();
  await openScreen().press();
  act(resetAuthenticatedStores);
  holdRequest();
  await openScreen().press();
  await finishOld();

  await openScreen().press();
  expect(request).toHaveBeenCalledTimes(2);
});

const refusal = new OrvaError({ code: 'P50018', message: 'Declined' });
const offline = new Error('Offline');

it.each([
  ['a refusal is final', refusal, [], [refusal, 'ok'], 2],
  ['a lost response that did nothing', lost, [false, false], [lost, 'ok'], 2],
  ['a charge that lands later', lost, [false, true], [lost, WENT_THROUGH], 1],
  ['an outcome that stays unknown', lost, [offline, offline], [lost, offline], 1],
  ['a lost response of a charge', lost, [true], [WENT_THROUGH], 1],
])('%s', async (_, failure, reads, expected, requests) => {
  request.mockRejectedValueOnce(failure);
  for (const read of reads) {
    readBack.mockImplementationOnce(() =>
      read instanceof Error ? Promise.reject(read) : Promise.resolve(read),
    );
  }
  const { press, outcomes } = openScreen();
  while (outcomes.length < expected.length) await press();

  expect(outcomes).toEqual(expected);
  expect(request).toHaveBeenCalledTimes(requests);
});

it.each(['refund', 'second payment'])(
  'sends a %s after another payment whose response was lost, and still checks that one',
  async (operation) => {
    request.mockRejectedValueOnce(lost);
    readBack.mockRejectedValueOnce(lost);
    await openScreen().press();

    readBack.mockResolvedValueOnce(false);
    const other = openScreen(operation);
    await other.press();
    expect(other.outcomes).toEqual(['ok']);

    readBack.mockResolvedValueOnce(true);
    const again = openScreen();
    await again.press();
    expect(again.outcomes).toEqual([WENT_THROUGH]);
    expect(request).toHaveBeenCalledTimes(2);
  },
);
