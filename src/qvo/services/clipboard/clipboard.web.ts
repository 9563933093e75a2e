import type { CopyText } from './contract';

/** A page may be denied clipboard access; the flow after the copy continues anyway. */
export const copyText: CopyText = async (text) => {
  await globalThis.navigator?.clipboard?.writeText(text).catch(() => undefined);
  return true;
};
