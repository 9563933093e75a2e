/*
 * Shares one flag, false at first, between components, which subscribe through the hook, and other
 * code, which sets it through the plain function.
 */
import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';

interface SessionRevokedState {
  /** Whether the server has stopped accepting the user's identity. */
  isSessionRevoked: boolean;
  setSessionRevoked: (isSessionRevoked: boolean) => void;
}

export const useSessionRevokedStore = createAuthenticatedStore<SessionRevokedState>()((set) => ({
  isSessionRevoked: false,
  setSessionRevoked: (isSessionRevoked) => set({ isSessionRevoked }),
}));

/**
 * Uses getState, so it can be called outside React.
 */
export function setSessionRevoked(isSessionRevoked: boolean): void {
  useSessionRevokedStore.getState().setSessionRevoked(isSessionRevoked);
}
