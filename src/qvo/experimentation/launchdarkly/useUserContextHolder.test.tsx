/*
 * Renders the hook over the real query client and stores, with the API client and the identity
 * service mocked. `beforeEach` turns session validation off, so `waitForSessionReady` passes at
 * once unless a test turns it on. Fake timers let the ten-second limit run out without a real
 * wait.
 */
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import {
  getGetAccountQueryKey,
  getGetSessionQueryKey,
} from '@qvo/providers/api/codegen/account/account';
import { getUserId, orvaApiClient } from '@qvo/providers/api/client';
import { queryClient } from '@qvo/providers/api/queryClient';
import { useOAuthFlowParamsStore } from '@qvo/providers/authentication/oauth/useOAuthFlowParamsStore';
import { identity } from '@qvo/services/identity/identity';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

import { useUserContextHolder } from './useUserContextHolder';

jest.mock('@qvo/providers/api/client', () => ({ getUserId: jest.fn(), orvaApiClient: jest.fn() }));
// The wait calls what `onAuthStateChanged` returns to unsubscribe, so the mock has to return a
// function. It also records the listener, which a test below calls by hand.
jest.mock('@qvo/services/identity/identity', () => ({
  identity: { onAuthStateChanged: jest.fn(() => () => {}) },
}));

const ann = { id: 'ann', phone: null, isNewUser: false };
const bob = { id: 'bob', phone: null, isNewUser: false };
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const isContextApiEnabled = jest.fn();
const setUp = () => renderHook(() => useUserContextHolder(isContextApiEnabled), { wrapper }).result;

// Query notifications rerender the hook outside the tests' own calls, so they are wrapped in
// `act`.
notifyManager.setNotifyFunction((notify) => act(() => notify()));

beforeEach(() => {
  jest.useFakeTimers();
  isContextApiEnabled.mockReturnValue(true);
  jest.mocked(getUserId).mockReturnValue('ann');
  // One answer serves any endpoint. Its `key` of 'x' shows that the user's id wins: the context
  // expected below has the key 'bob'.
  jest.mocked(orvaApiClient).mockReset().mockResolvedValue({ plan: 'split', key: 'x' });
  useSessionUuidStore.setState({ isValidateSessionEnabled: false, hasHydrated: true });
  useOAuthFlowParamsStore.setState({ params: null });
});
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

it('gives a user what the server knows of them, unless they have left meanwhile', async () => {
  const holder = setUp();

  const early = holder.current.onUserChanged({ user: ann });
  // Signs bob in before ann's request is answered, so her result is found stale and comes back
  // undefined.
  const late = holder.current.onUserChanged({ user: bob });

  expect(await act(() => early)).toBeUndefined();
  expect(await act(() => late)).toEqual({ kind: 'user', key: 'bob', plan: 'split' });
});

const request = { clientId: 'budget', redirectUri: 'budget://back', scope: 'a', state: 's' };

// 10_000 ms is the full session timeout. With OAuth parameters present the timeout is 0, so
// advancing the clock by 0 ms is enough to end the wait.
it.each([
  ['that never comes', null, 10_000],
  ['that another app’s request holds back', request, 0],
])('gives up on a session %s, so that signing in goes on', async (_, params, ms) => {
  useSessionUuidStore.setState({ isValidateSessionEnabled: true });
  useOAuthFlowParamsStore.setState({ params });
  const holder = setUp();

  const change = holder.current.onUserChanged({ user: ann });
  await act(() => jest.advanceTimersByTimeAsync(ms));

  expect(await change).toBeUndefined();
  expect(orvaApiClient).not.toHaveBeenCalled();
});

// Any of these events ends the wait with true, even the failed request and the sign-out, so the
// attributes are still requested afterwards. The sign-out row calls the listener that the pending
// wait registered last.
it.each([
  ['the session comes', () => useSessionUuidStore.setState({ sessionUuid: 's' })],
  ['a step-up is pending', () => useSessionUuidStore.setState({ emailStepUp: 'a***@b.c' })],
  [
    'the session request has failed for good',
    () =>
      queryClient
        .fetchQuery({
          queryKey: getGetSessionQueryKey(),
          queryFn: () => Promise.reject(new Error('500')),
        })
        .catch(() => {}),
  ],
  ['the user has left', () => jest.mocked(identity.onAuthStateChanged).mock.lastCall?.[0](null)],
])('waits until %s', async (_, happen) => {
  useSessionUuidStore.setState({
    isValidateSessionEnabled: true,
    sessionUuid: undefined,
    emailStepUp: undefined,
  });
  const holder = setUp();
  const change = holder.current.onUserChanged({ user: ann });
  // One second is well short of the ten-second limit, so it is the wait that holds the request
  // back here.
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  expect(orvaApiClient).not.toHaveBeenCalled();

  await act(async () => happen());

  expect(await act(() => change)).toMatchObject({ plan: 'split' });
});

it('loads the attributes again once for every change that the server reports', async () => {
  const holder = setUp();
  const report = (experimentContextLastUpdatedAt: number) =>
    act(async () => {
      // The key has to equal the one the hook reads, parameters included; with no product provider
      // in the wrapper, `categoryType` is undefined.
      queryClient.setQueryData(getGetAccountQueryKey({ categoryType: undefined }), {
        experimentContextLastUpdatedAt,
      });
      // Gives the cache notification, the effect and the fetch time to run.
      await jest.advanceTimersByTimeAsync(10);
    });

  await report(1);
  expect(holder.current.experimentContext).toMatchObject({ plan: 'split' });
  // The second change arrives with the switch off, so the count stays at the one request of the
  // first.
  isContextApiEnabled.mockReturnValue(false);
  await report(2);
  expect(orvaApiClient).toHaveBeenCalledTimes(1);
});
