import { getTheme } from '@qvo/design-system/theme/theme';
import { openPage } from '@qvo/services/browser/browser';

/** Opens a page inside the app. Nobody waits for it: a page that cannot open leaves the screen as it is. */
export function openUrl(url: string): void {
  void openPage(url, { controlsColor: getTheme().colors.tokens['action.primary'] });
}
