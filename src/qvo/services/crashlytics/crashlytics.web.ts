/*
 * Records the user ID instead of passing it to a crash reporter.
 */
import { recordCall } from '@qvo/analytics/recorder';

import type { Crashlytics } from './contract';

export const crashlytics: Crashlytics = {
  setUserId: async (userId) => recordCall('crashlytics', 'setUserId', userId),
};
