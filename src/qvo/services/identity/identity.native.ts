import {
  getAdditionalUserInfo,
  getAuth,
  getIdToken,
  onAuthStateChanged,
  signInAnonymously,
  signInWithCustomToken,
  signInWithPhoneNumber,
  signOut,
  type UserCredential,
} from '@react-native-firebase/auth';

import { getLogger } from '@qvo/utils/logger';

import type { IdentityService } from './contract';

const logger = getLogger('identity');

export const identity: IdentityService = {
  signInWithPhoneNumber: async (phone) => signInWithPhoneNumber(getAuth(), phone),
  signInWithCustomToken: async (token) => signInWithCustomToken(getAuth(), token),
  signInAnonymously: async () => {
    await signInAnonymously(getAuth());
  },
  signOut: async () => signOut(getAuth()),
  isNewUser: (result) => getAdditionalUserInfo(result as UserCredential)?.isNewUser ?? false,
  onAuthStateChanged: (listener) => {
    try {
      return onAuthStateChanged(getAuth(), listener);
    } catch (error) {
      // A build without the project's file has no identity service; it can still show its screens.
      logger.error('the identity service is not set up', undefined, error);
      listener(null);
      return () => {};
    }
  },
  getCurrentUser: () => {
    try {
      return getAuth().currentUser;
    } catch {
      return null;
    }
  },
  getIdToken: async (forceRefresh) => {
    const user = getAuth().currentUser;
    return user ? getIdToken(user, forceRefresh) : undefined;
  },
};
