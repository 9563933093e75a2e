/*
 * Guards the account creation stack, which is tied to the property selection step as well as to
 * account creation, with one constant step list.
 */
import { Stack } from 'expo-router';

import { OnboardingRedirectContainer } from '@qvo/navigation/onboarding/OnboardingRedirectContainer';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';

import { GROUP_STACK } from '../../screenOptions';

const STEPS = [OnboardingStepStep.CREATE_ACCOUNT, OnboardingStepStep.SELECT_PROPERTY];

export const CreateAccountLayout = () => (
  <OnboardingRedirectContainer steps={STEPS}>
    <Stack screenOptions={GROUP_STACK} />
  </OnboardingRedirectContainer>
);
