/*
 * Puts the authorize and consent routes behind a guard that sends away users who don't belong in
 * the OAuth flow, and gives both the same header. The guard takes effect only once the layout has
 * the focus.
 */
import { Stack } from 'expo-router';

import { getTheme } from '@qvo/design-system/theme/theme';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { useDefaultScreenOptions } from '@qvo/navigation/screenOptions';
import { NavigationFlow } from '@qvo/navigation/types';
import { useIsFocused } from '@qvo/utils/useIsFocused';

const { tokens } = getTheme().colors;

export function OAuthLayout() {
  const screenOptions = useDefaultScreenOptions({
    headerTitle: '',
    headerStyle: { backgroundColor: tokens['surface.subdued'] },
    headerLeft: renderDefaultBackHeader,
  });

  // The pathname lags one render behind an incoming link, so don't redirect before then.
  const isOpen = useIsFocused();

  // Without the focus, every flow is listed, so whichever flow the user belongs to matches and no
  // redirect follows.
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
