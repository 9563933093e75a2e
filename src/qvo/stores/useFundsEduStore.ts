/*
 * Remembers on the device that the user has seen the funds introduction; signing out sets it back
 * to unseen, so the next user starts afresh.
 */
import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';
import { createPersistedStore, type PersistedState } from '@qvo/stores/createPersistedStore';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

interface FundsEduState extends PersistedState {
  hasSeenFundsEdu: boolean;
  markAsSeen: () => void;
}

export const useFundsEduStore = createAuthenticatedStore<FundsEduState>()(
  createPersistedStore(PersistKey.FUNDS_EDU_FIRST_VISIT, (set) => ({
    hasSeenFundsEdu: false,
    markAsSeen: () => set({ hasSeenFundsEdu: true }),
  })),
);
