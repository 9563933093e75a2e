/*
 * Navigator for the landing, waitlist and completed screens of move-in. They share a centred logo
 * header with a back button, and single screens override parts of it by spreading further options,
 * where the later spread wins.
 */
import { Stack } from 'expo-router';

import { MobileWebStickyFooterProvider } from '@qvo/design-system/page/MobileWebStickyFooter';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { BACK_DISABLED, BRAND, LOGO, NO_HEADER } from '@qvo/features/onboarding/screenOptions';
import { renderCloseHeader } from '@qvo/navigation/headers/renderCloseHeader';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { useDefaultScreenOptions, type ScreenOptions } from '@qvo/navigation/screenOptions';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';

const CLOSE: ScreenOptions = { headerLeft: () => renderCloseHeader() };

/** Open to everybody, signed in or not: a property's link leads here. */
export function MoveInLayout() {
  // The menu is rendered beside the Stack, while the headerRight that belongs to it goes to the
  // completed screen.
  const { headerRight, helpMenu } = useHelpMenu();
  // For a signed-out visitor `isCustomer && CLOSE` is false, and spreading false adds nothing. For
  // a customer CLOSE comes last, so its headerLeft replaces an earlier one.
  const isCustomer = Boolean(useAuthentication().user);
  const screenOptions = useDefaultScreenOptions({
    ...LOGO,
    headerTitleAlign: 'center',
    headerLeft: renderDefaultBackHeader,
  });

  return (
    <MobileWebStickyFooterProvider>
      <Stack screenOptions={screenOptions}>
        <Stack.Screen
          name="index"
          options={{ ...BACK_DISABLED, ...BRAND, ...(isCustomer && CLOSE) }}
        />
        <Stack.Screen name="waitlist" />
        <Stack.Screen
          name="completed"
          options={{ ...NO_HEADER, ...BRAND, ...CLOSE, headerRight }}
        />
      </Stack>
      {helpMenu}
    </MobileWebStickyFooterProvider>
  );
}
