/*
 * Sends whoever opens the root of the sign-up to the screen that fits their navigation flow. It
 * draws nothing of its own but a spinner while the flow is unknown.
 */
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { useForcedNavigationFlow } from '@qvo/navigation/ForcedNavigationFlowProvider';
import { Redirect } from '@qvo/navigation/Redirect';
import { NavigationFlow } from '@qvo/navigation/types';
import { useOnboardingScreens, type OnboardingScreens } from '@qvo/navigation/useOnboardingScreens';

/**
 * Flows missing here, such as VERIFICATION, fall back to the create-account screen.
 */
const FIRST_SCREENS: Partial<Record<NavigationFlow, keyof OnboardingScreens>> = {
  [NavigationFlow.RESUME_ONBOARDING]: 'ONBOARDING_BILLS_RESUME',
  [NavigationFlow.DENIED]: 'ONBOARDING_BILLS_DENIED',
  [NavigationFlow.FEATURE_NOT_AVAILABLE]: 'ONBOARDING_BILLS_FEATURE_NOT_AVAILABLE',
};

export function BillsOnboardingIndexContainer() {
  const flow = useForcedNavigationFlow();
  const screens = useOnboardingScreens();
  // Redirecting before the flow is known would send a returning or denied customer to
  // create-account.
  if (!flow) return <FullScreenLoadingSpinner />;
  return <Redirect href={screens[FIRST_SCREENS[flow] ?? 'ONBOARDING_BILLS_CREATE_ACCOUNT']} />;
}
