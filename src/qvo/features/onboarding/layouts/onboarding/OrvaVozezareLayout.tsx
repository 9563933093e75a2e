/*
 * Lays out the screens for choosing where rent is paid and for setting up bank account details,
 * with no step guard of its own.
 */
import { Stack } from 'expo-router';

import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { COMMON_DEFAULT_SCREEN_OPTIONS } from '@qvo/navigation/screenOptions';

import { HIDDEN, lighterBackground } from '../../screenOptions';
import { useBankAccountTitles } from '../useBankAccountTitles';

export function OrvaVozezareLayout() {
  const titles = useBankAccountTitles();
  // The back button and visible header are defaults for the whole stack. Options on a single
  // screen override them, as HIDDEN does for dda-portal, and the last three screens take theirs
  // from the shared bank account titles.
  return (
    <Stack screenOptions={{ headerLeft: renderDefaultBackHeader, headerShown: true }}>
      <Stack.Screen
        name="where-do-you-pay-rent"
        options={{
          ...COMMON_DEFAULT_SCREEN_OPTIONS,
          headerTitle: '',
          headerStyle: lighterBackground,
          contentStyle: lighterBackground,
        }}
      />
      <Stack.Screen name="dda-portal" options={HIDDEN} />
      <Stack.Screen name="dda-need-help" options={titles.needHelp} />
      <Stack.Screen name="dda-account-details" options={titles.accountDetails} />
      <Stack.Screen name="dda-how-to-verify" options={titles.howToVerify} />
    </Stack>
  );
}
