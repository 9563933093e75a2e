/*
 * Sets up the server-driven onboarding for the SPLIT_RENT category by giving the shared provider
 * its step screens, its exits and its screens for resuming and for errors. It holds no state of
 * its own; steps and navigation functions reach the children through that provider's context.
 */
import { useMemo, type ReactNode } from 'react';

import { GetOnboardingFlowStatusCategoryType } from '@qvo/providers/api/codegen/schemas/getOnboardingFlowStatusCategoryType';

import { Screens } from '../types';
import { useOnboardingScreens } from '../useOnboardingScreens';
import type { NavigateToMap } from './onboardingNavigation';
import { OnboardingNavigationProviderV2 } from './OrchestrationOnboardingNavigationProvider';
import { useSplitRentStepScreenMap } from './useSplitRentStepScreenMap';

/** Navigates through the split-rent sign-up. */
export function SplitRentOnboardingNavigationProvider({ children }: { children: ReactNode }) {
  const screens = useOnboardingScreens();
  // The provider puts this map into its context value, so a new object on each render would make
  // all consumers render again. Both denial values lead to the same screen.
  const navigateToScreenMap = useMemo<NavigateToMap>(
    () => ({
      DENIED: screens.ONBOARDING_DENIED,
      DENIED_BLOCKED: screens.ONBOARDING_DENIED,
      P2P_NOT_AVAILABLE: Screens.P2P_NOT_AVAILABLE,
      FROZEN_CREDIT: screens.ONBOARDING_FROZEN_CREDIT,
      DOCUMENT_VERIFICATION: screens.ONBOARDING_DOCUMENT_VERIFICATION_VERIFY_IDENTITY,
      INCOME_VERIFICATION: screens.ONBOARDING_INCOME_VERIFICATION_BANK_LINK,
    }),
    [screens],
  );

  return (
    <OnboardingNavigationProviderV2
      stepScreenMap={useSplitRentStepScreenMap()}
      navigateToScreenMap={navigateToScreenMap}
      resumeScreen={screens.ONBOARDING_RESUME}
      errorFallbackScreen={screens.ONBOARDING_TECH_ISSUE}
      categoryType={GetOnboardingFlowStatusCategoryType.SPLIT_RENT}
    >
      {children}
    </OnboardingNavigationProviderV2>
  );
}
