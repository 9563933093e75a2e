/*
 * Opens the system share sheet through React Native. `shareText` logs a failure and turns it into
 * false, while `shareLink` lets it reject, so its callers must handle that.
 */
import { Share } from 'react-native';

import { getLogger } from '@qvo/utils/logger';

import type { ShareLink, ShareText } from './contract';

const logger = getLogger('share');

export const shareText: ShareText = async (message) => {
  try {
    await Share.share({ message });
    return true;
  } catch (error) {
    logger.warn('the share sheet did not open', undefined, error);
    return false;
  }
};

export const shareLink: ShareLink = async (content) => {
  const { action } = await Share.share(content);
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
};
