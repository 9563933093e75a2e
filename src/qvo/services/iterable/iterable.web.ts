/*
 * Records calls instead of reaching Iterable; the key and options are left out of the record.
 */
import { recordCall } from '@qvo/analytics/recorder';

import type { IterableService } from './contract';

export const iterable: IterableService = {
  initialize: async () => recordCall('iterable', 'initialize'),
  setEmail: (email) => recordCall('iterable', 'setEmail', email),
};
