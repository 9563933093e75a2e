/*
 * Returns a function that completes the onboarding steps settled by the costs. It hands back the
 * result of the navigation call, so useUpsertOffer can await it before it reports that the screen
 * was left.
 */
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';

const { CREDIT_CHECK, ESTIMATE_RENT, SCHEDULE_REPAYMENT } = OnboardingStepStep;

/** Without move-in v2, the costs also complete the credit check and the schedule. */
export function useCompleteCosts() {
  const isMoveInV2 = useFeatureFlag(AmplitudeFeatureFlag.MoveInV2);
  const { completeStep, completeSteps } = useOnboardingNavigation();
  return () =>
    isMoveInV2
      ? completeStep(ESTIMATE_RENT)
      : completeSteps([ESTIMATE_RENT, CREDIT_CHECK, SCHEDULE_REPAYMENT]);
}
