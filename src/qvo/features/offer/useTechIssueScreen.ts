import { useReapplyScreens } from '@qvo/navigation/onboarding/useReapplyScreens';
import { Screens } from '@qvo/navigation/types';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

/** Where to go when nothing can be shown, within the tree that the user is in. */
export function useTechIssueScreen(): string {
  const { isReapply, isRelink, isStepUp } = useUserOnboardingFlow();
  const { TECH_ISSUE } = useReapplyScreens();
  const { ONBOARDING_TECH_ISSUE } = useOnboardingScreens();
  if (isRelink) return Screens.RELINK_TECH_ISSUE;
  return isReapply || isStepUp ? TECH_ISSUE : ONBOARDING_TECH_ISSUE;
}
