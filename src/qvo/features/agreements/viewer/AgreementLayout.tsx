/*
 * Sets up the agreement viewer's stack: a single index screen under a header without title or
 * shadow, with the back control on the left and the agreement's action on the right.
 */
import { Stack } from 'expo-router';

import { getTheme } from '@qvo/design-system/theme/theme';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';

import { renderAgreementHeader } from './renderAgreementHeader';

/**
 * Header and content share this colour, so no edge shows between them.
 */
const backgroundColor = getTheme().colors.tokens['background.lighter'];

export function AgreementLayout() {
  return (
    <Stack
      screenOptions={{
        headerShadowVisible: false,
        headerTitle: '',
        headerStyle: { backgroundColor },
        contentStyle: { backgroundColor },
        headerLeft: () => renderDefaultBackHeader(),
        headerRight: renderAgreementHeader(),
      }}
    >
      <Stack.Screen name="index" />
    </Stack>
  );
}
