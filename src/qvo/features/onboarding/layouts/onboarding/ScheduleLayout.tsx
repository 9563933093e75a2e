/*
 * Puts the schedule screens in a stack behind the guard that checks the offer before the steps.
 */
import { Stack } from 'expo-router';

import { GROUP_STACK } from '../../screenOptions';
import { OnboardingScheduleRedirectContainer } from '../../guards';

export const ScheduleLayout = () => (
  <OnboardingScheduleRedirectContainer>
    <Stack screenOptions={GROUP_STACK} />
  </OnboardingScheduleRedirectContainer>
);
