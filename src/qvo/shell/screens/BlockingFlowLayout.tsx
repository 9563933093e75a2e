import { Stack } from 'expo-router';

import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { renderHelpHeader } from '@qvo/navigation/headers/renderHelpHeader';
import {
  BACK_DISABLED_SCREEN_OPTIONS,
  useDefaultScreenOptions,
} from '@qvo/navigation/screenOptions';
import { NavigationFlow } from '@qvo/navigation/types';

import { useHelpMenu } from './useHelpMenu';

/** The one page of a flow that leads nowhere else: the help menu is the only way on. */
function BlockingFlowLayout({ flow }: { flow: NavigationFlow }) {
  const { openHelpMenu, helpMenu } = useHelpMenu();
  const screenOptions = useDefaultScreenOptions({
    ...BACK_DISABLED_SCREEN_OPTIONS,
    title: '',
    headerRight: renderHelpHeader({ onPress: openHelpMenu }),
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
