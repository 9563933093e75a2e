import type { DeviceStorage } from '@qvo/services/deviceStorage/contract';
import { deviceStorage } from '@qvo/services/deviceStorage/deviceStorage';

import { PersistStorageType } from './persistKeys';

/** The phone has one storage: what is kept for a session survives a restart too. */
export function getPersistentStorageByType(
  _type: PersistStorageType = PersistStorageType.LOCAL,
): DeviceStorage {
  return deviceStorage;
}

export const persistentStorage = {
  getItem: (key: string, type?: PersistStorageType) =>
    getPersistentStorageByType(type).getItem(key),
  setItem: (key: string, value: string, type?: PersistStorageType) =>
    getPersistentStorageByType(type).setItem(key, value),
  removeItem: (key: string, type?: PersistStorageType) =>
    getPersistentStorageByType(type).removeItem(key),
};
