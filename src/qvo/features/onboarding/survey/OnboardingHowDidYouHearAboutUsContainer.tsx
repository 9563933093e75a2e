import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';

import { HowDidYouHearAboutUsPage } from '../HowDidYouHearAboutUsPage';

/** The last screen of a sign-up. */
export function OnboardingHowDidYouHearAboutUsContainer() {
  const { completeStep } = useOnboardingNavigation();
  return <HowDidYouHearAboutUsPage onNext={() => completeStep(OnboardingStepStep.ACCEPT_OFFER)} />;
}
