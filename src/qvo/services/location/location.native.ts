/*
 * Reads the location permission and a single position through Expo, and turns failures into logged
 * warnings and plain values, so callers need no error handling.
 */
import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  installWebGeolocationPolyfill,
  requestForegroundPermissionsAsync,
} from 'expo-location';

import { getLogger } from '@qvo/utils/logger';

import type { LocationPermission, LocationService } from './contract';

const logger = getLogger('location');

async function readPermission(
  read: () => Promise<LocationPermission>,
): Promise<LocationPermission> {
  try {
    const { granted, canAskAgain } = await read();
    // Passes on just the two fields of the contract, as Expo's response holds more.
    return { granted, canAskAgain };
  } catch (error) {
    logger.warn('the location permission is not known', undefined, error);
    return { granted: false, canAskAgain: false };
  }
}

export const location: LocationService = {
  getPermission: () => {
    // Provides `navigator.geolocation` for code that expects the browser's interface.
    installWebGeolocationPolyfill();
    return readPermission(getForegroundPermissionsAsync);
  },
  requestPermission: () => readPermission(requestForegroundPermissionsAsync),
  getPosition: async () => {
    try {
      // Without `await` here, a rejection would bypass the catch and reach the caller.
      return await getCurrentPositionAsync({ accuracy: Accuracy.Lowest });
    } catch (error) {
      logger.warn('the device told no position', undefined, error);
      return undefined;
    }
  },
};
