/*
 * Guards the rent estimate routes by the ESTIMATE_RENT step and renders them through a Slot,
 * without a stack or header.
 */
import { Slot } from 'expo-router';

import { StepAccessGuard } from '@qvo/navigation/onboarding/StepAccessGuard';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';

export const EstimateRentLayout = () => (
  <StepAccessGuard step={OnboardingStepStep.ESTIMATE_RENT}>
    <Slot />
  </StepAccessGuard>
);
