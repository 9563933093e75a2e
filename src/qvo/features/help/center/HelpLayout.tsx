/*
 * Sets up the navigation stack around the help center, whose index screen is presented as a modal.
 * The header has a close button in place of the usual back button.
 */
import { Stack } from 'expo-router';

import { CloseIcon } from '@qvo/assets/icons';
import { CircleIconButton } from '@qvo/design-system/buttons/CircleIconButton';
import { renderTextHeader } from '@qvo/navigation/headers/renderTextHeader';
import { goBackOr } from '@qvo/navigation/router';
import { lighterScreenOptions, useDefaultScreenOptions } from '@qvo/navigation/screenOptions';
import { Screens } from '@qvo/navigation/types';

/**
 * Defined outside the component, so the header gets the same function on each render.
 */
const renderCloseButton = () => (
  <CircleIconButton
    icon={CloseIcon}
    onPress={() => goBackOr(Screens.HOME)}
    accessibilityLabel="Close"
    testID="header-close-button"
  />
);

export function HelpLayout() {
  // The spread stands last, so `lighterScreenOptions` wins where it sets the same option.
  const screenOptions = useDefaultScreenOptions({
    headerTitle: renderTextHeader('helpCenter'),
    headerLeft: renderCloseButton,
    headerBackVisible: false,
    ...lighterScreenOptions,
  });
  return (
    <Stack screenOptions={screenOptions}>
      <Stack.Screen name="index" options={{ presentation: 'modal' }} />
    </Stack>
  );
}
