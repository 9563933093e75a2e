import type { ClearCookies } from './contract';

/** The pages are frames here, and their cookies belong to the browser. */
export const clearCookies: ClearCookies = () => {};
