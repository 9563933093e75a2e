/*
 * Puts both migration screens behind one redirect guard and in a stack without headers, so neither
 * gets a header back button and each page has to provide its own navigation.
 */
import { Stack } from 'expo-router';

import { getTheme } from '@qvo/design-system/theme/theme';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { SIGNED_IN_FLOWS } from '@qvo/navigation/useHomeScreen';

const contentStyle = { backgroundColor: getTheme().colors.tokens['surface.default'] };

export function MigrationLayout() {
  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={SIGNED_IN_FLOWS}>
      <Stack screenOptions={{ headerShown: false, contentStyle }}>
        <Stack.Screen name="agreement" />
        <Stack.Screen name="action-required" />
      </Stack>
    </ForceRedirectContainer>
  );
}
