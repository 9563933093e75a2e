/*
 * Runs the stack for the SELECT_PROPERTY step behind its guard. The shared hook sets the header
 * for the whole stack, and the screens named here override parts of it. A route in this folder
 * that is not named still works and keeps the defaults, so only exceptions need an entry.
 */
import { Stack } from 'expo-router';

import { useStandardFlowHeader } from '@qvo/features/onboarding/useStandardFlowHeader';
import { StepAccessGuard } from '@qvo/navigation/onboarding/StepAccessGuard';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';

import { BRAND, BRAND_WITH_BACK, HIDDEN } from '../../screenOptions';

export function SelectPropertyLayout() {
  const { screenOptions, helpMenuModal } = useStandardFlowHeader();
  return (
    <StepAccessGuard step={OnboardingStepStep.SELECT_PROPERTY}>
      <Stack screenOptions={screenOptions}>
        <Stack.Screen name="p2p-intro" options={BRAND_WITH_BACK} />
        <Stack.Screen name="orva-anywhere-intro" options={BRAND_WITH_BACK} />
        <Stack.Screen name="orva-anywhere-portal-question" options={BRAND} />
        <Stack.Screen name="orva-anywhere-portal-question-v2" options={BRAND} />
        <Stack.Screen name="previous-biller-check" options={HIDDEN} />
      </Stack>
      {helpMenuModal}
    </StepAccessGuard>
  );
}
