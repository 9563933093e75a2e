/*
 * Opens links in a new tab and shows an alert in place of the system settings.
 */
import { showAlert } from '@qvo/services/alert/alert';

import type { OpenAppSettings, OpenLink } from './contract';

export const openLink: OpenLink = async (url) => {
  globalThis.open?.(url, '_blank', 'noopener');
  // With `noopener`, `open` returns null even on success, so its result tells nothing.
  return true;
};

export const openAppSettings: OpenAppSettings = async () =>
  showAlert('Settings', 'On a phone, this opens the system settings for Orva.');
