import type { CopyText } from './contract';

/** A page may be refused the clipboard; the flows behind a copy go on all the same. */
export const copyText: CopyText = async (text) => {
  await globalThis.navigator?.clipboard?.writeText(text).catch(() => undefined);
  return true;
};
