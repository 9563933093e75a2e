/*
 * Reduces an Expo config to three fields; a single scheme becomes a one-item list, a missing one
 * an empty list.
 */
import Constants from 'expo-constants';

import type { AppManifest } from './contract';

export function readManifest(config = Constants.expoConfig): AppManifest {
  return {
    version: config?.version,
    schemes: config?.scheme ? [config.scheme].flat() : [],
    extra: config?.extra ?? {},
  };
}
