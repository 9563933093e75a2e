/*
 * Guards the biller connection stack with a step list that depends on whether the prefill
 * experience is enabled.
 */
import { Stack } from 'expo-router';
import { useMemo } from 'react';

import { OnboardingRedirectContainer } from '@qvo/navigation/onboarding/OnboardingRedirectContainer';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { useOnboardingPrefills } from '@qvo/navigation/onboarding/OnboardingPrefillsProvider';

import { GROUP_STACK } from '../../screenOptions';

const { CREATE_ACCOUNT, ESTIMATE_RENT, SELECT_PROPERTY } = OnboardingStepStep;

export function BillerConnectLayout() {
  const { isExperienceEnabled } = useOnboardingPrefills();
  // Memoised so that the guard receives the same array until the setting changes. When enabled the
  // list is CREATE_ACCOUNT, SELECT_PROPERTY, ESTIMATE_RENT; otherwise it starts at
  // SELECT_PROPERTY.
  const steps = useMemo(
    () => [...(isExperienceEnabled ? [CREATE_ACCOUNT] : []), SELECT_PROPERTY, ESTIMATE_RENT],
    [isExperienceEnabled],
  );
  return (
    <OnboardingRedirectContainer steps={steps}>
      <Stack screenOptions={GROUP_STACK} />
    </OnboardingRedirectContainer>
  );
}
