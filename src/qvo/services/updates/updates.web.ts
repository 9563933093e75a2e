import type { Updates } from './contract';

/** A web page always runs the server's latest code. */
export const updates: Updates = {
  updateId: undefined,
  isEmbeddedLaunch: true,
  check: async () => ({ isAvailable: false, isRollBackToEmbedded: false }),
  fetch: async () => {},
  reload: async () => globalThis.location?.reload(),
};
