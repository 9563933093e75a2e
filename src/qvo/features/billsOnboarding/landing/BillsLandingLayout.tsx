import { Stack } from 'expo-router';

import { OrvaLogoPurple } from '@qvo/assets/icons';
import { lighterBackground } from '@qvo/features/onboarding/screenOptions';
import {
  BACK_DISABLED_SCREEN_OPTIONS,
  useDefaultScreenOptions,
} from '@qvo/navigation/screenOptions';

export function BillsLandingLayout() {
  const screenOptions = useDefaultScreenOptions({
    headerTitle: () => <OrvaLogoPurple />,
    headerTitleAlign: 'center',
    headerStyle: lighterBackground,
    contentStyle: lighterBackground,
  });
  return (
    <Stack screenOptions={screenOptions}>
      <Stack.Screen name="index" options={BACK_DISABLED_SCREEN_OPTIONS} />
    </Stack>
  );
}
