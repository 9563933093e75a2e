import { usePathname } from 'expo-router';
import type { ReactNode } from 'react';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { MobileWebStickyFooterProvider } from '@qvo/design-system/page/MobileWebStickyFooter';
import OnboardingPrefillsProvider from '@qvo/features/onboarding/OnboardingPrefillsProvider';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { OnboardingProgressBarHeaderContainer } from '@qvo/navigation/headers/OnboardingProgressBarHeaderContainer';
import { OnboardingNavigationProvider } from '@qvo/navigation/onboarding/OnboardingNavigationProvider';
import { NavigationFlow } from '@qvo/navigation/types';
import {
  UserOnboardingFlow,
  UserOnboardingFlowProvider,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';

import { useInitializeBillsOnboarding } from '../billsMode/useInitializeBillsOnboarding';
import { BillsLayoutContent } from './BillsLayoutContent';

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

/** This page opens for anybody, signed-out users included. */
const useIsUnableToContinue = () => usePathname().includes('unable-to-continue');

/** The frame of the sign-up for splitting household bills. */
export function BillsLayout() {
  return (
    <ForceRedirectContainer
      ifUserShouldNotBeIn={useIsUnableToContinue() ? EVERY_FLOW : BILLS_FLOWS}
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

/** Holds the screens back until the app is in bills mode. */
export function BillsOnboardingInitializer({ children }: { children: ReactNode }) {
  const isDeadEnd = useIsUnableToContinue();
  useInitializeBillsOnboarding({ startsBills: !isDeadEnd });
  const isInBillsMode = isMultiBillCategoryType(useProduct().categoryType);

  if (isDeadEnd || isInBillsMode) return children;
  return <FullScreenLoadingSpinner testID="bills-onboarding-initializer-loading" />;
}
