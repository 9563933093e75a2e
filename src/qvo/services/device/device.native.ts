/*
 * Answers questions about the installed app and the phone from Expo's modules. The manifest is
 * parsed once, when the module loads; the other values are looked up at each call, with an empty
 * string for whatever is unknown.
 */
import { requireOptionalNativeModule } from 'expo';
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

/** An over-the-air update replaces the code, and must not bring the settings of its publisher's machine. */
function readInstalledManifest() {
  const installed = requireOptionalNativeModule<{ manifest?: unknown }>('ExponentConstants');
  const config = installed?.manifest;
  // Only JSON text is parsed. For anything else the argument is undefined, which makes
  // `readManifest` use its default, `Constants.expoConfig`.
  return readManifest(typeof config === 'string' ? JSON.parse(config) : undefined);
}

export const device: DeviceService = {
  manifest: readInstalledManifest(),
  getBundleId: () => applicationId ?? '',
  getSystemVersion: () => osVersion ?? '',
  getAppVersion: () => nativeApplicationVersion ?? '',
  getBuildNumber: () => nativeBuildVersion ?? '',
  getDeviceId: () => {
    // `getAndroidId` throws on other platforms, where the id is then empty.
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
