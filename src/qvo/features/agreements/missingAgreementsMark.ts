import { persistentStorage } from '@qvo/utils/storage/persistentStorage';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

const KEY = PersistKey.LAST_MISSING_AGREEMENTS_SHOWN;
const THRESHOLD_MS = 24 * 60 * 60 * 1000;

/** Whether the customer was asked to accept the updated terms in the last 24 hours. */
export async function hasBeenShownWithinThreshold(): Promise<boolean> {
  const shownAt = Date.parse((await persistentStorage.getItem(KEY)) ?? '');
  return Date.now() - shownAt < THRESHOLD_MS;
}

export const markMissingAgreementsShown = () =>
  persistentStorage.setItem(KEY, new Date().toISOString());

export const clearMissingAgreementsShown = () => persistentStorage.removeItem(KEY);
