/*
 * Guards the rent amount stack and widens the permitted steps while the offer is still in its
 * initial state.
 */
import { Stack } from 'expo-router';

import { OnboardingRedirectContainer } from '@qvo/navigation/onboarding/OnboardingRedirectContainer';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { ProductConnectionOfferStateLegacy } from '@qvo/providers/api/codegen/schemas/productConnectionOfferStateLegacy';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';

import { HIDDEN, lighterBackground } from '../../screenOptions';

const { CREDIT_CHECK, ESTIMATE_RENT } = OnboardingStepStep;
const screenOptions = { ...HIDDEN, contentStyle: lighterBackground };

/** The rent can be changed until the offer is evaluated. */
export function RentAmountLayout() {
  const { productConnection } = useProductConnection();
  // A missing product connection makes this false, so until one is available the list is just
  // ESTIMATE_RENT. With INITIATED the user may also be at CREDIT_CHECK and still open these
  // screens; any other state removes that second step.
  const isOfferOpen =
    productConnection?.offerStateLegacy === ProductConnectionOfferStateLegacy.INITIATED;
  return (
    <OnboardingRedirectContainer
      steps={isOfferOpen ? [ESTIMATE_RENT, CREDIT_CHECK] : [ESTIMATE_RENT]}
    >
      <Stack screenOptions={screenOptions} />
    </OnboardingRedirectContainer>
  );
}
