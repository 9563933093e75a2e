/*
 * Passes user changes to the crash reporter through one shared object, whose identity stays the
 * same between renders.
 */
import { crashlytics } from '@qvo/services/crashlytics/crashlytics';

import type { AnalyticsUserChange } from './types';

const crashlyticsUser = {
  onUserChanged: ({ user }: AnalyticsUserChange) => crashlytics.setUserId(user?.id ?? ''),
};

/** Crash reports name the signed-in user. */
export const useCrashlyticsUser = () => crashlyticsUser;
