import type { DeviceService } from './contract';
import { readManifest } from './manifest';

export const device: DeviceService = {
  manifest: readManifest(),
  getBuildNumber: () => '1',
  getDeviceId: () => 'browser',
  getUserAgent: async () => globalThis.navigator?.userAgent ?? '',
};
