import { useSegments } from 'expo-router';
import { NavigationContext } from 'expo-router/react-navigation';
import { useContext, useEffectEvent, useLayoutEffect } from 'react';
import { BackHandler } from 'react-native';

import { useForcedNavigationFlow } from '@qvo/navigation/ForcedNavigationFlowProvider';
import { goBackOr, router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useHardwareBack } from '@qvo/navigation/useHardwareBack';
import { useRedirectInitialScreens } from '@qvo/navigation/useRedirectInitialScreens';

const TABS = '(tabs)';

/**
 * Where a page leads that has no history, because a link opened it: its own tab, or home. Undefined
 * where home would only send the user back, as in a sign-up that is not finished.
 */
function useWayHome(): string | undefined {
  const flow = useForcedNavigationFlow();
  const firstScreens = useRedirectInitialScreens();
  const [area, tab, page]: string[] = useSegments();

  if (!flow || firstScreens[flow].split('/')[1] === area) return undefined;
  if (area !== TABS) return Screens.HOME;
  // Back on a tab itself closes the app.
  return page && `/${tab}`;
}

interface ExitOptions {
  /** Defaults to the router's `canGoBack`. */
  canGoBack?: boolean;
  /** Where the first screen of a stack leads. */
  dismissToScreen?: string;
}

/** The way out of a page for its header; undefined if there is none. */
export function useExit({ canGoBack = router.canGoBack(), dismissToScreen }: ExitOptions) {
  // A sheet over the screens has the buttons too, and no navigator around it.
  const navigation = useContext(NavigationContext);
  const wayHome = useWayHome();

  const leave = () => {
    const isFirstOfStack = navigation?.getState()?.index === 0;
    if (dismissToScreen && isFirstOfStack) router.dismissTo(dismissToScreen);
    else goBackOr(wayHome ?? Screens.HOME);
  };
  useHardwareBack(leave, Boolean(dismissToScreen));

  return canGoBack || wayHome ? leave : undefined;
}

/** Hardware Back takes the same way out, where it would close the app. */
export function useHardwareExit() {
  const wayHome = useWayHome();
  const leave = useEffectEvent(() => {
    if (router.canGoBack() || !wayHome) return false;
    router.replace(wayHome);
    return true;
  });
  // The latest handler wins, and the pages add theirs in normal effects.
  useLayoutEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => leave());
    return () => subscription.remove();
  }, []);
}
