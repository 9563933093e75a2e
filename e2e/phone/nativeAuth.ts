/*
 * Plays the native half of phone sign-in in memory. The module-wide user is the whole session:
 * signing in or out replaces it through setUser, which also emits the event that tells the
 * JavaScript side. That state outlives a test, so a file with several tests has to sign out
 * between them.
 */
import { DeviceEventEmitter } from 'react-native';

import { idToken } from '../../sandbox/identity';

interface NativeUser {
  uid: string;
  phoneNumber: string | null;
  isAnonymous: boolean;
}

let appName = '[DEFAULT]';
let user: NativeUser | null = null;
let pendingPhone = '';

const describeUser = () =>
  user && {
    ...user,
    metadata: { creationTime: 0, lastSignInTime: 0 },
    providerData: [],
    multiFactor: {},
  };

function setUser(next: NativeUser | null) {
  user = next;
  DeviceEventEmitter.emit('rnfb_auth_state_changed', { appName, user: describeUser() });
  return { user: describeUser(), additionalUserInfo: { isNewUser: false } };
}

/** Takes a number of the form "+12125550100". */
export const signInNatively = (phoneNumber: string) =>
  setUser({ uid: `user-${phoneNumber.slice(1)}`, phoneNumber, isAnonymous: false });

/** The native side of Firebase Authentication. It accepts any code. */
export const nativeAuth = {
  APP_LANGUAGE: {},
  APP_USER: {},
  addAuthStateListener: (name: string) => {
    appName = name;
    // Reports the present user, or null, a microtask later, once the registering call has
    // returned.
    void Promise.resolve().then(() => setUser(user));
  },
  useEmulator: jest.fn(),
  signInWithPhoneNumber: jest.fn(async (_app: string, phone: string, _forceResend: boolean) => {
    pendingPhone = phone;
    return { verificationId: 'verification' };
  }),
  // Signs in the number of the latest signInWithPhoneNumber call, so that call has to come first.
  confirmationResultConfirm: async () => signInNatively(pendingPhone),
  signInAnonymously: async () =>
    setUser({ uid: 'anonymous', phoneNumber: null, isAnonymous: true }),
  signOut: async () => void setUser(null),
  getIdToken: async () =>
    user && idToken({ userId: user.uid, phone: user.phoneNumber ?? undefined }),
};
