/*
 * Talks to Iterable's SDK if the build has a native API key, and otherwise exports the version
 * that only records calls.
 */
import type * as IterableSdk from '@iterable/react-native-sdk';

import { buildConfig } from '@qvo/config/buildConfig';
import { getLogger } from '@qvo/utils/logger';
import { withoutThrowing } from '@qvo/utils/withoutThrowing';

import type { IterableService } from './contract';
import { iterable as standIn } from './iterable.web';

const logger = getLogger('iterable');

// Importing the SDK throws without its native module, so it loads inside the guarded calls.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const sdk = (): typeof IterableSdk => require('@iterable/react-native-sdk');

const service: IterableService = {
  // Being async, this turns a throw while loading the SDK into the rejection that the contract
  // promises.
  initialize: async (key, options) => {
    const { Iterable, IterableConfig } = sdk();
    // Copying the options onto a new config leaves the SDK's defaults in place for settings that
    // they do not name.
    return Iterable.initialize(key, Object.assign(new IterableConfig(), options));
  },
  setEmail: withoutThrowing(logger, 'setEmail', (email) => sdk().Iterable.setEmail(email)),
};

export const iterable = buildConfig.ITERABLE?.nativeApiKey ? service : standIn;
