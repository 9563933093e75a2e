import { usePathname } from 'expo-router';
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';

import { router } from '../router';
import { useOrchestrationOnboardingNavigation } from './onboardingNavigation';
import { hasProgress } from './steps';

interface Props {
  children: ReactNode;
  /** The screen for users who are resuming. */
  fallback: string;
  loading: ReactNode;
}

/** Shows the onboarding once the screen to resume at is known. */
export function InitialRouteHandler({ children, fallback, loading }: Props) {
  const { isLoading } = useInitialRoute(fallback);
  return isLoading ? loading : children;
}

/** Picks the screen to resume at, once per entry into the onboarding. */
export function useInitialRoute(fallback: string): { isLoading: boolean } {
  const { steps, isPending, isError, errorFallbackScreen, navigateTo, navigateToMap, resume } =
    useOrchestrationOnboardingNavigation();
  const pathname = usePathname();

  // The screens mount before the route is picked, since navigating needs them.
  const [isDecided, setIsDecided] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  if (!isDecided && steps && !isPending) setIsDecided(true);
  if (!isDecided && !hasFailed && isError && !steps) setHasFailed(true);

  const replace = useEffectEvent((screen: string) => {
    if (screen !== pathname) router.replace(screen);
  });
  const showFailure = useEffectEvent(() => replace(errorFallbackScreen));
  const goOn = useEffectEvent(() => {
    const target = navigateTo && navigateToMap?.[navigateTo];
    if (target) replace(target);
    else if (hasProgress(steps)) replace(fallback);
    else void resume({ replace: true });
  });
  useEffect(() => {
    if (isDecided) goOn();
  }, [isDecided]);
  useEffect(() => {
    if (hasFailed) showFailure();
  }, [hasFailed]);

  return { isLoading: !isDecided && !hasFailed };
}
