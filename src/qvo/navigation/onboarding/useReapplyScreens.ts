/*
 * Serves one set of screen names from two route groups, both built once when the module loads, so
 * the returned objects are stable between renders.
 */
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import { Screens, type ScreenName } from '../types';

type NameWithout<Prefix extends string> = ScreenName extends infer Name
  ? Name extends `${Prefix}${infer Rest}`
    ? Rest
    : never
  : never;
type ReapplyScreenName = NameWithout<'REAPPLY_'>;
type ReapplyScreens = Readonly<Record<ReapplyScreenName, string>>;

const REAPPLY = 'REAPPLY_';

/** The same screens are served to users who apply again and to those who step up to split rent. */
function getScreens(prefix: 'REAPPLY_' | 'STEP_UP_'): ReapplyScreens {
  // The names come from the reapply screens alone, so each needs a STEP_UP_ twin in Screens.
  const names = Object.keys(Screens)
    .filter((name) => name.startsWith(REAPPLY))
    .map((name) => name.slice(REAPPLY.length) as ReapplyScreenName);
  return Object.fromEntries(
    names.map((name) => [name, Screens[`${prefix}${name}`]]),
  ) as ReapplyScreens;
}

const reapplyScreens = getScreens(REAPPLY);
const stepUpScreens = getScreens('STEP_UP_');

/**
 * Whenever isReapply is false, even in the flow NONE, the step-up screens are returned.
 */
export const useReapplyScreens = () =>
  useUserOnboardingFlow().isReapply ? reapplyScreens : stepUpScreens;
