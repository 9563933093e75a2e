import { deviceStorage } from '@qvo/services/deviceStorage/deviceStorage';
import { getLogger } from '@qvo/utils/logger';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

export interface StoredItem {
  key: string;
  value: string;
  /** Cannot be deleted here: without it the app would talk to another server. */
  isPreservedKey: boolean;
}

const logger = getLogger('PersistentStateScreen');

/** Everything in the device's storage, protected keys last. A key that can't be read is skipped. */
export async function loadStoredItems(): Promise<StoredItem[]> {
  const items: StoredItem[] = [];
  for (const key of await deviceStorage.getAllKeys()) {
    try {
      const value = await persistentStorage.getItem(key);
      const isPreservedKey = key.includes(PersistKey.BASE_API_URL);
      if (value !== null) items.push({ key, value, isPreservedKey });
    } catch (error) {
      logger.warn(`Failed to read key ${key}`, undefined, error);
    }
  }
  return items.sort(
    (a, b) => Number(a.isPreservedKey) - Number(b.isPreservedKey) || a.key.localeCompare(b.key),
  );
}
