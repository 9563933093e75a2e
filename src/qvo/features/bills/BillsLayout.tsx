/*
 * Hides the native header on both routes and lets bill-connect cover the tab as a full-screen
 * modal.
 */
import { Stack } from 'expo-router';

export const BillsLayout = () => (
  <Stack screenOptions={{ headerShadowVisible: false }}>
    <Stack.Screen name="index" options={{ headerShown: false }} />
    <Stack.Screen
      name="bill-connect"
      options={{ headerShown: false, presentation: 'fullScreenModal' }}
    />
  </Stack>
);
