/*
 * Builds the rows of the developer menu and hands them to DevMenuList. Two rows depend on state:
 * the override row appears only while a category type has been started, and the logout row only
 * while there is a user.
 */
import { useIsAnalyticsLogDisplayEnabled } from '@qvo/analytics/logDisplay/useIsAnalyticsLogDisplayEnabled';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { logout } from '@qvo/providers/authentication/utils';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { DevMenuList } from './components';

/** The other developer screens have no row. They open by their paths. */
export function DevMenu() {
  const { user } = useAuthentication();
  const { started, setStarted } = useProduct();
  const { isEnabled, toggleAnalyticsLogDisplayEnabled } = useIsAnalyticsLogDisplayEnabled();
  // Names what the next press does, not the current state. While the display is on, the row reads
  // "Disable" and its test id starts with "disable-".
  const toggle = isEnabled ? 'Disable' : 'Enable';

  const menuItems = [
    {
      label: '🌍 Environments',
      testID: 'dev-menu-environments-button',
      onPress: () => router.push(Screens.DEV_ENVIRONMENTS),
    },
    {
      label: '🔑 Dev Auth',
      testID: 'dev-menu-dev-auth-button',
      onPress: () => router.push(Screens.DEV_AUTH),
    },
    {
      label: `🔎 ${toggle} Analytics Log Event Display`,
      testID: `${toggle.toLowerCase()}-analytics-log-event-display-button`,
      onPress: toggleAnalyticsLogDisplayEnabled,
    },
    Boolean(started) && {
      label: '🧹 Clear Category Type Override',
      testID: 'clear-category-type-override-button',
      // Clearing the value also removes this row on the next render.
      onPress: () => setStarted(undefined),
    },
    Boolean(user) && { label: '✌️ Logout', testID: 'logout-button', onPress: () => void logout() },
  ];
  // Only false is dropped, which is why the conditions above are wrapped in Boolean: a bare
  // undefined would pass this filter and break the list.
  return <DevMenuList menuItems={menuItems.filter((item) => item !== false)} />;
}
