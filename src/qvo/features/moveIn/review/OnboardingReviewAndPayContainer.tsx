import { OnboardingAcceptOfferRedirectContainer } from '@qvo/features/onboarding/layouts/onboarding/guards';

import { ReviewAndPayScreen } from './ReviewAndPayScreen';

export const OnboardingReviewAndPayContainer = () => (
  <OnboardingAcceptOfferRedirectContainer>
    <ReviewAndPayScreen />
  </OnboardingAcceptOfferRedirectContainer>
);
