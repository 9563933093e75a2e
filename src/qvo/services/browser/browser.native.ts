/*
 * Opens a page as a sheet in the in-app browser. A failure becomes a warning, so callers cannot
 * tell from the promise that nothing opened.
 */
import { openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';

import { getLogger } from '@qvo/utils/logger';

import type { OpenPage } from './contract';

const logger = getLogger('browser');

export const openPage: OpenPage = async (url, { controlsColor }) => {
  try {
    // Awaited so that a rejection lands in the catch below.
    await openBrowserAsync(url, {
      presentationStyle: WebBrowserPresentationStyle.PAGE_SHEET,
      dismissButtonStyle: 'close',
      enableDefaultShareMenuItem: false,
      controlsColor,
      showTitle: false,
    });
  } catch {
    // The error contains the whole URL, which may hold a token.
    logger.warn('the in-app browser did not open');
  }
};
