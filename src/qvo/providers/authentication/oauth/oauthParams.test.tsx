/*
 * Runs the provider, the cleanup component and the flow params store together on fake timers, with
 * the router and the navigation flow mocked. The helper start mounts them and waits for the
 * redirect flag to load. The store lives outside React, so a second start within a test acts as a
 * restart: it meets the same stored request and the same flag on the device. The setup before each
 * test therefore has to empty both.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';

import { useForcedNavigationFlow } from '@qvo/navigation/ForcedNavigationFlowProvider';
import { NavigationFlow } from '@qvo/navigation/types';
import { resetAuthenticatedStores } from '@qvo/stores/createAuthenticatedStore';
import { setOAuthConsentRedirectInitiatedPersist } from '@qvo/utils/oauth/oauth-consent-redirect-flag';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { OAuthFlowParamsNavigationCleanup } from './OAuthFlowParamsNavigationCleanup';
import { OAuthParamsProvider, useOAuthParams } from './OAuthParamsProvider';
import { useOAuthFlowParamsStore } from './useOAuthFlowParamsStore';

/**
 * The router mock reads this on each call, so tests change its fields before rendering. Jest
 * hoists the mock factory above the imports and lets it refer to outer variables only if their
 * names begin with `mock`.
 */
const mockPlace = { path: '/', params: {} as Record<string, string | string[]> };
jest.mock('expo-router', () => ({
  usePathname: () => mockPlace.path,
  useGlobalSearchParams: () => mockPlace.params,
}));
jest.mock('@qvo/navigation/ForcedNavigationFlowProvider', () => ({
  useForcedNavigationFlow: jest.fn(),
}));

const request = { clientId: 'budget', redirectUri: 'budget://back', scope: 'a b', state: 's' };
/**
 * Written out rather than imported, so a changed lifetime in the store makes the tests fail.
 */
const LIFETIME_MS = 600_000;

/**
 * Moves the fake clock and lets promises resolve. With 0 ms it just flushes pending work, such as
 * the reading of the flag.
 */
const settle = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Calls the listeners recorded since the test began, including those of an earlier start.
 */
const returnToApp = async () => {
  jest.mocked(AppState.addEventListener).mock.calls.forEach(([, change]) => change('active'));
  await settle();
};

/** Starts the app over what the device holds. */
async function start({ flow = NavigationFlow.AUTH as NavigationFlow | null } = {}) {
  // The default, AUTH, is a flow in which the cleanup leaves a request alone.
  jest.mocked(useForcedNavigationFlow).mockReturnValue(flow);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <OAuthParamsProvider>
      <OAuthFlowParamsNavigationCleanup />
      {children}
    </OAuthParamsProvider>
  );
  const view = renderHook(useOAuthParams, { wrapper });
  // The flag is read asynchronously, and params stay null until it has loaded.
  await settle();
  return view;
}

beforeEach(async () => {
  jest.useFakeTimers();
  // Also ends the rejecting getItem spy of another test. It has to run before the new AppState spy
  // is set.
  jest.restoreAllMocks();
  jest.spyOn(AppState, 'addEventListener');
  Object.assign(mockPlace, { path: '/', params: {} });
  await persistentStorage.removeItem(PersistKey.OAUTH_CONSENT_REDIRECT_INITIATED);
  // hasHydrated is set by hand because the provider offers no request before it is true.
  useOAuthFlowParamsStore.setState({ params: null, setAt: null, hasHydrated: true });
});
afterEach(() => jest.useRealTimers());

const link = { client_id: 'budget', redirect_uri: 'budget://back', scope: 'a', state: 's' };
// Each row after the first breaks a condition: another path, an empty state, a repeated param that
// arrives as a list, no params.
it.each([
  [true, '/oauth/authorize', link],
  [false, '/oauth/consent', link],
  [false, '/oauth/authorize', { ...link, state: '' }],
  [false, '/oauth/authorize', { ...link, client_id: ['budget', 'other'] }],
  [false, '/oauth/authorize', {}],
])('takes for an authorize link (%s): %s %j', async (expected, path, params) => {
  Object.assign(mockPlace, { path, params });
  expect((await start()).result.current.intentFromUrl).toBe(expected);
});

it('keeps a request for ten minutes, also when nothing else happens', async () => {
  const { result } = await start();
  act(() => result.current.setParams(request));
  // An age of exactly 600,000 ms is still valid. The provider's timer fires at 600,001 ms, and it
  // is needed because the age is otherwise checked only during a render.
  await settle(LIFETIME_MS);
  expect(result.current.params).toEqual(request);
  await settle(1);
  expect(result.current.params).toBeNull();
  expect(useOAuthFlowParamsStore.getState().params).toBeNull();
});

// A numeric setAt is an offset from now: -600,001 gives an age one millisecond past the lifetime.
it.each([
  ['of now', { params: request, setAt: 0 }, request],
  ['that has expired', { params: request, setAt: -LIFETIME_MS - 1 }, null],
  ['without a time', { params: request, setAt: null }, null],
  ['that lacks a field', { params: { ...request, scope: undefined }, setAt: 0 }, null],
  ['of another kind', { params: 'text', setAt: 'noon' }, null],
])('reads a stored request %s', async (_, { params, setAt }, expected) => {
  const time = typeof setAt === 'number' ? Date.now() + setAt : setAt;
  useOAuthFlowParamsStore.setState({ params, setAt: time } as object);
  expect((await start()).result.current.params).toEqual(expected);
});

it('ends a request once the user has been to the other app, until there is a new one', async () => {
  const { result } = await start();
  act(() => result.current.setParams(request));
  await returnToApp();
  expect(result.current.params).toEqual(request);

  await setOAuthConsentRedirectInitiatedPersist();
  // The flag is on the device by now, but the provider reads it only when it mounts and when the
  // app becomes active.
  expect(result.current.params).toEqual(request);
  await returnToApp();
  expect(result.current.params).toBeNull();
  // The store still holds the request here, so it is the flag that keeps it from being offered
  // again.
  const { result: restarted } = await start();
  expect(restarted.current.params).toBeNull();

  const next = { ...request, state: 'next' };
  // Storing a new request also clears the flag on the device, so the next return does not end it.
  act(() => restarted.current.setParams(next));
  await returnToApp();
  expect(restarted.current.params).toEqual(next);
});

it('takes a request for unanswered when the device cannot tell', async () => {
  // A failed read counts as false and still marks the flag as loaded. Otherwise params would stay
  // null for good.
  jest.spyOn(persistentStorage, 'getItem').mockRejectedValue(new Error('unreadable'));
  const { result } = await start();
  act(() => result.current.setParams(request));
  expect(result.current.params).toEqual(request);
});

it('forgets the request at a sign-out', async () => {
  const { result } = await start();
  act(() => result.current.setParams(request));
  // Reaches the request because its store is built with createAuthenticatedStore.
  act(resetAuthenticatedStores);
  expect(result.current.params).toBeNull();
});

it.each([
  [NavigationFlow.HOME, null],
  [NavigationFlow.AUTH, request],
  [NavigationFlow.OAUTH, request],
  [null, request],
])('in the flow %s leaves %j of a request', async (flow, expected) => {
  useOAuthFlowParamsStore.setState({ params: request, setAt: Date.now() });
  await start({ flow });
  // Checks the store itself, since params could be null while the request was merely withheld.
  expect(useOAuthFlowParamsStore.getState().params).toEqual(expected);
});
