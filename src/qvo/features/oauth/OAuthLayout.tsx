import { Stack } from 'expo-router';

import { getTheme } from '@qvo/design-system/theme/theme';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { useDefaultScreenOptions } from '@qvo/navigation/screenOptions';
import { NavigationFlow } from '@qvo/navigation/types';
import { useIsFocused } from '@qvo/utils/useIsFocused';

const { tokens } = getTheme().colors;

/** Frames the screens on which another app asks for access to the account. */
export function OAuthLayout() {
  const screenOptions = useDefaultScreenOptions({
    headerTitle: '',
    headerStyle: { backgroundColor: tokens['surface.subdued'] },
    headerLeft: renderDefaultBackHeader,
  });

  // A link brings the user into this flow, but the app learns of the new address only after the first
  // draw of the screen that it leads to. Until then nobody is sent away.
  const isOpen = useIsFocused();

  return (
    <ForceRedirectContainer
      ifUserShouldNotBeIn={isOpen ? NavigationFlow.OAUTH : Object.values(NavigationFlow)}
    >
      <Stack screenOptions={screenOptions}>
        <Stack.Screen name="authorize" />
        <Stack.Screen name="consent" />
      </Stack>
    </ForceRedirectContainer>
  );
}
