/*
 * Hands the user ID to Firebase Crashlytics; after a failure the promise still resolves.
 */
import { getCrashlytics, setUserId } from '@react-native-firebase/crashlytics';

import { getLogger } from '@qvo/utils/logger';

import type { Crashlytics } from './contract';

const logger = getLogger('crashlytics');

export const crashlytics: Crashlytics = {
  setUserId: async (userId) => {
    try {
      // getCrashlytics is called inside the try, so its errors are caught too.
      await setUserId(getCrashlytics(), userId);
    } catch (error) {
      logger.warn('the crash reports could not be given the user', undefined, error);
    }
  },
};
