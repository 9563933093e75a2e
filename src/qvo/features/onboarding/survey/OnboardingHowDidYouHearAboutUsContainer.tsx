/*
 * Renders the survey page and turns its onNext callback into a completeStep call for the
 * accept-offer step, so the page itself needs no knowledge of onboarding navigation.
 */
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';

import { HowDidYouHearAboutUsPage } from '../HowDidYouHearAboutUsPage';

export function OnboardingHowDidYouHearAboutUsContainer() {
  const { completeStep } = useOnboardingNavigation();
  return <HowDidYouHearAboutUsPage onNext={() => completeStep(OnboardingStepStep.ACCEPT_OFFER)} />;
}
