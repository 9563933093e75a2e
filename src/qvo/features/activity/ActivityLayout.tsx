import { Stack } from 'expo-router';

/** The tab shell draws the header. */
export function ActivityLayout() {
  return <Stack screenOptions={{ headerShown: false }} />;
}
