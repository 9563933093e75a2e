import type { StateCreator, StoreApi } from 'zustand';
import { persist } from 'zustand/middleware';

import { isRecord } from '@qvo/utils/isRecord';
import { getLogger } from '@qvo/utils/logger';
import type { PersistKey, PersistStorageType } from '@qvo/utils/storage/persistKeys';
import {
  getPersistentStorageByType,
  persistentStorage,
} from '@qvo/utils/storage/persistentStorage';

const logger = getLogger('createPersistedStore');

export const HYDRATED_PROP_NAME = 'hasHydrated';

/** What every persisted store has in addition to its own members. */
export interface PersistedState {
  /** Whether the stored data has been loaded. */
  [HYDRATED_PROP_NAME]: boolean;
  setHasHydrated: (hasHydrated: boolean) => void;
}

export function isPersistedState(state: unknown): state is PersistedState {
  return isRecord(state) && HYDRATED_PROP_NAME in state;
}

/**
 * Keeps a store on the device under its name. Used like the store library's own middleware:
 * `create<State>()(createPersistedStore(PersistKey.X, (set) => ({ … })))`.
 */
export function createPersistedStore<T extends PersistedState>(
  name: PersistKey,
  initializer: StateCreator<T, [], [], NoInfer<Omit<T, keyof PersistedState>>>,
  { storageType }: { storageType?: PersistStorageType } = {},
): StateCreator<T> {
  const storage = getPersistentStorageByType(storageType);

  return (set, get, api) =>
    persist<T>(
      (setAndStore, ...rest) => {
        // The middleware returns the write's promise, which callers should not rely on.
        const setOnly = ((...change: Parameters<typeof setAndStore>) => {
          void setAndStore(...change);
        }) as typeof setAndStore;
        return {
          ...initializer(setOnly, ...rest),
          hasHydrated: false,
          setHasHydrated: (hasHydrated) => setOnly({ hasHydrated } as Partial<T>),
        } as T;
      },
      {
        name,
        storage: {
          getItem: async (key) => {
            const state = parseStoredState(await storage.getItem(key));
            return state ? { state: state as T } : null;
          },
          setItem: async (key, record) => {
            try {
              await storage.setItem(key, JSON.stringify(record));
            } catch (error) {
              logger.warn(`Error storing ${key}: ${error}`);
            }
          },
          removeItem: (key) => storage.removeItem(key),
        },
        merge: (stored, current) => layOver(current, stored, api.getInitialState()),
        onRehydrateStorage: () => () => api.getState().setHasHydrated(true),
      },
    )(set, get, api as Parameters<ReturnType<typeof persist<T>>>[2]);
}

/** Merges the stored data into the state. Actions stay, and so does anything set while it loaded. */
function layOver<T extends PersistedState>(current: T, stored: unknown, initial: T): T {
  if (current.hasHydrated || !isRecord(stored)) return current;
  const untouched = Object.entries(stored).filter(([member]) => {
    const value = current[member as keyof T];
    return typeof value !== 'function' && Object.is(value, initial[member as keyof T]);
  });
  return { ...current, ...Object.fromEntries(untouched) };
}

/** Reads a persisted store's value, from the device while the store itself has not loaded yet. */
export async function getPersistedValue<T extends PersistedState, Value>(
  store: Pick<StoreApi<T>, 'getState'>,
  key: PersistKey,
  selector: (state: T) => Value,
): Promise<Value> {
  if (!store.getState().hasHydrated) {
    try {
      const state = parseStoredState(await persistentStorage.getItem(key));
      if (state) return selector(state as T);
    } catch {
      // The live state is used instead.
    }
  }
  return selector(store.getState());
}

function parseStoredState(text: string | null): Record<string, unknown> | null {
  const record: unknown = text === null ? null : JSON.parse(text);
  return isRecord(record) && isRecord(record.state) ? record.state : null;
}
