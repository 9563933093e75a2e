import type * as BrazeSdk from '@braze/react-native-sdk';
import { NativeModules } from 'react-native';

import { buildConfig } from '@qvo/config/buildConfig';
import { getLogger } from '@qvo/utils/logger';
import { withoutThrowing } from '@qvo/utils/withoutThrowing';

import { braze as standIn } from './braze.web';
import type { BrazeService } from './contract';

const logger = getLogger('braze');

// Importing the SDK throws without its native module, so it loads inside the guarded calls.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const sdk = (): typeof BrazeSdk => require('@braze/react-native-sdk').default;

const guard = <Args extends unknown[]>(name: string, call: (...args: Args) => unknown) =>
  withoutThrowing(logger, name, call);

const service: BrazeService = {
  initialize: (key, endpoint) => sdk().initialize(key, endpoint),
  requestPushPermission: (options) => sdk().requestPushPermission(options),
  enableSDK: guard('enableSDK', () => sdk().enableSDK()),
  disableSDK: guard('disableSDK', () => sdk().disableSDK()),
  changeUser: guard('changeUser', (id) => sdk().changeUser(id)),
  setEmail: guard('setEmail', (email) => sdk().setEmail(email)),
  getInitialPushPayload: guard('getInitialPushPayload', (callback) =>
    sdk().getInitialPushPayload(callback),
  ),
  addListener: (event, listener) => {
    let subscription: { remove(): void } | undefined;
    // guard returns a function, hence the call at the end. If the SDK throws, subscription stays
    // undefined and remove does nothing.
    guard('addListener', () => (subscription = sdk().addListener(event, listener)))();
    return { remove: guard('removeListener', () => subscription?.remove()) };
  },
  getDeeplinkModule: () => NativeModules.BrazeDeeplinkModule ?? undefined,
};

export const braze = buildConfig.BRAZE?.androidApiKey ? service : standIn;
