/*
 * Puts the plan choice page inside the onboarding schedule guard, which receives it as its child.
 */
import { OnboardingScheduleRedirectContainer } from '@qvo/features/onboarding/guards';

import { CustomizeLoanDurationPage } from './CustomizeLoanDurationPage';

export const OnboardingCustomizeLoanDurationContainer = () => (
  <OnboardingScheduleRedirectContainer>
    <CustomizeLoanDurationPage />
  </OnboardingScheduleRedirectContainer>
);
