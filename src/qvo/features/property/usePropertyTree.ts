/*
 * Works out from the user's flow which property screens apply and how analytics labels the choice.
 * Reapply, step-up and relink use fixed screens, picked once when the module loads, and count as
 * an update. Other flows get the onboarding screens, which come from a hook and are picked on each
 * render, and count as a creation.
 */
import { useReapplyAnalyticsFlow } from '@qvo/features/reapply/useReapplyAnalyticsFlow';
import { useRelinkAnalytics } from '@qvo/features/relink/RelinkAnalyticsFlowProvider';
import { Screens, type ScreenName } from '@qvo/navigation/types';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import {
  UserOnboardingFlow,
  useUserOnboardingFlow,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import type { AnalyticsFlow, AnalyticsOperation } from './useBillerConnect';

/** The screens on which a property is chosen, by the part of their names that all trees share. */
const names = [
  'PROPERTY_SEARCH',
  'UNIT_SELECTION',
  'CONFIRM_ADDRESS',
  'ORVA_VOZEZARE_ADDRESS_ENTRY',
  'ORVA_VOZEZARE_PORTAL_QUESTION',
  'ORVA_VOZEZARE_INTRO',
  'P2P_INTRO',
] as const;
export type PropertyScreens = Readonly<Record<(typeof names)[number], string>>;

type Prefix = 'ONBOARDING' | 'REAPPLY' | 'STEP_UP' | 'RELINK';

/**
 * Takes the prefix off the keys: with `RELINK`, the entry `P2P_INTRO` holds the route of
 * `RELINK_P2P_INTRO`. Each name needs a prefixed entry in `screens`, since the cast keeps
 * TypeScript from reporting a missing one.
 */
const pick = (
  screens: Readonly<Partial<Record<ScreenName, string>>>,
  prefix: Prefix,
): PropertyScreens =>
  Object.fromEntries(
    names.map((name) => [name, screens[`${prefix}_${name}`]]),
  ) as unknown as PropertyScreens;

interface PropertyTree {
  analyticsFlow: AnalyticsFlow;
  analyticsOperation: AnalyticsOperation;
  screens: PropertyScreens;
}

/** The flows of customers who already have a property. */
const UPDATE_SCREENS: Partial<Record<UserOnboardingFlow, PropertyScreens>> = {
  [UserOnboardingFlow.REAPPLY]: pick(Screens, 'REAPPLY'),
  [UserOnboardingFlow.STEP_UP]: pick(Screens, 'STEP_UP'),
  [UserOnboardingFlow.RELINK]: pick(Screens, 'RELINK'),
};

/** Why the renter chooses a property here, and where the screens of that lie. */
export function usePropertyTree(): PropertyTree {
  const { userOnboardingFlow, isRelink } = useUserOnboardingFlow();
  const onboardingScreens = useOnboardingScreens();
  const reapplyFlow = useReapplyAnalyticsFlow();
  // Falls back to plain `relink` when the context gives no more specific flow.
  const relinkFlow = useRelinkAnalytics()?.relinkAnalyticsFlow ?? 'relink';

  // Undefined for flows outside the map, which go on to the onboarding result below.
  const screens = UPDATE_SCREENS[userOnboardingFlow];
  if (screens) {
    return {
      analyticsFlow: isRelink ? relinkFlow : reapplyFlow,
      analyticsOperation: 'update',
      screens,
    };
  }
  return {
    analyticsFlow: 'onboarding',
    analyticsOperation: 'create',
    screens: pick(onboardingScreens, 'ONBOARDING'),
  };
}
