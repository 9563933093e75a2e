import { recordCall } from '@qvo/analytics/recorder';

import type { ShowAlert } from './contract';

/** React Native's alert does nothing in a browser, so the browser's own dialogs stand in. */
export const showAlert: ShowAlert = (title, message, buttons = []) => {
  recordCall('alert', 'show', title, message);
  const text = `${title}\n\n${message}`;
  if (buttons.length === 0) return globalThis.alert?.(text);

  const isConfirmed = Boolean(globalThis.confirm?.(text));
  buttons.find(({ style }) => (style === 'cancel') !== isConfirmed)?.onPress?.();
};
