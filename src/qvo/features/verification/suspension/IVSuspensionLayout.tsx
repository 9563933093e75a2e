/*
 * Puts the suspension verification screens in one stack, inside a redirect guard and a dark footer
 * context. By default a screen has no header and can't be swiped back. The bank link and error
 * screens override the header with a close button that leads home, and the bank link also gets the
 * help button, whose menu is rendered next to the stack.
 */
import { Stack } from 'expo-router';

import { FooterBackgroundContext } from '@qvo/design-system/page/FooterBackgroundContext';
import { getTheme } from '@qvo/design-system/theme/theme';
import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { renderCloseHeader } from '@qvo/navigation/headers/renderCloseHeader';
import { router } from '@qvo/navigation/router';
import type { ScreenOptions } from '@qvo/navigation/screenOptions';
import { Screens } from '@qvo/navigation/types';
import { useHardwareBack } from '@qvo/navigation/useHardwareBack';
import { SIGNED_IN_FLOWS } from '@qvo/navigation/useHomeScreen';

const backgroundColor = getTheme().colors.tokens['background.dark'];

/**
 * Screen options are merged key by key over these, so gestureEnabled and contentStyle also hold
 * for the two screens that use withCloseButton.
 */
const withoutHeader: ScreenOptions = {
  headerShown: false,
  gestureEnabled: false,
  contentStyle: { backgroundColor },
};
const withCloseButton: ScreenOptions = {
  headerShown: true,
  headerStyle: { backgroundColor },
  headerShadowVisible: false,
  headerTitle: '',
  headerBackVisible: false,
  // Closing goes home and not one screen back, so leaving the bank link doesn't land on the income
  // form again.
  headerLeft: () =>
    renderCloseHeader({ canGoBack: true, onClose: () => router.dismissTo(Screens.HOME) }),
};

export function IVSuspensionLayout() {
  const { headerRight, helpMenu } = useHelpMenu([HelpCenterOption]);
  // A submission can't be undone, so Back is disabled.
  useHardwareBack(() => {});

  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={SIGNED_IN_FLOWS}>
      <FooterBackgroundContext value="dark">
        <Stack screenOptions={withoutHeader}>
          <Stack.Screen name="about" />
          <Stack.Screen name="self-report-income" />
          <Stack.Screen name="bank-link" options={{ ...withCloseButton, headerRight }} />
          <Stack.Screen name="hang-tight" />
          <Stack.Screen name="approved" />
          <Stack.Screen name="manual-review" />
          <Stack.Screen name="expired" />
          <Stack.Screen name="error" options={withCloseButton} />
        </Stack>
        {helpMenu}
      </FooterBackgroundContext>
    </ForceRedirectContainer>
  );
}
