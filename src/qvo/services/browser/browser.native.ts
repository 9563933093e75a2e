import { openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';
import { Linking } from 'react-native';

import { getLogger } from '@qvo/utils/logger';

import type { Browser } from './contract';

const logger = getLogger('browser');

export const browser: Browser = {
  openPage: (url, { controlsColor }) =>
    attempt('page', () =>
      openBrowserAsync(url, {
        presentationStyle: WebBrowserPresentationStyle.PAGE_SHEET,
        dismissButtonStyle: 'close',
        enableDefaultShareMenuItem: false,
        controlsColor,
        showTitle: false,
      }),
    ),
  openLink: (url) => attempt('link', () => Linking.openURL(url)),
};

async function attempt(what: string, open: () => Promise<unknown>): Promise<boolean> {
  try {
    await open();
    return true;
  } catch {
    // The error names the address, which may carry a token.
    logger.warn(`Could not open a ${what}`);
    return false;
  }
}
