/*
 * Holds the joined categories in a persisted store, starting from an empty list.
 */
import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';
import { createPersistedStore, type PersistedState } from '@qvo/stores/createPersistedStore';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

interface WaitlistState extends PersistedState {
  waitlistedCategories: string[];
  addCategory: (category: string) => void;
}

/** The waitlists that the user has joined. They are only kept on the device. */
export const useWaitlistStore = createAuthenticatedStore<WaitlistState>()(
  createPersistedStore(PersistKey.WAITLISTED_CATEGORIES, (set) => ({
    waitlistedCategories: [],
    // The set drops repeats and keeps the order of joining: adding `AUTO` to `['AUTO',
    // 'MORTGAGE']` leaves the same two entries. A new array is built each time instead of changing
    // the stored one.
    addCategory: (category) =>
      set(({ waitlistedCategories }) => ({
        waitlistedCategories: [...new Set([...waitlistedCategories, category])],
      })),
  })),
);
