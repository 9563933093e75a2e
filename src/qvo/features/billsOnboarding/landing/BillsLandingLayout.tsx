/*
 * Sets up the stack around the landing screen, with a centred logo and the same background for
 * header and content.
 */
import { Stack } from 'expo-router';

import { OrvaLogoPurple } from '@qvo/assets/icons';
import { lighterBackground } from '@qvo/features/onboarding/screenOptions';
import { renderCloseHeader } from '@qvo/navigation/headers/renderCloseHeader';
import {
  BACK_DISABLED_SCREEN_OPTIONS,
  useDefaultScreenOptions,
  type ScreenOptions,
} from '@qvo/navigation/screenOptions';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';

const CLOSE: ScreenOptions = { headerLeft: () => renderCloseHeader() };

export function BillsLandingLayout() {
  // Only a signed-in user gets the close button. CLOSE is spread last so that its headerLeft wins
  // over the back-disabled options; for other visitors, spreading false adds nothing.
  const isCustomer = Boolean(useAuthentication().user);
  const screenOptions = useDefaultScreenOptions({
    headerTitle: () => <OrvaLogoPurple />,
    headerTitleAlign: 'center',
    headerStyle: lighterBackground,
    contentStyle: lighterBackground,
  });
  return (
    <Stack screenOptions={screenOptions}>
      <Stack.Screen
        name="index"
        options={{ ...BACK_DISABLED_SCREEN_OPTIONS, ...(isCustomer && CLOSE) }}
      />
    </Stack>
  );
}
