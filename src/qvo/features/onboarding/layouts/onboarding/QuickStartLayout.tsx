/*
 * Guards the quick-start stack for three steps, since this one group serves account creation,
 * property selection and the rent estimate.
 */
import { Stack } from 'expo-router';

import { OnboardingRedirectContainer } from '@qvo/navigation/onboarding/OnboardingRedirectContainer';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';

import { GROUP_STACK } from '../../screenOptions';

const STEPS = [
  OnboardingStepStep.CREATE_ACCOUNT,
  OnboardingStepStep.SELECT_PROPERTY,
  OnboardingStepStep.ESTIMATE_RENT,
];

/**
 * The screen appears without a transition because its animation is set to none.
 */
export const QuickStartLayout = () => (
  <OnboardingRedirectContainer steps={STEPS}>
    <Stack screenOptions={GROUP_STACK}>
      <Stack.Screen name="quick-start" options={{ animation: 'none' }} />
    </Stack>
  </OnboardingRedirectContainer>
);
