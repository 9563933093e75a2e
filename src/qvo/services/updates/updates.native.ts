import * as ExpoUpdates from 'expo-updates';

import type { Updates } from './contract';

export const updates: Updates = {
  updateId: ExpoUpdates.updateId ?? undefined,
  isEmbeddedLaunch: ExpoUpdates.isEmbeddedLaunch,
  check: async () => {
    // A build without an update server, such as a local one, has nothing to check.
    if (!ExpoUpdates.isEnabled) return { isAvailable: false, isRollBackToEmbedded: false };
    const { isAvailable, isRollBackToEmbedded, manifest } = await ExpoUpdates.checkForUpdateAsync();
    return { isAvailable, isRollBackToEmbedded, manifest };
  },
  fetch: async () => {
    await ExpoUpdates.fetchUpdateAsync();
  },
  reload: () => ExpoUpdates.reloadAsync(),
};
