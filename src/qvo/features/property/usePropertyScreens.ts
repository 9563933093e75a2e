/*
 * Returns a lookup from a short screen key to a route of the flow the user is in. Relink is tested
 * first, then reapply and step-up together; everything else gets the onboarding routes.
 */
import { useReapplyScreens } from '@qvo/navigation/onboarding/useReapplyScreens';
import { Screens } from '@qvo/navigation/types';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

type ScreenKey = 'PROPERTY_SEARCH' | 'ORVA_VOZEZARE_INTRO' | 'P2P_INTRO';

/** Looks up a property screen in the current flow's routes. */
export function usePropertyScreens(): (key: ScreenKey) => string {
  const { isReapply, isStepUp, isRelink } = useUserOnboardingFlow();
  const onboarding = useOnboardingScreens();
  const reapply = useReapplyScreens();
  return (key) => {
    if (isRelink) return Screens[`RELINK_${key}`];
    // Reapply keys carry no prefix, unlike the others.
    return isReapply || isStepUp ? reapply[key] : onboarding[`ONBOARDING_${key}`];
  };
}
