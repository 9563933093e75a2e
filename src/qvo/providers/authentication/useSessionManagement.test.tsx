/*
 * Runs useSessionManagement against the real stores and the shared queryClient, replacing the API
 * client, the flags, the analytics, the OAuth params and logout with mocks. Each test prepares
 * mockState, the stores and the server's answers, renders the hook through start, and then moves
 * fake time on with wait. The results are read from the stores, from the hook's return value and
 * from the number of requests per URL. State has to be in place before start, because the first
 * render already decides whether a session is requested.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';

import { orvaApiClient } from '@qvo/providers/api/client';
import { HttpError, OrvaError } from '@qvo/providers/api/errors';
import { queryClient } from '@qvo/providers/api/queryClient';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

import { AuthenticationContext } from './AuthenticationContext';
import { useEmailStepUpStore } from './useEmailStepUpStore';
import { useSessionManagement } from './useSessionManagement';
import { logout } from './utils';

/**
 * The mocked hooks read this on each call, so a test can change a value and rerender to show the
 * hook the change. Jest lets a hoisted mock factory refer to outer variables only if their names
 * begin with "mock".
 */
const mockState = {
  isFlagOn: true,
  isInitialized: true,
  isStepUpPossible: true,
  oauthParams: null as object | null,
};
const mockLogEvent = jest.fn();

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));
jest.mock('./utils', () => ({ logout: jest.fn(async () => {}) }));
jest.mock('./oauth/OAuthParamsProvider', () => ({
  useOAuthParams: () => ({ params: mockState.oauthParams }),
}));
jest.mock('@qvo/analytics/AnalyticsProvider', () => ({
  useAnalytics: () => ({ logEvent: mockLogEvent }),
}));
jest.mock('@qvo/experimentation', () => ({
  AmplitudeFeatureFlag: { ValidateSession: 'validate-session' },
  useExperimentation: () => ({
    isFeatureFlagEnabled: () => mockState.isFlagOn,
    isInitialized: mockState.isInitialized,
  }),
  useRiskEvaluate2FAExperiment: () => ({ isRiskEvaluate2FAEnabled: mockState.isStepUpPossible }),
}));

const request = jest.mocked(orvaApiClient);
/**
 * The hook recognises a step-up by the non-empty data.maskedEmail of an OrvaError; it does not
 * look at the code.
 */
const stepUpDemand = new OrvaError({
  code: 'A40041',
  message: 'Confirm your e-mail address',
  data: { maskedEmail: 'a***@example.com' },
});

const store = () => useSessionUuidStore.getState();
const getSessionRequests = () =>
  request.mock.calls.filter(([{ url }]) => url.endsWith('/auth/session')).length;
const getEvaluations = () =>
  request.mock.calls.filter(([{ url }]) => url.endsWith('/evaluate-new-device-login')).length;

/** Lets the server give these answers to the requests for a session, the last one for good. */
const answer = (...answers: (string | Error)[]) =>
  request.mockImplementation(async ({ url }) => {
    // Other requests, such as the device evaluation, succeed with no data and use up none of the
    // answers.
    if (!url.endsWith('/auth/session')) return undefined;
    // With the answers 500, offline, 500 and 'session-1', the first three requests each take one
    // off the list; the fourth finds one left and leaves it there for later requests.
    const next = answers.length > 1 ? answers.shift()! : answers[0]!;
    if (next instanceof Error) throw next;
    return { sessionId: next };
  });

/**
 * Advances the timers and lets pending promises settle inside act. The default of 10 ms is enough
 * for an answer, but far below the first retry wait of 1,000 ms.
 */
const wait = (ms = 10) => act(() => jest.advanceTimersByTimeAsync(ms));

async function start() {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>
      <AuthenticationContext value={{ user: { id: 'anna', phone: null, isNewUser: false } }}>
        {children}
      </AuthenticationContext>
    </QueryClientProvider>
  );
  const view = renderHook(useSessionManagement, { wrapper });
  await wait();
  return view;
}

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets the recorded calls but keeps implementations, so a test that depends on the server's
  // answer sets its own.
  jest.clearAllMocks();
  // Records the listeners, so that a test can play the user's return to the app.
  jest.spyOn(AppState, 'addEventListener');
  // The client is shared by all tests, and a cached session or error would reach the next one.
  queryClient.clear();
  Object.assign(mockState, {
    isFlagOn: true,
    isInitialized: true,
    isStepUpPossible: true,
    oauthParams: null,
  });
  // The hook requests nothing until the store has hydrated, so the usual case starts out hydrated.
  useSessionUuidStore.setState({ ...useSessionUuidStore.getInitialState(), hasHydrated: true });
  useEmailStepUpStore.setState(useEmailStepUpStore.getInitialState());
  // Without a completed phone code, a pending step-up counts as stale and the hook signs the user
  // out.
  useEmailStepUpStore.getState().setHasCompletedPhoneOtp(true);
});
afterEach(() => jest.useRealTimers());

it('stores the session once and has the device judged', async () => {
  answer('session-1');
  const { result, rerender } = await start();
  expect(store()).toMatchObject({ sessionUuid: 'session-1', isValidateSessionEnabled: true });
  expect(result.current).toEqual({ isSessionReady: true, isSessionError: false });

  // The query still has 'session-1' cached. It must not overwrite a session that came from
  // elsewhere, so the hook uses the response only while the store has none.
  await act(async () => store().setSessionUuid('from-a-link'));
  rerender(undefined);
  await wait();
  expect(store().sessionUuid).toBe('from-a-link');
  expect([getSessionRequests(), getEvaluations()]).toEqual([1, 1]);
});

// The last column is the expected isSessionReady: with the flag off no session is needed, so the
// hook is ready without one.
it.each([
  ['the flag is off', () => Object.assign(mockState, { isFlagOn: false }), true],
  ['the stored session has not loaded', () => store().setHasHydrated(false), false],
  ['a step-up is pending', () => store().setEmailStepUp('a***@example.com'), false],
])('asks for no session while %s', async (_, prepare, isSessionReady) => {
  prepare();
  const { result } = await start();
  expect(getSessionRequests()).toBe(0);
  expect(result.current).toEqual({ isSessionReady, isSessionError: false });
});

it('does not take the flag for off before the flags have loaded', async () => {
  Object.assign(mockState, { isFlagOn: false, isInitialized: false });
  const { rerender } = await start();
  // Null means undecided. Storing false here would claim that requests may go out without a
  // session.
  expect(store().isValidateSessionEnabled).toBeNull();
  mockState.isInitialized = true;
  rerender(undefined);
  expect(store().isValidateSessionEnabled).toBe(false);
});

it('tries three times, and again when the user returns to the app', async () => {
  // The first request goes out at once, the second 1,000 ms after the first failure and the third
  // 3,000 ms after the second. Only the third failure counts as an error, and the fourth answer is
  // left for the return to the app.
  answer(new HttpError(500, ''), new TypeError('offline'), new HttpError(500, ''), 'session-1');
  const { result } = await start();
  await wait(1_000);
  expect(getSessionRequests()).toBe(2);
  expect(result.current.isSessionError).toBe(false);
  await wait(3_000);
  expect(getSessionRequests()).toBe(3);
  expect(result.current.isSessionError).toBe(true);

  act(() =>
    jest.mocked(AppState.addEventListener).mock.calls.forEach(([, change]) => change('active')),
  );
  await wait();
  expect(store().sessionUuid).toBe('session-1');
  expect(result.current).toEqual({ isSessionReady: true, isSessionError: false });
});

it('keeps a demanded step-up until it has been passed, and does not bring it back', async () => {
  answer(stepUpDemand);
  const { result } = await start();
  expect(store().emailStepUp).toBe('a***@example.com');
  expect(result.current).toEqual({ isSessionReady: false, isSessionError: false });

  act(() => {
    // The session is stored before the step-up is cleared, so the store never lacks both, which is
    // the state in which the hook asks for a session.
    store().setSessionUuid('from-the-mail');
    store().setEmailStepUp(undefined);
  });
  await wait();
  // The demand is still cached as the query's error, but a stored session keeps the hook from
  // setting the step-up again.
  expect(store()).toMatchObject({ sessionUuid: 'from-the-mail', emailStepUp: undefined });
  expect(getSessionRequests()).toBe(1);
  expect(logout).not.toHaveBeenCalled();
});

it('counts a step-up that cannot be passed as a failure at once', async () => {
  mockState.isStepUpPossible = false;
  answer(stepUpDemand);
  const { result } = await start();
  // This outlasts both retry waits, 1,000 and 3,000 ms, so a single request proves that a demanded
  // step-up is not retried.
  await wait(10_000);
  expect(result.current.isSessionError).toBe(true);
  expect(store().emailStepUp).toBeUndefined();
  expect(getSessionRequests()).toBe(1);
});

it('leaves the session alone while another app waits for the step-up', async () => {
  // OAuth params alone make a stored step-up pending, even when the user's own step-up is not
  // possible.
  Object.assign(mockState, { isStepUpPossible: false, oauthParams: {} });
  store().setEmailStepUp('any');
  await start();
  expect(getSessionRequests()).toBe(0);
});

it('signs out once when the sign-in behind a pending step-up did not survive a restart', async () => {
  useEmailStepUpStore.getState().setHasCompletedPhoneOtp(false);
  store().setEmailStepUp('a***@example.com');
  const { rerender } = await start();
  // The step-up stays stale across this render, and the effect runs only when that changes, so
  // there is no second logout.
  rerender(undefined);
  expect(logout).toHaveBeenCalledTimes(1);
});
