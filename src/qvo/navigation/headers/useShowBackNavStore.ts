import { create } from 'zustand';

import { createPersistedStore, type PersistedState } from '@qvo/stores/createPersistedStore';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

interface ShowBackNavState extends PersistedState {
  /** Whether the back button keeps a distance from the screen's edge. */
  showBackNav: boolean;
  setShowBackNav: (showBackNav: boolean) => void;
}

export const useShowBackNavStore = create<ShowBackNavState>()(
  createPersistedStore(PersistKey.SHOW_BACK_NAV, (set) => ({
    showBackNav: false,
    setShowBackNav: (showBackNav) => set({ showBackNav }),
  })),
);
