/*
 * Declares the stack of screens for a bill's plan, estimate and history, behind a redirect guard
 * and with the shared header options. Two of the screens swap the shared header for the two-line
 * one. The layout also watches the current path, so that it can log views of the estimate screen.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { Stack as Navigator, usePathname } from 'expo-router';

import { useFocusedScreenView } from '@qvo/analytics/screenViews/useFocusedScreenView';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { Screens } from '@qvo/navigation/types';
import { useHomeScreen } from '@qvo/navigation/useHomeScreen';

import { billerScreenOptions, twoLineHeader } from './billerScreenOptions';

const { CcOaScreenEstimatedValueViewedAnalyticsEvent } =
  AnalyticsV2.ControlCenterOaBillsInAppEvents;

/** Logs the estimate screen every time it comes into view. */
function useCcOaBillsInAppAnalytics(path: string) {
  // The condition sits in the argument because a hook has to run on every render. On other routes,
  // such as the bill history, the path passed is undefined.
  useFocusedScreenView(path === Screens.MULTIBILL_BILL_ESTIMATE_CONTAINER ? path : undefined, () =>
    CcOaScreenEstimatedValueViewedAnalyticsEvent(),
  );
}

/** The screens for a bill's plan, estimate and history. */
export function MultiBillerLayout() {
  useCcOaBillsInAppAnalytics(usePathname());
  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={useHomeScreen()}>
      <Navigator screenOptions={billerScreenOptions}>
        <Navigator.Screen name="review-payment-plan" />
        <Navigator.Screen name="change-card" />
        <Navigator.Screen name="update-bill-estimate" />
        <Navigator.Screen name="payment-selection" />
        <Navigator.Screen name="bill-history" options={twoLineHeader('billHistory')} />
        <Navigator.Screen name="multibill-bill-estimate-container" />
        <Navigator.Screen name="past-bill-detail" options={twoLineHeader('pastBillDetail')} />
      </Navigator>
    </ForceRedirectContainer>
  );
}
