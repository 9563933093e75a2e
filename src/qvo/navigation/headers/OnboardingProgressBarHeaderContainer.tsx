import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useScreen } from '@qvo/navigation/useScreen';

import { hasProgressBar } from './hasProgressBar';
import { ProgressBarHeader } from './ProgressBarHeader';

export function useOnboardingProgressBar() {
  const { progress } = useOnboardingNavigation();
  const isVisible = hasProgressBar(useScreen(), useOnboardingScreens());
  return { progress, isVisible };
}

/**
 * Shows the sign-up's progress. Render it before the stack, inside the onboarding navigation
 * provider.
 */
export const OnboardingProgressBarHeaderContainer = () => (
  <ProgressBarHeader {...useOnboardingProgressBar()} />
);
