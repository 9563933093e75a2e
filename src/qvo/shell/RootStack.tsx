import { Stack, useGlobalSearchParams, useSegments } from 'expo-router';
import { useEffect, useRef } from 'react';

import { useForcedNavigationFlow } from '@qvo/navigation/ForcedNavigationFlowProvider';
import { reopen } from '@qvo/navigation/router';
import { NavigationFlow } from '@qvo/navigation/types';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';

const HOME_ROUTE = '(tabs)';

/** The stack that every screen stands in. Routes that are not named here have the same options. */
export function RootStack() {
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
      </Stack>
      <ReturnToScreen />
    </>
  );
}

interface Place {
  userId: string;
  pathname: string;
  params: Record<string, string | string[]>;
}

/** Where the user of the signed-in app is. Outlives the stack, which goes while data loads anew. */
let place: Place | undefined;

/** Brings the user back to the screen that was open when the stack was taken away. */
function ReturnToScreen() {
  const flow = useForcedNavigationFlow();
  const userId = useAuthentication().user?.id;
  const params = useGlobalSearchParams();
  const pathname = `/${useSegments().join('/')}`;

  const isBack = useRef(false);
  useEffect(() => {
    const before = place;
    place = flow === NavigationFlow.HOME && userId ? { userId, pathname, params } : undefined;
    if (isBack.current) return;
    isBack.current = true;
    if (before && before.userId === place?.userId && before.pathname !== `/${HOME_ROUTE}`) {
      reopen(before);
    }
  }, [flow, userId, pathname, params]);

  return null;
}
