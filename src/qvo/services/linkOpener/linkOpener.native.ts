import { Linking } from 'react-native';

import { getLogger } from '@qvo/utils/logger';

import type { OpenAppSettings, OpenLink } from './contract';

const logger = getLogger('linkOpener');

export const openLink: OpenLink = async (url) => {
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    // The error contains the whole link, which may hold a phone number or a token.
    logger.warn('no app opened the link');
    return false;
  }
};

export const openAppSettings: OpenAppSettings = () => Linking.openSettings();
