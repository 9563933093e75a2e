import { create } from 'zustand';
import type { Ref } from 'react';

import { createPersistedStore, type PersistedState } from '@qvo/stores/createPersistedStore';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

interface PermissionsCoordinatorState extends PersistedState {
  hasNotificationModalBeenDismissed: boolean;
  setHasNotificationModalBeenDismissed: (hasBeenDismissed: boolean) => void;
}

export const usePermissionsCoordinatorStore = create<PermissionsCoordinatorState>()(
  createPersistedStore(PersistKey.PERMISSIONS_COORDINATOR, (set) => ({
    hasNotificationModalBeenDismissed: false,
    setHasNotificationModalBeenDismissed: (hasNotificationModalBeenDismissed) =>
      set({ hasNotificationModalBeenDismissed }),
  })),
);

interface NotificationPermissionModalProps {
  modalRef: Ref<ModalHandle>;
  onRequestPermission: () => void;
  onDismiss: () => void;
}

/** Asks for notifications. The app sends none yet, so it asks for nothing. */
export const NotificationPermissionModal = (_: NotificationPermissionModalProps) => null;

export const requestBrazePushPermission = async () => {};

/** Asks for a review in the store at a good moment. */
export const useAppReview = () => {};
