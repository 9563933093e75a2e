/*
 * Stacks the property confirmation, invitation and reminder screens behind a guard that requires
 * an approved offer.
 */
import { Stack } from 'expo-router';

import { OnboardingRedirectContainer } from '@qvo/navigation/onboarding/OnboardingRedirectContainer';
import { RiskOfferOfferState } from '@qvo/providers/api/codegen/schemas/riskOfferOfferState';

import { GROUP_STACK } from '../../screenOptions';

/**
 * The step list is empty on purpose of the offer rule: access is expressed through
 * requiredOfferState rather than through an onboarding step.
 */
export const P2PLayout = () => (
  <OnboardingRedirectContainer steps={[]} requiredOfferState={RiskOfferOfferState.APPROVED}>
    <Stack screenOptions={GROUP_STACK}>
      <Stack.Screen name="p2p-property-confirmation" />
      <Stack.Screen name="invite-your-property" />
      <Stack.Screen name="remind-your-property" />
    </Stack>
  </OnboardingRedirectContainer>
);
