/*
 * Records analytics calls instead of sending them; the wrapper is async, so an error while
 * recording becomes a rejection.
 */
import { recordCall } from '@qvo/analytics/recorder';

import type { FirebaseAnalytics } from './contract';

const record =
  (call: string) =>
  async (...args: unknown[]) =>
    recordCall('firebaseAnalytics', call, ...args);

export const firebaseAnalytics: FirebaseAnalytics = {
  setUserId: record('setUserId'),
  logEvent: record('logEvent'),
  logScreenView: record('logScreenView'),
};
