/*
 * Puts the quick start page inside the combined prefills provider and gives that provider, per
 * onboarding step, the screen it can escape to.
 */
import { useMemo } from 'react';

import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';

import { OnboardingCombinedPrefillsExperienceProvider } from '../prefills/OnboardingCombinedPrefillsExperienceProvider';
import { QuickStartPageContainer } from './QuickStartPageContainer';

/** The entry route of the first three onboarding steps. */
export function OnboardingQuickStartRouteContainer() {
  const screens = useOnboardingScreens();
  // Memoized on screens, so the provider gets the same map until the screens themselves change.
  const escapeTo = useMemo(
    () => ({
      CREATE_ACCOUNT: screens.ONBOARDING_CREATE_ACCOUNT,
      SELECT_PROPERTY: screens.ONBOARDING_PREFILLS_CHECK,
      ESTIMATE_RENT: screens.ONBOARDING_RENT_AMOUNT,
    }),
    [screens],
  );
  return (
    <OnboardingCombinedPrefillsExperienceProvider escapeTo={escapeTo}>
      <QuickStartPageContainer />
    </OnboardingCombinedPrefillsExperienceProvider>
  );
}
