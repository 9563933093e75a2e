/*
 * Defines the navigation stack for relinking a property inside the embed. Two providers wrap it:
 * one tells the screens below that they run in the RELINK flow, the other gives onboarding
 * navigation a fixed list of three steps. The first screen checks the partner's prefill data and
 * redirects to the address confirmation, after which come the rent amount, the schedule and, for
 * some users, the notice about removing a bank account.
 */
import { Stack } from 'expo-router';

import { getTheme } from '@qvo/design-system/theme/theme';
import { OnboardingNavigationProvider } from '@qvo/navigation/onboarding/OnboardingNavigationProvider';
import { BACK_DISABLED_SCREEN_OPTIONS, type ScreenOptions } from '@qvo/navigation/screenOptions';
import { OnboardingStepStatus } from '@qvo/providers/api/codegen/schemas/onboardingStepStatus';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import {
  UserOnboardingFlow,
  UserOnboardingFlowProvider,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';

/**
 * The list is written here instead of being loaded, and each step starts as NOT_STARTED. Being
 * built once at module level, it stays the same array across renders.
 */
const STEPS = [
  OnboardingStepStep.SELECT_PROPERTY,
  OnboardingStepStep.ESTIMATE_RENT,
  OnboardingStepStep.ACCEPT_OFFER,
].map((step) => ({ step, status: OnboardingStepStatus.NOT_STARTED }));

/**
 * Applies to the whole stack; the three later screens add the back-disabled options on top of it.
 */
const SCREEN_OPTIONS: ScreenOptions = {
  headerShown: false,
  contentStyle: { backgroundColor: getTheme().colors.tokens['background.dark'] },
};

/** Links the account to the property that the partner names, without leaving the partner's page. */
export const EmbedRelinkLayout = () => (
  <UserOnboardingFlowProvider value={UserOnboardingFlow.RELINK}>
    <OnboardingNavigationProvider steps={STEPS}>
      <Stack screenOptions={SCREEN_OPTIONS}>
        <Stack.Screen name="prefills-check" />
        <Stack.Screen name="confirm-address" />
        <Stack.Screen name="rent-amount" options={BACK_DISABLED_SCREEN_OPTIONS} />
        <Stack.Screen name="confirm-schedule" options={BACK_DISABLED_SCREEN_OPTIONS} />
        <Stack.Screen name="remove-dda" options={BACK_DISABLED_SCREEN_OPTIONS} />
      </Stack>
    </OnboardingNavigationProvider>
  </UserOnboardingFlowProvider>
);
