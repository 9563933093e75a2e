import type { Updates } from './contract';

/** A page always runs the code that its server has. */
export const updates: Updates = {
  updateId: undefined,
  isEmbeddedLaunch: true,
  check: async () => ({ isAvailable: false, isRollBackToEmbedded: false }),
  fetch: async () => {},
  reload: async () => globalThis.location?.reload(),
};
