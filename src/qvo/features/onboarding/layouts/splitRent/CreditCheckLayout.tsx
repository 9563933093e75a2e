/*
 * Builds the split-rent credit-check stack from the shared screen list and adds the denied and
 * waitlist outcomes, so those stay under the CREDIT_CHECK guard too.
 */
import { Stack } from 'expo-router';

import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { StepAccessGuard } from '@qvo/navigation/onboarding/StepAccessGuard';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';

import { BACK_DISABLED } from '../../screenOptions';
import { CREDIT_CHECK_STACK, useCreditCheckHeaders } from '../useCreditCheckHeaders';

export function CreditCheckLayout() {
  const { screens, standard, menuOptions, menus } = useCreditCheckHeaders();
  // The denied screen has a menu of its own, separate from the shared menus. Its headerRight comes
  // last in that screen's options and replaces any button from standard.
  const { headerRight, helpMenu } = useHelpMenu(menuOptions.denied);
  return (
    <StepAccessGuard step={OnboardingStepStep.CREDIT_CHECK}>
      <Stack screenOptions={CREDIT_CHECK_STACK}>
        {screens.map(([name, options]) => (
          <Stack.Screen key={name} name={name} options={options} />
        ))}
        <Stack.Screen name="denied" options={{ ...standard, ...BACK_DISABLED, headerRight }} />
        <Stack.Screen name="waitlist" options={standard} />
      </Stack>
      {menus}
      {helpMenu}
    </StepAccessGuard>
  );
}
