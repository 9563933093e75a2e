import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';

interface PifReapplyState {
  /** The user is canceling the account in order to apply for a credit line. */
  isPifCancelling: boolean;
  setPifCancelling: (isPifCancelling: boolean) => void;
}

export const usePifReapplyStore = createAuthenticatedStore<PifReapplyState>()((set) => ({
  isPifCancelling: false,
  setPifCancelling: (isPifCancelling) => set({ isPifCancelling }),
}));
