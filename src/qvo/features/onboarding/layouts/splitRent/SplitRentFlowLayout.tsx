/*
 * Forms the outer shell of the split-rent sign-up: providers on the outside, then one stack whose
 * entries are mostly route groups with a layout of their own. Screen tracking and the progress bar
 * header sit inside all the providers, next to the stack, so they stay mounted while the user
 * moves between groups and can read every context above them. Nested layouts such as property
 * selection set header options for their own stacks, and this stack passes HIDDEN for those
 * groups. The help modal is drawn outside the navigation provider but still within the prefills
 * provider.
 */
import { Stack } from 'expo-router';

import { SplitRentAnalyticsScreenTracking } from '@qvo/analytics/screenViews/SplitRentAnalyticsScreenTracking';
import { OnboardingProgressBarHeaderContainer } from '@qvo/navigation/headers/OnboardingProgressBarHeaderContainer';
import { useStandardFlowHeader } from '@qvo/features/onboarding/useStandardFlowHeader';
import { darkScreenOptions } from '@qvo/navigation/screenOptions';
import { SplitRentOnboardingNavigationProvider } from '@qvo/navigation/onboarding/SplitRentOnboardingNavigationProvider';
import OnboardingPrefillsProvider from '@qvo/navigation/onboarding/OnboardingPrefillsProvider';

import { IncentivesRegistrationProvider } from '../IncentivesRegistrationProvider';
import { BACK_DISABLED, BRAND, HIDDEN, LOGO, NO_HEADER } from '../../screenOptions';

/** Server-driven split-rent onboarding. */
export function SplitRentFlowLayout() {
  // The nested step layouts call the same hook without arguments; only this outer stack turns the
  // web padding off.
  const { screenOptions, helpMenuModal } = useStandardFlowHeader({ includeWebPadding: false });
  return (
    <OnboardingPrefillsProvider>
      <SplitRentOnboardingNavigationProvider>
        <IncentivesRegistrationProvider>
          <SplitRentAnalyticsScreenTracking />
          <OnboardingProgressBarHeaderContainer />
          <Stack screenOptions={screenOptions}>
            <Stack.Screen name="(create-account)" options={BACK_DISABLED} />
            <Stack.Screen name="(select-property)" options={HIDDEN} />
            <Stack.Screen name="(estimate-rent)" options={BACK_DISABLED} />
            <Stack.Screen name="(credit-check)" options={HIDDEN} />
            <Stack.Screen name="(p2p-property-confirmation)" options={HIDDEN} />
            <Stack.Screen name="(schedule-repayment)" options={HIDDEN} />
            <Stack.Screen name="(setup-payment-method)" options={HIDDEN} />
            <Stack.Screen name="(accept-offer)" options={HIDDEN} />
            <Stack.Screen
              name="resume-onboarding"
              options={{ ...BACK_DISABLED, ...BRAND, ...LOGO }}
            />
            <Stack.Screen name="tech-issue" options={darkScreenOptions} />
            <Stack.Screen name="quick-start" />
            <Stack.Screen name="approved-reminder" options={{ ...NO_HEADER, ...BRAND }} />
            <Stack.Screen name="approved" options={{ ...NO_HEADER, ...BRAND }} />
          </Stack>
        </IncentivesRegistrationProvider>
      </SplitRentOnboardingNavigationProvider>
      {helpMenuModal}
    </OnboardingPrefillsProvider>
  );
}
