/*
 * Puts the split-rent account creation screens in a stack that opens under the CREATE_ACCOUNT step
 * alone.
 */
import { Stack } from 'expo-router';

import { StepAccessGuard } from '@qvo/navigation/onboarding/StepAccessGuard';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';

import { GROUP_STACK } from '../../screenOptions';

export const CreateAccountLayout = () => (
  <StepAccessGuard step={OnboardingStepStep.CREATE_ACCOUNT}>
    <Stack screenOptions={GROUP_STACK} />
  </StepAccessGuard>
);
