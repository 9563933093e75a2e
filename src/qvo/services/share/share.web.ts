import type { ShareLink, ShareText } from './contract';

/** A desktop browser has no share sheet, so the text is only shown. */
export const shareText: ShareText = async (message) => {
  globalThis.alert?.(message);
  return true;
};

export const shareLink: ShareLink = async ({ message }) => {
  await shareText(message);
  return 'shared';
};
