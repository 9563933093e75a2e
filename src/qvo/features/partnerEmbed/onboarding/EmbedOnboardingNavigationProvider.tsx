/*
 * Supplies the shared onboarding navigation with the screens for this flow. `useOnboardingScreens`
 * provides the screens, and the map ties each onboarding step to one of them. The shared provider
 * receives that map together with a screen to resume on and one for errors, so the step screens
 * below it need no wiring of their own.
 */
import { useMemo, type ReactNode } from 'react';

import type { StepScreenMap } from '@qvo/navigation/onboarding/onboardingNavigation';
import { OnboardingNavigationProviderV2 } from '@qvo/navigation/onboarding/OrchestrationOnboardingNavigationProvider';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { GetOnboardingFlowStatusCategoryType } from '@qvo/providers/api/codegen/schemas/getOnboardingFlowStatusCategoryType';

export function EmbedOnboardingNavigationProvider({ children }: { children: ReactNode }) {
  const screens = useOnboardingScreens();
  // Memoized so that the map keeps its identity until `screens` changes; otherwise each render
  // would pass the provider a new object.
  const stepScreenMap = useMemo<StepScreenMap>(
    () => ({
      CREATE_ACCOUNT: screens.ONBOARDING_CREATE_ACCOUNT,
      SELECT_PROPERTY: screens.ONBOARDING_PREFILLS_CHECK,
      ESTIMATE_RENT: screens.ONBOARDING_RENT_AMOUNT,
      CREDIT_CHECK: screens.ONBOARDING_SOFT_CREDIT_CHECK,
      P2P_PROPERTY_CONFIRMATION: screens.ONBOARDING_PROPERTY_CONFIRMATION,
      SCHEDULE_REPAYMENT: screens.ONBOARDING_APPROVED,
      SETUP_PAYMENT_METHOD: screens.ONBOARDING_ADD_CARD,
      ACCEPT_OFFER: screens.ONBOARDING_CONFIRM_SCHEDULE,
    }),
    [screens],
  );

  // The resume screen is the same one that `SCHEDULE_REPAYMENT` maps to.
  return (
    <OnboardingNavigationProviderV2
      categoryType={GetOnboardingFlowStatusCategoryType.SPLIT_RENT}
      stepScreenMap={stepScreenMap}
      resumeScreen={screens.ONBOARDING_APPROVED}
      errorFallbackScreen={screens.ONBOARDING_TECH_ISSUE}
    >
      {children}
    </OnboardingNavigationProviderV2>
  );
}
