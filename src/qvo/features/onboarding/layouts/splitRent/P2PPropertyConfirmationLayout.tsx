/*
 * Runs the stack of screens for the P2P property confirmation step, wrapped in the guard for that
 * step. The shared header hook supplies the default options and a help modal. The modal is drawn
 * beside the guard, not inside it, so it stays mounted whatever the guard renders.
 */
import { Stack } from 'expo-router';

import { useStandardFlowHeader } from '@qvo/features/onboarding/useStandardFlowHeader';
import { StepAccessGuard } from '@qvo/navigation/onboarding/StepAccessGuard';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';

import { BACK_DISABLED, BRAND } from '../../screenOptions';

/**
 * Merged once outside the component, so the screens below share one object. BACK_DISABLED comes
 * last and wins wherever both set the same option.
 */
const brandOptions = { ...BRAND, ...BACK_DISABLED };

export function P2PPropertyConfirmationLayout() {
  const { screenOptions, helpMenuModal } = useStandardFlowHeader();
  return (
    <>
      <StepAccessGuard step={OnboardingStepStep.P2P_PROPERTY_CONFIRMATION}>
        <Stack screenOptions={screenOptions}>
          <Stack.Screen name="p2p-property-confirmation" />
          <Stack.Screen name="invite-your-property" />
          <Stack.Screen name="remind-your-property" />
          <Stack.Screen name="set-up-property" options={brandOptions} />
          <Stack.Screen name="waiting-for-property-to-confirm" options={brandOptions} />
          <Stack.Screen name="property-accept" options={brandOptions} />
        </Stack>
      </StepAccessGuard>
      {helpMenuModal}
    </>
  );
}
