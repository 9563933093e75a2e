/*
 * Guards and wraps the bills sign-up. The outer container decides by navigation flow who may stay,
 * the providers supply what the screens share, and the initializer holds the screens back until
 * the product in use is a bills one. Embedded visitors have bills started for them here, while
 * others are sent to the landing page to start by themselves.
 */
import { usePathname } from 'expo-router';
import { useEffect, useEffectEvent, type ReactNode } from 'react';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { MobileWebStickyFooterProvider } from '@qvo/design-system/page/MobileWebStickyFooter';
import OnboardingPrefillsProvider from '@qvo/navigation/onboarding/OnboardingPrefillsProvider';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { OnboardingProgressBarHeaderContainer } from '@qvo/navigation/headers/OnboardingProgressBarHeaderContainer';
import { OnboardingNavigationProvider } from '@qvo/navigation/onboarding/OnboardingNavigationProvider';
import { Redirect } from '@qvo/navigation/Redirect';
import { NavigationFlow, Screens } from '@qvo/navigation/types';
import { BillsOnboardingVariant } from '@qvo/providers/api/hooks/useBillsOnboarding';
import {
  UserOnboardingFlow,
  UserOnboardingFlowProvider,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { useStartBills } from '../billsMode/useStartBills';
import { BillsLayoutContent } from './BillsLayoutContent';

/**
 * The flows whose customers may stay on the ordinary pages of the sign-up. AUTH is missing, so
 * visitors without an account are not among them.
 */
const BILLS_FLOWS = [
  NavigationFlow.ONBOARDING,
  NavigationFlow.RESUME_ONBOARDING,
  NavigationFlow.DENIED,
  NavigationFlow.FEATURE_NOT_AVAILABLE,
  NavigationFlow.VERIFICATION,
  NavigationFlow.WAITLIST,
  NavigationFlow.FROZEN_CREDIT,
  NavigationFlow.PREVIOUS_BILLER_CHECK,
  NavigationFlow.HOME,
];
const EVERY_FLOW = Object.values(NavigationFlow);
const EVERY_CUSTOMER_FLOW = EVERY_FLOW.filter((flow) => flow !== NavigationFlow.AUTH);

/**
 * Matches any part of the path, so a page name must not occur inside another page's path. As a
 * hook it has to run on every render, which is why the initializer collects its two results in an
 * array: joining the calls with || would skip the second one whenever the first is true.
 */
const useIsOn = (page: string) => usePathname().includes(page);

/** The frame of the sign-up for splitting household bills. */
export function BillsLayout() {
  // A broken link also brings visitors here, but whoever signs out leaves.
  const wasSignedIn = useIsReadyOnce(Boolean(useAuthentication().user));
  // Applies to the unable-to-continue page alone. Someone who never signed in may stay there under
  // any flow, AUTH included; someone who had signed in gets the list without AUTH, so signing out
  // moves them on.
  const deadEndFlows = wasSignedIn ? EVERY_CUSTOMER_FLOW : EVERY_FLOW;
  return (
    <ForceRedirectContainer
      ifUserShouldNotBeIn={useIsOn('unable-to-continue') ? deadEndFlows : BILLS_FLOWS}
    >
      <MobileWebStickyFooterProvider>
        <UserOnboardingFlowProvider value={UserOnboardingFlow.ONBOARDING}>
          <OnboardingPrefillsProvider>
            <BillsOnboardingInitializer>
              <OnboardingNavigationProvider>
                <OnboardingProgressBarHeaderContainer />
                <BillsLayoutContent />
              </OnboardingNavigationProvider>
            </BillsOnboardingInitializer>
          </OnboardingPrefillsProvider>
        </UserOnboardingFlowProvider>
      </MobileWebStickyFooterProvider>
    </ForceRedirectContainer>
  );
}

/**
 * Bills are started on the landing page, so a link into the sign-up leads there first. Only a
 * partner's page has no start button.
 */
export function BillsOnboardingInitializer({ children }: { children: ReactNode }) {
  // Customers of every product are sent to these.
  const isDeadEnd = [useIsOn('unable-to-continue'), useIsOn('feature-not-available')].some(Boolean);
  // Reads the product in use, so the screens appear as soon as a successful start switches the
  // category to a bills one.
  const isInBills = isMultiBillCategoryType(useProduct().categoryType);
  // Whoever leaves the sign-up is on the way home.
  const wasInBills = useIsReadyOnce(isInBills);
  const { isEmbed } = useEmbed();
  // As an effect event it calls the latest startBills without being a dependency. Otherwise a new
  // function identity on a later render could start bills again.
  const startBills = useEffectEvent(useStartBills());
  useEffect(() => {
    if (isEmbed) void startBills({ variant: BillsOnboardingVariant.EMBED });
  }, [isEmbed]);

  // Dead-end pages come first because they must show whatever product the customer has.
  if (isDeadEnd || isInBills) return children;
  // Someone outside the embed who was never in bills goes to the landing page. The spinner is left
  // for two cases: an embed whose start is still under way, and a customer who has just left
  // bills, whom a redirect to the landing page would pull back from the way home.
  if (!isEmbed && !wasInBills) return <Redirect href={Screens.BILLS_LANDING} />;
  return <FullScreenLoadingSpinner testID="bills-onboarding-initializer-loading" />;
}
