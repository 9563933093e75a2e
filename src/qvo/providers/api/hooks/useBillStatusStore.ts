import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';
import { getFirstDayOfCurrentMonth } from '@qvo/utils/dates';

interface BillStatusState {
  /** The bill-pay month that the user navigated to; undefined for the current one. */
  currentBpDate?: string;
  /** A choice ends with the month in which it was made. */
  chosenIn?: string;
  setCurrentBpDate: (date: string) => void;
  clear: () => void;
}

export const useBillStatusStore = createAuthenticatedStore<BillStatusState>()((set) => ({
  currentBpDate: undefined,
  setCurrentBpDate: (currentBpDate) =>
    set({ currentBpDate, chosenIn: getFirstDayOfCurrentMonth() }),
  clear: () => set({ currentBpDate: undefined }),
}));
