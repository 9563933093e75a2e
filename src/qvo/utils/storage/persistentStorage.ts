import type { DeviceStorage } from '@qvo/services/deviceStorage/contract';
import { deviceStorage } from '@qvo/services/deviceStorage/deviceStorage';

import { isInIframe } from '../embedding';
import { PersistStorageType } from './persistKeys';

let isDisabled = false;

/** Stops writing to the device, so that a partner's frame leaves nothing behind. No effect outside one. */
export function disablePersistence(): void {
  if (isInIframe()) isDisabled = true;
}

const storage: DeviceStorage = {
  getAllKeys: () => deviceStorage.getAllKeys(),
  getItem: (key) => deviceStorage.getItem(key),
  setItem: (key, value) => (isDisabled ? Promise.resolve() : deviceStorage.setItem(key, value)),
  removeItem: (key) => deviceStorage.removeItem(key),
};

/** The phone has one storage: what is kept for a session survives a restart too. */
export function getPersistentStorageByType(
  _type: PersistStorageType = PersistStorageType.LOCAL,
): DeviceStorage {
  return storage;
}

export const persistentStorage = {
  getItem: (key: string, type?: PersistStorageType) =>
    getPersistentStorageByType(type).getItem(key),
  setItem: (key: string, value: string, type?: PersistStorageType) =>
    getPersistentStorageByType(type).setItem(key, value),
  removeItem: (key: string, type?: PersistStorageType) =>
    getPersistentStorageByType(type).removeItem(key),
};
