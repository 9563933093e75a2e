import { Stack } from 'expo-router';

import { CloseIcon } from '@qvo/assets/icons';
import { CircleIconButton } from '@qvo/design-system/buttons/CircleIconButton';
import { lighterBackground } from '@qvo/features/onboarding/screenOptions';
import { renderTextHeader } from '@qvo/navigation/headers/renderTextHeader';
import { goBackOr } from '@qvo/navigation/router';
import { useDefaultScreenOptions } from '@qvo/navigation/screenOptions';
import { Screens } from '@qvo/navigation/types';

const renderCloseButton = () => (
  <CircleIconButton
    icon={CloseIcon}
    onPress={() => goBackOr(Screens.HOME)}
    accessibilityLabel="Close"
    testID="header-close-button"
  />
);

export function HelpLayout() {
  const screenOptions = useDefaultScreenOptions({
    headerTitle: renderTextHeader('helpCenter'),
    headerLeft: renderCloseButton,
    headerBackVisible: false,
    headerStyle: lighterBackground,
    contentStyle: lighterBackground,
  });
  return (
    <Stack screenOptions={screenOptions}>
      <Stack.Screen name="index" options={{ presentation: 'modal' }} />
    </Stack>
  );
}
