/*
 * Runs the real provider, listener and sign-in functions against a fake identity service, with the
 * server's sign-out and analytics mocked. `start` mounts the provider with handlers that write
 * down whom they were told of, so the tests can compare the order of events with the state that
 * `useAuthentication` shows. Time is faked: nothing that waits goes on until a test calls
 * `settle`, advances the timers or releases a slow handler. The fake and the session store are
 * shared by all tests and reset before each.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';

import { signout } from '@qvo/providers/api/codegen/account/account';
import { getUserId } from '@qvo/providers/api/client';
import { onUserChanged as resetStores } from '@qvo/stores/createAuthenticatedStore';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

import { useAuthentication } from './AuthenticationContext';
import { AuthenticationError } from './AuthenticationError';
import { getCurrentIdToken } from './firebase';
import { InternalAuthenticationProvider } from './InternalAuthenticationProvider';
import { signInWithLink } from './signInWithLink';
import { CODE, type createFakeIdentity } from './testing/fakeIdentity';
import type { UserChangeHandler } from './useIdentityListener';
import { logout } from './utils';

// Jest lifts this call above the imports, so the factory has to load the fake itself. It also
// exports `fake`, through which the tests steer the service.
jest.mock('@qvo/services/identity/identity', () => {
  const fake = jest.requireActual('./testing/fakeIdentity').createFakeIdentity();
  return { identity: fake.identity, fake };
});
jest.mock('@qvo/providers/api/codegen/account/account', () => ({ signout: jest.fn() }));
/**
 * Jest lets a lifted factory refer to outer variables only if their names start with "mock". It is
 * read when `useAnalytics` is called, by which time it has been assigned.
 */
const mockSetUserProperty = jest.fn();
jest.mock('@qvo/analytics/AnalyticsProvider', () => ({
  useAnalytics: () => ({ setUserProperty: mockSetUserProperty }),
}));

/**
 * The same instance that the code under test imports as `identity`.
 */
const { fake } = jest.requireMock<{ fake: ReturnType<typeof createFakeIdentity> }>(
  '@qvo/services/identity/identity',
);

const PHONE = '+12125550100';
const PHONE_USER = 'user-0100';

/** Mounts the provider and notes whom its handlers were told of. */
async function start({ handler = () => {} }: { handler?: UserChangeHandler } = {}) {
  const calls: string[] = [];
  const note =
    (name: string): UserChangeHandler =>
    ({ user }) => {
      calls.push(`${name} ${user?.id ?? 'nobody'}`);
    };
  // The handler under test sits between two notes: "first" without "last" shows that the run is
  // still waiting for it.
  const onUserChangedHandlers = [note('first'), handler, note('last'), resetStores];
  // Has a name of its own, so that a removal can be told from a full run.
  const removalHandlers = [note('remove'), resetStores];
  const wrapper = ({ children }: { children: ReactNode }) => (
    <InternalAuthenticationProvider {...{ onUserChangedHandlers, removalHandlers }}>
      {children}
    </InternalAuthenticationProvider>
  );
  const { result, unmount } = renderHook(useAuthentication, { wrapper });
  await settle();
  return { calls, result, unmount };
}

/**
 * Advancing by zero runs the pending promises and the timers already due, without moving the
 * clock. `act` applies the state updates that follow.
 */
const settle = () => act(async () => jest.advanceTimersByTimeAsync(0));

/**
 * Calls the listeners that the spy has recorded, as the system would.
 */
function returnToApp() {
  jest.mocked(AppState.addEventListener).mock.calls.forEach(([, change]) => change('active'));
}

/** A handler that goes on only when it is told to. */
function createSlowHandler() {
  // Each call of the handler replaces `goOn`, so it releases the latest call only. Before the
  // first call it does nothing.
  let goOn = () => {};
  const handler: UserChangeHandler = () => new Promise<void>((resolve) => (goOn = resolve));
  return { handler, goOn: () => act(async () => goOn()) };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // Has to be in place before a test mounts the provider, or `returnToApp` would find no
  // listeners.
  jest.spyOn(AppState, 'addEventListener');
  fake.reset();
  useSessionUuidStore.getState().clear();
});
afterEach(() => jest.useRealTimers());

describe('at the start', () => {
  it('removes what is left and takes an anonymous identity when there is none', async () => {
    const { handler, goOn } = createSlowHandler();
    const { calls, result } = await start({ handler });
    // The run waits in the slow handler, so "last" is missing. A start without an identity counts
    // as a sign-out until the run is through.
    expect(calls).toEqual(['first nobody']);
    expect(result.current).toMatchObject({
      user: null,
      initializing: true,
      isLoggingOut: true,
      isAuthHandlerChainSettled: false,
    });

    await goOn();
    expect(calls).toEqual(['first nobody', 'last nobody']);
    // Taken only after the removal. It does not count as a user, so `user` stays null and no
    // further run is noted.
    expect(fake.identity.getCurrentUser()?.isAnonymous).toBe(true);
    expect(result.current).toMatchObject({
      user: null,
      initializing: false,
      isLoggingOut: false,
      isAuthHandlerChainSettled: true,
    });
  });

  it('goes on with the signed-in user, whatever one handler does', async () => {
    fake.reset({ user: 'anna' });
    const { calls, result } = await start({
      handler: () => {
        throw new Error('broken');
      },
    });
    // The error of the middle handler neither stops the ones after it nor keeps the app from
    // starting.
    expect(calls).toEqual(['first anna', 'last anna']);
    expect(getUserId()).toBe('anna');
    expect(result.current).toMatchObject({
      user: { id: 'anna', isNewUser: false, creationTime: new Date('2026-03-02T08:00:00Z') },
      initializing: false,
      isAuthHandlerChainSettled: true,
    });
  });

  it.each([
    ['at the return to the app', returnToApp],
    ['for the next request', () => getCurrentIdToken()],
  ])('does without an identity while offline, and takes one %s', async (_, retry) => {
    fake.reset({ isOffline: true });
    const { result } = await start();
    // The failed anonymous sign-in must not hold up the start.
    expect(result.current).toMatchObject({ initializing: false, isLoggingOut: false });
    expect(fake.identity.getCurrentUser()).toBeNull();

    fake.goOnline();
    await act(async () => void (await retry()));
    // The listener does not hand back the promise of its sign-in, so `retry` can return before
    // that is done.
    await settle();
    expect(fake.identity.getCurrentUser()?.isAnonymous).toBe(true);
  });
});

describe('the sign-in by phone', () => {
  it('signs a new user in and keeps the attempt until the screens are done with it', async () => {
    fake.reset({ isNew: true });
    const { calls, result } = await start();
    await act(() => result.current.startPhoneAuth!(PHONE));
    expect(result.current.phoneAuthAttempt?.phone).toBe(PHONE);

    let confirmed;
    await act(async () => {
      confirmed = await result.current.confirmPhoneAuthOtp!(CODE);
    });
    await settle();
    const user = { id: PHONE_USER, phone: PHONE, isNewUser: true };
    expect(confirmed).toMatchObject(user);
    // The attempt outlasts the sign-in, because the screens may still need it. Only `completeAuth`
    // below ends it.
    expect(result.current).toMatchObject({ user, phoneAuthAttempt: { phone: PHONE } });
    // Only the last two, since the start has already noted a run for nobody.
    expect(calls.slice(-2)).toEqual([`first ${PHONE_USER}`, `last ${PHONE_USER}`]);
    // Compares the whole list, so a property that is added, missing or out of order fails.
    expect(mockSetUserProperty.mock.calls).toEqual([
      ['last_sign_in_timestamp', '2026-03-04T05:06:07'],
      ['signed_up', 'signed_up'],
      ['onboarding_started_timestamp', '2026-03-02T08:00:00'],
    ]);

    act(() => result.current.completeAuth!());
    expect(result.current.phoneAuthAttempt).toBeUndefined();
  });

  it('locks the resending for 30 seconds from the last code that was sent', async () => {
    const { result } = await start();
    const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
    await act(() => result.current.startPhoneAuth!(PHONE));
    await wait(20_000);
    // The lock is only a flag for the screens: the function itself still sends within the 30
    // seconds. This second code goes out at 20 s, so the lock ends at 50 s and not at 30 s. It is
    // still on at 49,999 ms and off one millisecond later.
    await act(() => result.current.resendPhoneAuthOtp!());
    await wait(29_999);
    expect(result.current.isResendDisabled).toBe(true);
    await wait(1);
    expect(result.current.isResendDisabled).toBe(false);

    // A resend that fails starts no new lock and keeps the attempt, so the user can try again
    // right away. The error has no message, hence the fallback text of `AuthenticationError`.
    fake.identity.signInWithPhoneNumber.mockRejectedValueOnce(new Error());
    await act(() => expect(result.current.resendPhoneAuthOtp!()).rejects.toThrow('went wrong'));
    expect(result.current).toMatchObject({
      isResendDisabled: false,
      phoneAuthAttempt: { phone: PHONE },
    });
  });

  it('tells an expired code from a refused one', async () => {
    const { result } = await start();
    // There is no attempt yet that the code could belong to.
    await expect(result.current.confirmPhoneAuthOtp!(CODE)).rejects.toThrow('No phone auth');
    await act(() => result.current.startPhoneAuth!(PHONE));

    // Turns the rejection into a value, so that both its class and its code can be checked.
    const refusal = await result.current.confirmPhoneAuthOtp!('000000').catch((error) => error);
    expect(refusal).toBeInstanceOf(AuthenticationError);
    expect(refusal.code).toBe('auth/invalid-verification-code');

    const { confirmation } = result.current.phoneAuthAttempt!;
    const expired = Object.assign(new Error(), { code: 'auth/code-expired' });
    jest.spyOn(confirmation, 'confirm').mockRejectedValueOnce(expired);
    // An expired code resolves to null instead of rejecting, which is how callers tell the two
    // apart.
    expect(await result.current.confirmPhoneAuthOtp!(CODE)).toBeNull();
  });
});

describe('a change of the user', () => {
  it('waits until the sign-out before it is through, and is not undone by it', async () => {
    fake.reset({ user: 'anna' });
    const { handler, goOn } = createSlowHandler();
    const { calls, result } = await start({ handler });
    // Releases the run for anna, so that the next one starts with the sign-out.
    await goOn();

    await act(logout);
    // The user is gone at once, while `isLoggingOut` stays true until the handlers are through.
    expect(result.current).toMatchObject({ user: null, isLoggingOut: true });
    expect(getUserId()).toBeNull();
    await act(() => signInWithLink({ token: 'ben', sessionId: 'session-ben' }));
    // Ben is signed in by now, but his run has to wait for the one that is still held up.
    expect(calls.at(-1)).toBe('first nobody');

    // The first call ends the run for nobody, which lets the run for ben begin and stop in the
    // same handler. The second ends that one.
    await goOn();
    await goOn();
    expect(calls.slice(-3)).toEqual(['last nobody', 'first ben', 'last ben']);
    // The end of the sign-out must neither replace ben by an anonymous identity nor remove the
    // session that came with his link.
    expect(fake.identity.getCurrentUser()?.uid).toBe('ben');
    expect(result.current).toMatchObject({ user: { id: 'ben' }, isLoggingOut: false });
    expect(useSessionUuidStore.getState().sessionUuid).toBe('session-ben');
  });

  it.each([
    ['with its session', 'session-ben'],
    ['without a session', undefined],
  ])('removes what the former user left when a link %s signs another in', async (_, sessionId) => {
    const { calls, result } = await start();
    await act(() => result.current.startPhoneAuth!(PHONE));
    await act(async () => void (await result.current.confirmPhoneAuthOtp!(CODE)));
    useSessionUuidStore.getState().setSessionUuid('session-anna');
    // Emptied in place, since the handlers hold on to this very array.
    calls.length = 0;

    await act(async () => void (await signInWithLink({ token: 'ben', sessionId })));
    await settle();
    // A direct change from one user to another runs the removal handlers without a user, then the
    // full list with the new one. There is no full run for nobody in between.
    expect(calls).toEqual(['remove nobody', 'first ben', 'last ben']);
    // Without a session in the link the store has to be empty, or ben would go on with the session
    // of the former user.
    expect(useSessionUuidStore.getState().sessionUuid).toBe(sessionId);
    expect(result.current.user?.id).toBe('ben');
    expect(result.current.phoneAuthAttempt).toBeUndefined();
  });

  it('keeps the attempt of whoever takes over by phone', async () => {
    fake.reset({ user: 'anna' });
    const { calls, result } = await start();
    await act(() => result.current.startPhoneAuth!(PHONE));
    await act(async () => void (await result.current.confirmPhoneAuthOtp!(CODE)));
    await settle();
    expect(calls).toContain('remove nobody');
    // Unlike after a link, the attempt belongs to the user who has just come, so the removal must
    // leave it alone.
    expect(result.current).toMatchObject({
      user: { id: PHONE_USER },
      phoneAuthAttempt: { phone: PHONE },
    });
  });
});

it('signs out on the device when the server cannot be reached, and never fails', async () => {
  fake.reset({ user: 'anna' });
  jest.mocked(signout).mockRejectedValue(new Error('offline'));
  await logout();
  expect(fake.identity.getCurrentUser()).toBeNull();
  // Now both sign-outs fail, the server's and the device's, and `logout` still resolves.
  fake.identity.signOut.mockRejectedValueOnce(new Error('nobody is signed in'));
  await expect(logout()).resolves.toBeUndefined();
});
