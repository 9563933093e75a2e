/*
 * Builds the credit-check stack from the screen list of useCreditCheckHeaders and places that
 * hook's menus beside the stack, inside the same guard, so that they mount and unmount together.
 */
import { Stack } from 'expo-router';

import { CREDIT_CHECK_STACK, useCreditCheckHeaders } from '../useCreditCheckHeaders';
import { OnboardingCreditCheckRedirectContainer } from '../../guards';

export function CreditCheckLayout() {
  const { screens, menus } = useCreditCheckHeaders();
  return (
    <OnboardingCreditCheckRedirectContainer>
      <Stack screenOptions={CREDIT_CHECK_STACK}>
        {screens.map(([name, options]) => (
          <Stack.Screen key={name} name={name} options={options} />
        ))}
      </Stack>
      {menus}
    </OnboardingCreditCheckRedirectContainer>
  );
}
