/*
 * Wraps the review screen in the onboarding redirect container, which is handed the screen as its
 * child.
 */
import { OnboardingAcceptOfferRedirectContainer } from '@qvo/features/onboarding/guards';

import { ReviewAndPayScreen } from './ReviewAndPayScreen';

export const OnboardingReviewAndPayContainer = () => (
  <OnboardingAcceptOfferRedirectContainer>
    <ReviewAndPayScreen />
  </OnboardingAcceptOfferRedirectContainer>
);
