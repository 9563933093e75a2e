import { updates } from '@qvo/services/updates/updates';

/** Which over-the-air update is running, if any. */
export function usePlatformSafeUpdateInfo() {
  const { isEmbeddedLaunch, updateId } = updates;
  return { isEmbeddedLaunch, updateId };
}
