/*
 * Runs the card and approval screens of the SETUP_PAYMENT_METHOD step behind its guard. Two help
 * menus live side by side: the standard one for the stack, and a shorter one whose button replaces
 * headerRight on the 3-D Secure screen. Both have to be rendered, or the matching header button
 * would open nothing.
 */
import { Stack } from 'expo-router';

import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { LogoutOption } from '@qvo/features/help/LogoutOption';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { useStandardFlowHeader } from '@qvo/features/onboarding/useStandardFlowHeader';
import { StepAccessGuard } from '@qvo/navigation/onboarding/StepAccessGuard';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';

import { BACK_DISABLED, BRAND } from '../../screenOptions';

/**
 * BRAND is spread last, so it wins over BACK_DISABLED on any shared option.
 */
const approvalOptions = { ...BACK_DISABLED, ...BRAND };
const threeDSecureMenuOptions = [HelpCenterOption, LogoutOption];

export function SetupPaymentMethodLayout() {
  const { screenOptions, helpMenuModal } = useStandardFlowHeader();
  const { headerRight, helpMenu } = useHelpMenu(threeDSecureMenuOptions);
  return (
    <StepAccessGuard step={OnboardingStepStep.SETUP_PAYMENT_METHOD}>
      <Stack screenOptions={screenOptions}>
        <Stack.Screen name="add-card" />
        <Stack.Screen name="pif-approval-gate" options={approvalOptions} />
        <Stack.Screen name="pif-approval" options={approvalOptions} />
        <Stack.Screen name="three-d-secure-webview" options={{ title: '', headerRight }} />
      </Stack>
      {helpMenuModal}
      {helpMenu}
    </StepAccessGuard>
  );
}
