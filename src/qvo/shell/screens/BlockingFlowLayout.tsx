/*
 * Provides one shared layout for pages that a user cannot navigate away from, and binds it to two
 * flows. The redirect container receives the flow and decides whether the page may stay.
 */
import { Stack } from 'expo-router';

import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import {
  BACK_DISABLED_SCREEN_OPTIONS,
  useDefaultScreenOptions,
} from '@qvo/navigation/screenOptions';
import { NavigationFlow } from '@qvo/navigation/types';

/** The layout of a dead-end page: the help menu is the only way out. */
function BlockingFlowLayout({ flow }: { flow: NavigationFlow }) {
  // The spread comes first so that the title and headerRight given here win over the same keys in
  // the shared options.
  const { headerRight, helpMenu } = useHelpMenu();
  const screenOptions = useDefaultScreenOptions({
    ...BACK_DISABLED_SCREEN_OPTIONS,
    title: '',
    headerRight,
  });

  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={flow}>
      <Stack screenOptions={screenOptions}>
        <Stack.Screen name="index" />
      </Stack>
      {helpMenu}
    </ForceRedirectContainer>
  );
}

export const ErrorLayout = () => <BlockingFlowLayout flow={NavigationFlow.ERROR} />;
export const OrvaInAppLayout = () => <BlockingFlowLayout flow={NavigationFlow.ORVA_IN_APP} />;
