/*
 * Places the schedule page in the onboarding flow: once the choices are stored, the page's onNext
 * completes the SCHEDULE_REPAYMENT step. The promise of completeStep is handed back, so the submit
 * run can wait for the navigation to finish.
 */
import { Analytics } from '@varno/analytics';

import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';

import { CustomizeYourSchedulePage } from './CustomizeYourSchedulePage';

export function OnboardingCustomizeYourScheduleContainer() {
  const { completeStep } = useOnboardingNavigation();
  return (
    <CustomizeYourSchedulePage
      onNext={() => completeStep(OnboardingStepStep.SCHEDULE_REPAYMENT)}
      analyticsEventCTAClicked={Analytics.Events.CUSTOMIZE_YOUR_SCHEDULE_CONFIRM_CLICKED}
    />
  );
}

/** Reapply and step-up complete the same step through their own navigation provider. */
export const OnboardingCustomizeYourScheduleScreen = OnboardingCustomizeYourScheduleContainer;
