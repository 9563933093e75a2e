/*
 * Keeps one current user, a set of listeners and two switches in a closure, and offers them
 * through the identity contract. Sign-ins and sign-outs go through change, which notifies
 * listeners synchronously, so they hear of a user before the caller's promise resolves. Tests
 * steer it with signIn, reset and goOnline.
 */
import type {
  IdentityService,
  IdentityUser,
  PhoneConfirmation,
  SignInResult,
} from '@qvo/services/identity/contract';

type Listener = (user: IdentityUser | null) => void;

export const CODE = '123456';

const failure = (code: string) => Object.assign(new Error(`refused: ${code}`), { code });

/** A fake identity service with accounts defined by the test. A custom token is the user's id. */
export function createFakeIdentity() {
  const listeners = new Set<Listener>();
  let current: IdentityUser | null = null;
  let isOffline = false;
  let isNew = false;

  const change = (user: IdentityUser | null) => {
    // Set before the listeners run, so one that calls getCurrentUser gets the new user.
    current = user;
    listeners.forEach((listener) => listener(user));
  };
  const requireNetwork = () => {
    if (isOffline) throw failure('auth/network-request-failed');
  };
  const signIn = (uid: string, phoneNumber: string | null = null): SignInResult => {
    // The two times differ in format, and toDate can parse both.
    const user = {
      uid,
      phoneNumber,
      isAnonymous: false,
      metadata: {
        creationTime: 'Mon, 02 Mar 2026 08:00:00 GMT',
        lastSignInTime: '2026-03-04T05:06:07.890Z',
      },
    };
    change(user);
    return { user };
  };

  const identity = {
    signInWithPhoneNumber: jest.fn(async (phone: string): Promise<PhoneConfirmation> => {
      // Sending a code and signing in anonymously fail while offline; confirm and the custom token
      // do not check.
      requireNetwork();
      return {
        confirm: async (code) => {
          if (code !== CODE) throw failure('auth/invalid-verification-code');
          // A number ending in 0123 gives `user-0123`, so signing in again with it yields the same
          // user.
          return signIn(`user-${phone.slice(-4)}`, phone);
        },
      };
    }),
    signInWithCustomToken: jest.fn(async (token: string) => signIn(token)),
    signInAnonymously: jest.fn(async () => {
      requireNetwork();
      change({ uid: 'anonymous', phoneNumber: null, isAnonymous: true, metadata: {} });
    }),
    signOut: jest.fn(async () => change(null)),
    isNewUser: () => isNew,
    onAuthStateChanged: (listener: Listener) => {
      listeners.add(listener);
      // A new listener hears the current state at once, even when it is null.
      listener(current);
      return () => {
        listeners.delete(listener);
      };
    },
    getCurrentUser: () => current,
    getIdToken: async (): Promise<string | undefined> => current?.uid,
  } satisfies IdentityService;

  return {
    identity,
    signIn,
    reset: (start: { user?: string; isOffline?: boolean; isNew?: boolean } = {}) => {
      // Comes first, so the starting user is not reported to listeners of an earlier test.
      listeners.clear();
      current = null;
      if (start.user) signIn(start.user);
      isOffline = start.isOffline ?? false;
      isNew = start.isNew ?? false;
    },
    goOnline: () => {
      isOffline = false;
    },
  };
}
