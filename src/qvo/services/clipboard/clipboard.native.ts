/*
 * Copies text through Expo and returns its result; an error is logged and reported as false.
 */
import { setStringAsync } from 'expo-clipboard';

import { getLogger } from '@qvo/utils/logger';

import type { CopyText } from './contract';

const logger = getLogger('clipboard');

export const copyText: CopyText = async (text) => {
  try {
    return await setStringAsync(text);
  } catch (error) {
    logger.warn('the text was not copied', undefined, error);
    return false;
  }
};
