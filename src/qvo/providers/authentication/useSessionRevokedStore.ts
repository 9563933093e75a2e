import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';

interface SessionRevokedState {
  /** Whether the server takes the user's identity no longer. */
  isSessionRevoked: boolean;
  setSessionRevoked: (isSessionRevoked: boolean) => void;
}

export const useSessionRevokedStore = createAuthenticatedStore<SessionRevokedState>()((set) => ({
  isSessionRevoked: false,
  setSessionRevoked: (isSessionRevoked) => set({ isSessionRevoked }),
}));

export function setSessionRevoked(isSessionRevoked: boolean): void {
  useSessionRevokedStore.getState().setSessionRevoked(isSessionRevoked);
}
