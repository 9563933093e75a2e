import { usePathname, useSegments } from 'expo-router';

import { Screens } from './types';
import { isOnboardingScreenName, useOnboardingScreens } from './useOnboardingScreens';

const otherPaths: ReadonlySet<string> = new Set(
  Object.entries(Screens)
    .filter(([name]) => !isOnboardingScreenName(name))
    .map(([, path]) => path),
);

/** The path of the current screen, if it is one of `Screens`. */
export function useScreen(): string | undefined {
  const onboardingPaths = Object.values(useOnboardingScreens());
  // Screens that are served by two groups are told apart by the group.
  const candidates = [usePathname(), `/${useSegments().join('/')}`];
  return candidates.find((path) => otherPaths.has(path) || onboardingPaths.includes(path));
}
