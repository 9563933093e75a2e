/*
 * Holds one persisted flag, whether the notification modal has been dismissed, together with its
 * setter. The flag starts as false and is stored under its own PersistKey.
 */
import { create } from 'zustand';

import { createPersistedStore, type PersistedState } from '@qvo/stores/createPersistedStore';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

interface PermissionsCoordinatorState extends PersistedState {
  hasNotificationModalBeenDismissed: boolean;
  setHasNotificationModalBeenDismissed: (hasBeenDismissed: boolean) => void;
}

/** Kept across sign-outs: the notification prompt shows once per device. */
export const usePermissionsCoordinatorStore = create<PermissionsCoordinatorState>()(
  createPersistedStore(PersistKey.PERMISSIONS_COORDINATOR, (set) => ({
    hasNotificationModalBeenDismissed: false,
    // Takes the new value, so passing false clears an earlier dismissal.
    setHasNotificationModalBeenDismissed: (hasNotificationModalBeenDismissed) =>
      set({ hasNotificationModalBeenDismissed }),
  })),
);
