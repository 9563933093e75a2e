/*
 * Wraps the repayment scheduling screens in their step guard and gives them all the standard flow
 * header, with the help modal drawn next to the stack.
 */
import { Stack } from 'expo-router';

import { useStandardFlowHeader } from '@qvo/features/onboarding/useStandardFlowHeader';
import { StepAccessGuard } from '@qvo/navigation/onboarding/StepAccessGuard';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';

export function ScheduleRepaymentLayout() {
  const { screenOptions, helpMenuModal } = useStandardFlowHeader();
  return (
    <StepAccessGuard step={OnboardingStepStep.SCHEDULE_REPAYMENT}>
      <Stack screenOptions={screenOptions} />
      {helpMenuModal}
    </StepAccessGuard>
  );
}
