import { getApps, initializeApp } from '@react-native-firebase/app';
import {
  connectAuthEmulator,
  getAdditionalUserInfo,
  getAuth,
  getIdToken,
  onAuthStateChanged,
  signInAnonymously,
  signInWithCustomToken,
  signOut,
  type Auth,
  type UserCredential,
} from '@react-native-firebase/auth';

import { localBackend } from '@qvo/config/localBackend';
import { getLogger } from '@qvo/utils/logger';

import type { IdentityService, PhoneConfirmation } from './contract';

/** The modular function drops `forceResend`; this method, which the SDK's types omit, takes it. */
interface PhoneAuth {
  signInWithPhoneNumber(phone: string, forceResend: boolean): Promise<PhoneConfirmation>;
}

/** Not the default app, which would also start Crashlytics and Analytics without a project. */
const LOCAL_APP = 'local';
const localProject = {
  projectId: 'demo-orva',
  apiKey: 'local',
  appId: '1:1:android:1',
  messagingSenderId: '1',
  databaseURL: '',
  storageBucket: '',
};

const logger = getLogger('identity');

let starting: Promise<Auth> | undefined;
let started: Auth | undefined;
let lastPhone: string | undefined;

async function start(): Promise<Auth> {
  const { identityEmulator } = localBackend;
  if (!identityEmulator) return getAuth();

  // The native app outlives a JavaScript reload.
  const app =
    getApps().find(({ name }) => name === LOCAL_APP) ??
    (await initializeApp(localProject, LOCAL_APP));
  const auth = getAuth(app);
  connectAuthEmulator(auth, `http://${identityEmulator}`, { disableWarnings: true });
  return auth;
}

const loadAuth = async () => (started = await (starting ??= start()));

export const identity: IdentityService = {
  signInWithPhoneNumber: async (phone) => {
    const auth = (await loadAuth()) as Auth & PhoneAuth;
    // Android ignores a second request for the same number for 60 seconds unless it is forced.
    const isResend = phone === lastPhone;
    lastPhone = phone;
    return auth.signInWithPhoneNumber(phone, isResend);
  },
  signInWithCustomToken: async (token) => signInWithCustomToken(await loadAuth(), token),
  signInAnonymously: async () => {
    await signInAnonymously(await loadAuth());
  },
  signOut: async () => signOut(await loadAuth()),
  isNewUser: (result) => getAdditionalUserInfo(result as UserCredential)?.isNewUser ?? false,
  onAuthStateChanged: (listener) => {
    let isSubscribed = true;
    let unsubscribe = () => {};
    loadAuth().then(
      (auth) => {
        if (isSubscribed) unsubscribe = onAuthStateChanged(auth, listener);
      },
      (error) => {
        // A build without a Firebase project can still show its signed-out screens.
        logger.error('the identity service is not set up', undefined, error);
        if (isSubscribed) listener(null);
      },
    );
    return () => {
      isSubscribed = false;
      unsubscribe();
    };
  },
  getCurrentUser: () => started?.currentUser ?? null,
  getIdToken: async (forceRefresh) => {
    const user = (await loadAuth()).currentUser;
    return user ? getIdToken(user, forceRefresh) : undefined;
  },
};
