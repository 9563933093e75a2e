import type { Browser } from './contract';

const openTab = async (url: string) => {
  globalThis.open?.(url, '_blank', 'noopener');
  return true;
};

export const browser: Browser = { openPage: openTab, openLink: openTab };
