import { Stack, useGlobalSearchParams, useRootNavigationState, useSegments } from 'expo-router';
import { useEffect, useRef } from 'react';

import { useForcedNavigationFlow } from '@qvo/navigation/ForcedNavigationFlowProvider';
import { useHardwareExit } from '@qvo/navigation/headers/useExit';
import { reopen } from '@qvo/navigation/router';
import { NavigationFlow } from '@qvo/navigation/types';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';

const HOME_ROUTE = '(tabs)';

/** The stack that holds every screen. Routes not listed here get the default options. */
export function RootStack() {
  const isSignedOut = useForcedNavigationFlow() === NavigationFlow.AUTH;
  useHardwareExit();
  return (
    <>
      <Stack
        initialRouteName={HOME_ROUTE}
        screenOptions={{ headerShown: false, gestureEnabled: false }}
      >
        <Stack.Screen name="auth" />
        <Stack.Screen name={HOME_ROUTE} />
        <Stack.Screen name="flows" />
        <Stack.Screen name="onboarding" />
        <Stack.Screen name="bills-onboarding" />
        <Stack.Screen name="iv-suspension" />
        <Stack.Screen name="dev" />
        <Stack.Screen name="error" options={{ animation: 'fade_from_bottom' }} />
        <Stack.Screen name="congrats" />
        <Stack.Screen name="app-redirect" />
        <Stack.Screen name="move-in" />
        <Stack.Screen
          name="refer-a-friend"
          options={{ presentation: 'fullScreenModal', animation: 'slide_from_bottom' }}
        />
        {/* Signing in takes these off the stack, so Back never returns to them. */}
        <Stack.Protected guard={isSignedOut}>
          <Stack.Screen name="welcome" />
          <Stack.Screen name="welcome-referee" />
        </Stack.Protected>
      </Stack>
      <ReturnToScreen />
    </>
  );
}

interface Place {
  /** A new one each time the app is mounted. */
  mountKey?: string;
  userId: string;
  pathname: string;
  params: Record<string, string | string[]>;
}

/** The signed-in user's current screen. Outlives the stack, which unmounts on a cache reset. */
const placeStore = createAuthenticatedStore<{ place?: Place }>()(() => ({}));

/** Reopens the screen that was showing when the stack unmounted. */
function ReturnToScreen() {
  const flow = useForcedNavigationFlow();
  const userId = useAuthentication().user?.id;
  const mountKey = useRootNavigationState()?.key;
  const params = useGlobalSearchParams();
  const pathname = `/${useSegments().join('/')}`;

  const isBack = useRef(false);
  useEffect(() => {
    const before = placeStore.getState().place;
    const place =
      flow === NavigationFlow.HOME && userId ? { mountKey, userId, pathname, params } : undefined;
    placeStore.setState({ place });
    if (isBack.current) return;
    isBack.current = true;
    // Only a link starts elsewhere: Android can mount the app again to follow one, also to the bills.
    const isAtHome =
      pathname === `/${HOME_ROUTE}` ||
      (pathname === `/${HOME_ROUTE}/bills` && before?.mountKey === mountKey);
    if (isAtHome && before && before.userId === place?.userId) reopen(before);
  }, [flow, mountKey, userId, pathname, params]);

  return null;
}
