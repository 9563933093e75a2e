import { Stack } from 'expo-router';

import { getTheme } from '@qvo/design-system/theme/theme';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { useDefaultScreenOptions } from '@qvo/navigation/screenOptions';
import { NavigationFlow } from '@qvo/navigation/types';

const { tokens } = getTheme().colors;

/** Frames the screens on which another app asks for access to the account. */
export function OAuthLayout() {
  const screenOptions = useDefaultScreenOptions({
    headerTitle: '',
    headerStyle: { backgroundColor: tokens['surface.subdued'] },
    headerLeft: renderDefaultBackHeader,
  });
  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={NavigationFlow.OAUTH}>
      <Stack screenOptions={screenOptions}>
        <Stack.Screen name="authorize" />
        <Stack.Screen name="consent" />
      </Stack>
    </ForceRedirectContainer>
  );
}
