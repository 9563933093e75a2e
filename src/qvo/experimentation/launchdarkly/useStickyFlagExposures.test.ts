/*
 * Calls the hook's returned functions directly, with the API client mocked and the real query
 * client holding the cache. The mocked `orvaApiClient` answers a URL ending in `/sticky-flags`
 * with one key and hands other requests to `register`, so `register` sees the exposure bodies.
 * Tests go through `setUp` first, because exposures are dropped until a user is known and the
 * sticky list has loaded.
 */
import { renderHook } from '@testing-library/react-native';

import {
  getGetAccountQueryKey,
  getGetExperimentContextQueryKey,
} from '@qvo/providers/api/codegen/account/account';
import { getUserId, orvaApiClient, type ApiRequest } from '@qvo/providers/api/client';
import { queryClient } from '@qvo/providers/api/queryClient';

import { useStickyFlagExposures } from './useStickyFlagExposures';

jest.mock('@qvo/providers/api/client', () => ({ getUserId: jest.fn(), orvaApiClient: jest.fn() }));

const STICKY = 'v0-landing';
const accountKey = getGetAccountQueryKey({ categoryType: 'SPLIT_RENT' });
const contextKey = getGetExperimentContextQueryKey();
const newContext = { stickyAssignments: { [STICKY]: { value: 'Treatment' } } };

let register: jest.Mock;
const isEnabled = jest.fn();

async function setUp() {
  const { result } = renderHook(() => useStickyFlagExposures({ isEnabled }));
  await result.current.onUserChanged({ user: { id: 'ann' } });
  return result.current;
}

beforeEach(() => {
  isEnabled.mockReturnValue(true);
  // A new mock for each test keeps calls and pending answers from leaking. The client mock reads
  // the variable when it is called, so a test can still change the answer after `setUp`.
  register = jest.fn(async () => ({
    experimentContextLastUpdatedAt: 2,
    experimentContext: newContext,
  }));
  jest.mocked(getUserId).mockReturnValue('ann');
  jest
    .mocked(orvaApiClient)
    .mockImplementation(async ({ url, data }: ApiRequest) =>
      url.endsWith('/sticky-flags') ? { flagKeys: [STICKY] } : register(data),
    );
  queryClient.setQueryData(accountKey, { experimentContextLastUpdatedAt: 1 });
});
afterEach(() => queryClient.clear());

it('tells the server the first answer of a sticky flag, once', async () => {
  // 5_999 ms is floored to 5 whole seconds, the `evaluatedAt` expected below; rounding would give
  // 6.
  jest.useFakeTimers({ now: 5_999 });
  const { processFlagExposure } = await setUp();

  await processFlagExposure('another', true);
  await processFlagExposure(STICKY, 'Treatment');
  // The answer to the first exposure has put `newContext` in the cache, so this one finds
  // 'Treatment' assigned and sends nothing.
  await processFlagExposure(STICKY, 'Control');

  expect(register.mock.calls).toEqual([
    [{ assignments: [{ flagKey: STICKY, value: 'Treatment', evaluatedAt: 5 }] }],
  ]);
  expect(queryClient.getQueryData(accountKey)).toEqual({ experimentContextLastUpdatedAt: 2 });
  expect(queryClient.getQueryData(contextKey)).toEqual(newContext);
  jest.useRealTimers();
});

// A null value counts as an assignment, since the code skips on anything but undefined.
it.each([
  ['the user keeps nothing', { stickyAssignments: { [STICKY]: { value: null } } }, true],
  ['the switch is off', undefined, false],
])('tells the server nothing when %s', async (_, context, isOn) => {
  if (context) queryClient.setQueryData(contextKey, context);
  isEnabled.mockReturnValue(isOn);
  const { processFlagExposure } = await setUp();

  await processFlagExposure(STICKY, true);

  expect(register).not.toHaveBeenCalled();
});

it('keeps a late answer out of the cache of the next user', async () => {
  const { processFlagExposure } = await setUp();
  // The promise executor below runs at once and replaces this placeholder, so `answer` is ready
  // before the exposure is sent.
  let answer = (_: unknown) => {};
  register.mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );

  const exposure = processFlagExposure(STICKY, true);
  // `register` has already noted 'ann', because nothing is awaited before its request goes out.
  jest.mocked(getUserId).mockReturnValue('bob');
  answer({ experimentContextLastUpdatedAt: 2, experimentContext: newContext });
  await exposure;

  expect(queryClient.getQueryData(accountKey)).toEqual({ experimentContextLastUpdatedAt: 1 });
  expect(queryClient.getQueryData(contextKey)).toBeUndefined();
});
