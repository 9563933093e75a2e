import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';

const { CREDIT_CHECK, ESTIMATE_RENT, SCHEDULE_REPAYMENT } = OnboardingStepStep;

/** Leads on once the costs are settled. In the earlier version nothing but the payment is left then. */
export function useCompleteCosts() {
  const isMoveInV2 = useFeatureFlag(AmplitudeFeatureFlag.MoveInV2);
  const { completeStep, completeSteps } = useOnboardingNavigation();
  return () =>
    isMoveInV2
      ? completeStep(ESTIMATE_RENT)
      : completeSteps([ESTIMATE_RENT, CREDIT_CHECK, SCHEDULE_REPAYMENT]);
}
