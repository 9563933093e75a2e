/*
 * Opens the URL in a new tab that gets no reference to this window.
 */
import type { OpenPage } from './contract';

export const openPage: OpenPage = async (url) => {
  globalThis.open?.(url, '_blank', 'noopener');
};
