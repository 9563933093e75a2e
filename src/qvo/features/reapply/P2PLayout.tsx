import { Stack } from 'expo-router';

import { getTheme } from '@qvo/design-system/theme/theme';
import {
  BASE_WEB_ONBOARDING_CONTENT_STYLE,
  type ScreenOptions,
} from '@qvo/navigation/screenOptions';

const screenOptions: ScreenOptions = {
  headerShown: false,
  contentStyle: {
    ...BASE_WEB_ONBOARDING_CONTENT_STYLE,
    backgroundColor: getTheme().colors.tokens['background.dark'],
  },
};

/** The landlord invitation in reapply, step-up and relink. The parent stack draws the header. */
export const P2PLayout = () => (
  <Stack screenOptions={screenOptions}>
    <Stack.Screen name="p2p-property-confirmation" />
    <Stack.Screen name="invite-your-property" />
    <Stack.Screen name="remind-your-property" />
  </Stack>
);
