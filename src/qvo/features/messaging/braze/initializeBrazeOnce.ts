/*
 * Starts the Braze SDK behind a shared store flag: once a call succeeds, later calls return at
 * once, while a throw leaves the flag false so that the next call tries again.
 */
import { create } from 'zustand';

import { buildConfig } from '@qvo/config/buildConfig';
import { braze } from '@qvo/services/braze/braze';
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('useBraze');

export const useBrazeStore = create(() => ({ isInitialized: false }));

export function initializeBrazeOnce(): void {
  if (useBrazeStore.getState().isInitialized) return;
  try {
    braze.initialize(buildConfig.BRAZE?.androidApiKey ?? '', buildConfig.BRAZE?.baseUrl ?? '');
  } catch (error) {
    logger.error('Braze SDK initialization failed, will retry on next render', undefined, error);
    return;
  }
  // Set after `initialize` returns, because `useBraze` starts calling the SDK when this turns
  // true.
  useBrazeStore.setState({ isInitialized: true });
  logger.info('Braze SDK initialized (delayed init)', { platform: 'android' });
}
