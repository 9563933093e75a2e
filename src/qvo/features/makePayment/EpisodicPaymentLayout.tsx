/*
 * Wraps the payment review and payment screens in one stack with a shared header, help menu and
 * dark footer background.
 */
import { Stack } from 'expo-router';

import { OrvaLogoPurple } from '@qvo/assets/icons';
import { FooterBackgroundContext } from '@qvo/design-system/page/FooterBackgroundContext';
import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { RestartOnboardingOption } from '@qvo/features/onboarding/RestartOnboardingOption';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { subduedScreenOptions, type ScreenOptions } from '@qvo/navigation/screenOptions';

/**
 * Kept outside the component so that the array is the same object on every render.
 */
const HELP_OPTIONS = [HelpCenterOption, RestartOnboardingOption];

const screenOptions: ScreenOptions = {
  ...subduedScreenOptions,
  title: '',
  headerTitle: () => <OrvaLogoPurple />,
  headerTitleAlign: 'center',
  headerLeft: () => renderDefaultBackHeader(),
};

/** The review and the first payment of a bill during the bills sign-up. */
export function EpisodicPaymentLayout() {
  // The two belong together: headerRight goes into the header of both screens, while helpMenu is
  // rendered beside the stack and so stays mounted when the user moves between them.
  const { headerRight, helpMenu } = useHelpMenu(HELP_OPTIONS);
  return (
    <FooterBackgroundContext value="dark">
      <Stack screenOptions={{ ...screenOptions, headerRight }}>
        <Stack.Screen name="pay-now-review" />
        <Stack.Screen name="make-payment" />
      </Stack>
      {helpMenu}
    </FooterBackgroundContext>
  );
}
