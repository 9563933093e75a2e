/*
 * Answers location requests on the web with one fixed position; the grant is module state, so it
 * is forgotten when the page reloads.
 */
import type { LocationService } from './contract';

let isGranted = false;

/** A user in Austin who grants every permission. */
export const location: LocationService = {
  getPermission: async () => ({ granted: isGranted, canAskAgain: !isGranted }),
  requestPermission: async () => {
    isGranted = true;
    return { granted: true, canAskAgain: false };
  },
  getPosition: async () => ({
    timestamp: Date.now(),
    coords: { latitude: 30.2672, longitude: -97.7431 },
  }),
};
