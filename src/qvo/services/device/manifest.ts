import Constants from 'expo-constants';

import type { AppManifest } from './contract';

export function readManifest(): AppManifest {
  const config = Constants.expoConfig;
  return {
    version: config?.version,
    schemes: config?.scheme ? [config.scheme].flat() : [],
    extra: config?.extra ?? {},
  };
}
