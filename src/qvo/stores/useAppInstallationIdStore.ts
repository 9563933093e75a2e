/*
 * Gives the installation an id that is made once, kept on the device and read from there at later
 * starts. Loading the module starts the work: when the stored record has loaded, a usable id is
 * kept and otherwise a new one is made. Callers either take what is there now or wait until an id
 * exists.
 */
import { create } from 'zustand';

import { isHeaderText } from '@qvo/utils/isHeaderText';
import { randomUuid } from '@qvo/utils/randomUuid';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import {
  createPersistedStore,
  getPersistedValue,
  type PersistedState,
} from './createPersistedStore';

interface AppInstallationIdState extends PersistedState {
  /** Created once per installation. */
  appInstallationId?: string;
  initAppInstallationId: () => void;
}

/**
 * The store is made with plain create and so is not among those reset at sign-out.
 */
export const useAppInstallationIdStore = create<AppInstallationIdState>()(
  createPersistedStore(PersistKey.APP_INSTALLATION_ID, (set) => ({
    appInstallationId: undefined,
    initAppInstallationId: () => set({ appInstallationId: randomUuid() }),
  })),
);

/** Runs once the store meets the condition: now, or on the change that makes it true. */
function whenState(
  isMet: (state: AppInstallationIdState) => boolean,
  run: (state: AppInstallationIdState) => void,
): void {
  const state = useAppInstallationIdStore.getState();
  if (isMet(state)) {
    run(state);
    return;
  }
  const unsubscribe = useAppInstallationIdStore.subscribe((next) => {
    if (!isMet(next)) return;
    // Running may change the store, which calls its listeners at once, so the subscription ends
    // first and the work cannot run twice.
    unsubscribe();
    run(next);
  });
}

// Before loading, the id is undefined even if the device holds one, and making one then would
// replace it.
whenState(
  ({ hasHydrated }) => hasHydrated,
  ({ appInstallationId, initAppInstallationId }) => {
    if (!isHeaderText(appInstallationId)) initAppInstallationId();
  },
);

export function getAppInstallationId(): Promise<string | undefined> {
  return getPersistedValue(
    useAppInstallationIdStore,
    PersistKey.APP_INSTALLATION_ID,
    (state) => state.appInstallationId,
  );
}

/**
 * The promise stays pending until a usable id is in the store.
 */
export function waitForAppInstallationId(): Promise<string> {
  return new Promise((resolve) => {
    whenState(
      ({ appInstallationId }) => isHeaderText(appInstallationId),
      ({ appInstallationId }) => resolve(appInstallationId!),
    );
  });
}
