import { Stack } from 'expo-router';

/** The layout of a group of screens that needs nothing of its own. */
export function GroupLayout() {
  return <Stack screenOptions={{ headerShown: false }} />;
}
