import type { Splash } from './contract';

/** A page has no splash screen. */
export const splash: Splash = { hold: () => {}, hide: () => {} };
