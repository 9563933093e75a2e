import { Stack } from 'expo-router';

/** The tab shell renders the header. */
export function ActivityLayout() {
  return <Stack screenOptions={{ headerShown: false }} />;
}
