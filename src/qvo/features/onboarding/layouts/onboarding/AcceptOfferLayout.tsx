/*
 * Puts the accept-offer screens in a stack behind the guard for the ACCEPT_OFFER step.
 */
import { Stack } from 'expo-router';

import { GROUP_STACK } from '../../screenOptions';
import { OnboardingAcceptOfferRedirectContainer } from '../../guards';

export const AcceptOfferLayout = () => (
  <OnboardingAcceptOfferRedirectContainer>
    <Stack screenOptions={GROUP_STACK} />
  </OnboardingAcceptOfferRedirectContainer>
);
