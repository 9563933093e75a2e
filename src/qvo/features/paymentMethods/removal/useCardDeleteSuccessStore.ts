import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';

interface CardDeleteSuccessState {
  pendingSuccess: boolean;
  setPendingSuccess: (pendingSuccess: boolean) => void;
}

/** How the card info screen asks the screen behind it to show "Card removed". */
export const useCardDeleteSuccessStore = createAuthenticatedStore<CardDeleteSuccessState>()(
  (set) => ({
    pendingSuccess: false,
    setPendingSuccess: (pendingSuccess) => set({ pendingSuccess }),
  }),
);
