import { getAndroidId, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';

import type { DeviceService } from './contract';
import { readManifest } from './manifest';

export const device: DeviceService = {
  manifest: readManifest(),
  getBuildNumber: () => nativeBuildVersion ?? '',
  getDeviceId: () => {
    try {
      return getAndroidId();
    } catch {
      return '';
    }
  },
  getUserAgent: async () => {
    try {
      return (await Constants.getWebViewUserAgentAsync()) ?? '';
    } catch {
      return '';
    }
  },
};
