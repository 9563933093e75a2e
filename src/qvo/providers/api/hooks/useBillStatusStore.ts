import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';

interface BillStatusState {
  /** The bill-pay month that the user navigated to; undefined for the current one. */
  currentBpDate?: string;
  setCurrentBpDate: (date: string) => void;
  clear: () => void;
}

export const useBillStatusStore = createAuthenticatedStore<BillStatusState>()((set) => ({
  currentBpDate: undefined,
  setCurrentBpDate: (currentBpDate) => set({ currentBpDate }),
  clear: () => set({ currentBpDate: undefined }),
}));
