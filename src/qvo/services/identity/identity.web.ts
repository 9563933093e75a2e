/*
 * Signs users in through Firebase's web SDK, which is loaded on demand and pointed at the local
 * emulator. Operations that can wait go through `getSdk`, which starts the SDK once and shares the
 * promise. `isNewUser` and `getCurrentUser` must answer at once, so they read `loaded` and give
 * false or null until the start has finished.
 */
import type { Auth, UserCredential } from 'firebase/auth';

import { localBackend } from '@qvo/config/localBackend';

import type { IdentityService } from './contract';

type Sdk = typeof import('firebase/auth') & { auth: Auth };

let sdk: Promise<Sdk> | undefined;
let loaded: Sdk | undefined;

/** The browser build signs in against the local emulator only, which knows no real accounts. */
async function start(): Promise<Sdk> {
  const { identityEmulator } = localBackend;
  if (!identityEmulator) {
    // The contract promises a `code` on each failure, so this error carries one as the SDK's own
    // errors do.
    throw Object.assign(new Error('This build has no identity service'), {
      code: 'auth/network-request-failed',
    });
  }
  const { initializeApp, ...module } = await import('./sdk');
  const auth = module.getAuth(initializeApp({ projectId: 'demo-orva', apiKey: 'local' }));
  // The emulator has to be connected before the first request is made with this `auth`.
  module.connectAuthEmulator(auth, `http://${identityEmulator}`, { disableWarnings: true });
  auth.settings.appVerificationDisabledForTesting = true;
  loaded = { ...module, auth };
  return loaded;
}

/**
 * The promise is stored before it settles, so simultaneous callers share one start. A failed start
 * is kept as well, and later calls reject with the same error.
 */
const getSdk = () => (sdk ??= start());

/** Replaces the captcha, which the emulator does not require. */
const verifier = { type: 'recaptcha', verify: async () => 'local', _reset: () => {} };

export const identity: IdentityService = {
  signInWithPhoneNumber: async (phone) => {
    const { auth, signInWithPhoneNumber } = await getSdk();
    return signInWithPhoneNumber(auth, phone, verifier);
  },
  signInWithCustomToken: async (token) => {
    const { auth, signInWithCustomToken } = await getSdk();
    return signInWithCustomToken(auth, token);
  },
  signInAnonymously: async () => {
    const { auth, signInAnonymously } = await getSdk();
    await signInAnonymously(auth);
  },
  signOut: async () => {
    const { auth, signOut } = await getSdk();
    await signOut(auth);
  },
  isNewUser: (result) =>
    loaded?.getAdditionalUserInfo(result as UserCredential)?.isNewUser ?? false,
  onAuthStateChanged: (listener) => {
    // The SDK may still be loading when the caller unsubscribes. The flag then prevents a
    // subscription that nobody could end.
    let isSubscribed = true;
    let unsubscribe = () => {};
    getSdk().then(
      ({ auth, onAuthStateChanged }) => {
        if (isSubscribed) unsubscribe = onAuthStateChanged(auth, listener);
      },
      () => {
        // A failed start is reported as signed out, so that the listener is not left waiting.
        if (isSubscribed) listener(null);
      },
    );
    return () => {
      isSubscribed = false;
      unsubscribe();
    };
  },
  getCurrentUser: () => loaded?.auth.currentUser ?? null,
  getIdToken: async (forceRefresh) => {
    const { auth } = await getSdk();
    // A stored session is restored asynchronously. Until that is done `currentUser` is null, and a
    // signed-in user would seem to have no token.
    await auth.authStateReady();
    return auth.currentUser?.getIdToken(forceRefresh);
  },
};
