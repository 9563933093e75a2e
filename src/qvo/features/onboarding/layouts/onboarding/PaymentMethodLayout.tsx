/*
 * Guards the card entry and approval screens with the payment setup and offer acceptance steps.
 */
import { Stack } from 'expo-router';

import { OnboardingRedirectContainer } from '@qvo/navigation/onboarding/OnboardingRedirectContainer';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';

import { BACK_DISABLED, BRAND, GROUP_STACK, NO_HEADER } from '../../screenOptions';

const STEPS = [OnboardingStepStep.SETUP_PAYMENT_METHOD, OnboardingStepStep.ACCEPT_OFFER];
/**
 * Shared by both approval screens, so a change here affects the gate and the approval itself. The
 * add-card screen keeps the group defaults.
 */
const approvalOptions = { ...NO_HEADER, ...BACK_DISABLED, ...BRAND };

export const PaymentMethodLayout = () => (
  <OnboardingRedirectContainer steps={STEPS}>
    <Stack screenOptions={GROUP_STACK}>
      <Stack.Screen name="add-card" />
      <Stack.Screen name="pif-approval-gate" options={approvalOptions} />
      <Stack.Screen name="pif-approval" options={approvalOptions} />
    </Stack>
  </OnboardingRedirectContainer>
);
