import type { OpenLink } from './contract';

export const openLink: OpenLink = async (url) => {
  globalThis.open?.(url, '_blank', 'noopener');
  return true;
};
