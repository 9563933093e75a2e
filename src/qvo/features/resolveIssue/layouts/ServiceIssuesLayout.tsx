/*
 * Holds the service issue groups in one outer stack behind the home screen redirect guard. The
 * stack hides its header by default, so that nested layouts can draw their own without a second
 * bar above it; index alone turns it back on.
 */
import { Stack } from 'expo-router';

import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { useHomeScreen } from '@qvo/navigation/useHomeScreen';

import { backHeaderOn } from './screenOptions';

export function ServiceIssuesLayout() {
  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={useHomeScreen()}>
      <Stack screenOptions={{ headerShown: false }}>
        <Stack.Screen
          name="index"
          options={{
            ...backHeaderOn('surface.default'),
            headerShown: true,
            title: 'Service Issues',
          }}
        />
        <Stack.Screen name="balance" />
        <Stack.Screen name="p2p" />
        <Stack.Screen name="guided" />
      </Stack>
    </ForceRedirectContainer>
  );
}
