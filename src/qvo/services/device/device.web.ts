/*
 * Gives the browser build fixed device values, with the version from the Expo config and the user
 * agent from the browser.
 */
import type { DeviceService } from './contract';
import { readManifest } from './manifest';

export const device: DeviceService = {
  manifest: readManifest(),
  getBundleId: () => 'browser',
  getSystemVersion: () => '1',
  getAppVersion: () => readManifest().version ?? '',
  getBuildNumber: () => '1',
  getDeviceId: () => 'browser',
  getUserAgent: async () => globalThis.navigator?.userAgent ?? '',
};
