import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

/** Leads from a property that did not match to the renter's own details. */
export function useReviewAccount(onboardingScreen: string) {
  const { isOnboarding, isRelink } = useUserOnboardingFlow();
  return () => {
    if (isOnboarding) {
      router.dismissTo(onboardingScreen);
      return;
    }
    // The change of property ends here: going back from the account leads to the settings.
    if (isRelink) router.dismissTo(Screens.SETTINGS);
    router.push(Screens.ACCOUNT);
  };
}
