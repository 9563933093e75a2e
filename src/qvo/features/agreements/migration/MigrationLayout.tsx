import { Stack } from 'expo-router';

import { getTheme } from '@qvo/design-system/theme/theme';

const contentStyle = { backgroundColor: getTheme().colors.tokens['surface.default'] };

export function MigrationLayout() {
  return (
    <Stack screenOptions={{ headerShown: false, contentStyle }}>
      <Stack.Screen name="agreement" />
      <Stack.Screen name="action-required" />
    </Stack>
  );
}
