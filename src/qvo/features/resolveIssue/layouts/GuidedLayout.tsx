/*
 * Stacks the guided rent pages under a light back header, with brand styling on the first and the
 * success page.
 */
import { Stack } from 'expo-router';

import {
  BACK_DISABLED_SCREEN_OPTIONS,
  purpleBrandScreenOptions,
} from '@qvo/navigation/screenOptions';

import { backHeaderOn, CLOSE_HEADER } from './screenOptions';

export function GuidedLayout() {
  // Later spreads win: index takes its left button from CLOSE_HEADER, and rent-updated-success
  // lets BACK_DISABLED_SCREEN_OPTIONS override the brand options before it opens as a full-screen
  // modal.
  return (
    <Stack screenOptions={backHeaderOn('background.lighter')}>
      <Stack.Screen name="index" options={{ ...purpleBrandScreenOptions, ...CLOSE_HEADER }} />
      <Stack.Screen name="review-rent" />
      <Stack.Screen name="update-rent" />
      <Stack.Screen name="confirm-rent" />
      <Stack.Screen name="contact-property" />
      <Stack.Screen
        name="rent-updated-success"
        options={{
          ...purpleBrandScreenOptions,
          ...BACK_DISABLED_SCREEN_OPTIONS,
          presentation: 'fullScreenModal',
        }}
      />
      <Stack.Screen name="need-more-time-extend-bp" />
    </Stack>
  );
}
