import { getTheme } from '@qvo/design-system/theme/theme';
import { openPage } from '@qvo/services/browser/browser';

/**
 * Opens a page in the in-app browser. Fire and forget: if it cannot open, the screen stays as it
 * is.
 */
export function openUrl(url: string): void {
  void openPage(url, { controlsColor: getTheme().colors.tokens['action.primary'] });
}
