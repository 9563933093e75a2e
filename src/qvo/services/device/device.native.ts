import {
  applicationId,
  getAndroidId,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application';
import Constants from 'expo-constants';
import { osVersion } from 'expo-device';

import type { DeviceService } from './contract';
import { readManifest } from './manifest';

export const device: DeviceService = {
  manifest: readManifest(),
  getBundleId: () => applicationId ?? '',
  getSystemVersion: () => osVersion ?? '',
  getAppVersion: () => nativeApplicationVersion ?? '',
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
