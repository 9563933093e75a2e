/*
 * Stacks the rent confirmation pages under a back header, with a close button on the first page
 * and neither header nor back gesture on rent-confirmed.
 */
import { Stack } from 'expo-router';

import { backHeaderOn, CLOSE_HEADER, NO_HEADER } from './screenOptions';

/** The pages under /service-issues/balance. */
export function ConfirmRentLayout() {
  return (
    <Stack screenOptions={backHeaderOn('surface.default')}>
      <Stack.Screen name="index" options={CLOSE_HEADER} />
      <Stack.Screen name="dont-use-orva" />
      <Stack.Screen name="update-rent" />
      <Stack.Screen name="rent-confirmed" options={{ ...NO_HEADER, gestureEnabled: false }} />
    </Stack>
  );
}
