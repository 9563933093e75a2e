/*
 * Lays out the /balance pages as one stack inside a redirect guard that is driven by the user's
 * current home screen. Pages get a light back header unless their own entry replaces or hides it.
 */
import { Stack } from 'expo-router';

import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { useHomeScreen } from '@qvo/navigation/useHomeScreen';

import { backHeaderOn, CLOSE_HEADER, NO_HEADER } from './screenOptions';

/** The pages under /balance: changed payments, the rent estimate and more time to pay. */
export function BalanceLayout() {
  // In oa-confirm-rent the spread order matters: CLOSE_HEADER comes last so its close button
  // replaces the back button while the dark colors stay.
  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={useHomeScreen()}>
      <Stack screenOptions={backHeaderOn('background.lighter')}>
        <Stack.Screen
          name="oa-confirm-rent"
          options={{ ...backHeaderOn('background.dark'), ...CLOSE_HEADER }}
        />
        <Stack.Screen name="update-offer-rent-amount" />
        <Stack.Screen name="need-more-time-extend-bp" options={NO_HEADER} />
        <Stack.Screen name="extend-bp-success-feedback" options={NO_HEADER} />
      </Stack>
    </ForceRedirectContainer>
  );
}
