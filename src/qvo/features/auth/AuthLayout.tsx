/*
 * Declares the sign-in stack, with header defaults that single screens override. The current path
 * picks the second option of the help menu, whose header button goes into those defaults while the
 * menu itself renders beside the stack. Everything sits in the redirect container for the auth
 * flow.
 */
import { Stack, usePathname } from 'expo-router';

import { getTheme } from '@qvo/design-system/theme/theme';
import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { renderOrvaLogoHeader } from '@qvo/navigation/headers/renderOrvaLogoHeader';
import { useDefaultScreenOptions } from '@qvo/navigation/screenOptions';
import { NavigationFlow, Screens } from '@qvo/navigation/types';

import { NewPhoneOption } from './NewPhoneOption';
import { RestartLoginOption } from './RestartLoginOption';

/**
 * On these paths RestartLoginOption takes the place of NewPhoneOption. Paths are compared whole,
 * so a nested path would not match.
 */
const EMAIL_STEP_UP_PATHS: readonly string[] = [
  Screens.AUTH_EMAIL_2FA,
  Screens.AUTH_EMAIL_2FA_CANT_ACCESS,
];

const withoutHeader = { headerShown: false };
const { tokens } = getTheme().colors;
/**
 * Both settings are needed: the first replaces the back control from the defaults, and the second
 * keeps the native back button from showing instead.
 */
const withoutHeaderLeft = { headerLeft: () => null, headerBackVisible: false };

export function AuthLayout() {
  const path = usePathname();
  const { headerRight, helpMenu } = useHelpMenu([
    HelpCenterOption,
    EMAIL_STEP_UP_PATHS.includes(path) ? RestartLoginOption : NewPhoneOption,
  ]);
  // Without a blank title the navigator would show the route's name, such as "confirm".
  const screenOptions = useDefaultScreenOptions({
    headerTitle: '',
    headerLeft: renderDefaultBackHeader,
    headerRight,
  });

  // A screen's options override the defaults key by key, so phone and email-2fa lose the back
  // control but keep the help button.
  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={NavigationFlow.AUTH}>
      <Stack screenOptions={screenOptions}>
        <Stack.Screen name="index" options={withoutHeader} />
        <Stack.Screen
          name="phone"
          options={{ ...withoutHeaderLeft, headerTitle: renderOrvaLogoHeader() }}
        />
        <Stack.Screen name="confirm" />
        <Stack.Screen name="account-recovery" />
        <Stack.Screen name="validate-magic-link" options={withoutHeader} />
        <Stack.Screen
          name="email-2fa"
          options={{
            ...withoutHeaderLeft,
            headerStyle: { backgroundColor: tokens['background.lighter'] },
          }}
        />
        <Stack.Screen name="cant-access-email" options={withoutHeader} />
        <Stack.Screen name="link-expired" options={withoutHeader} />
        <Stack.Screen name="delegate" options={withoutHeader} />
      </Stack>
      {helpMenu}
    </ForceRedirectContainer>
  );
}
