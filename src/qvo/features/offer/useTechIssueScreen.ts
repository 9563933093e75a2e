/*
 * Picks one of three tech issue routes from the user's flow flags. Relink is tested first, so it
 * wins if another flag is also set; reapply and step-up share a route, and every other flow gets
 * the onboarding one.
 */
import { useReapplyScreens } from '@qvo/navigation/onboarding/useReapplyScreens';
import { Screens } from '@qvo/navigation/types';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

/** The tech issue route of the current route tree. */
export function useTechIssueScreen(): string {
  const { isReapply, isRelink, isStepUp } = useUserOnboardingFlow();
  const { TECH_ISSUE } = useReapplyScreens();
  const { ONBOARDING_TECH_ISSUE } = useOnboardingScreens();
  if (isRelink) return Screens.RELINK_TECH_ISSUE;
  return isReapply || isStepUp ? TECH_ISSUE : ONBOARDING_TECH_ISSUE;
}
