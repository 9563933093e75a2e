/*
 * Turns a route path into the screen-viewed event of the bill setup flow and logs it. Paths are
 * looked up in a table of event builders, except for provider selection, whose event carries the
 * active bills instead of the provider and plan. The effect decides when to log, and the effect
 * event builds the payload from the latest context.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Screens } from '@qvo/navigation/types';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { useBillSetupContext } from './BillSetupProvider';

const events = AnalyticsV2.ControlCenterBillsSetupEvents;

/**
 * A path without an entry gives undefined, and nothing is logged for it.
 */
const SCREEN_EVENTS: Partial<Record<string, typeof events.ScreenCcTermsViewedAnalyticsEvent>> = {
  [Screens.BILL_CONNECT_TERMS]: events.ScreenCcTermsViewedAnalyticsEvent,
  [Screens.BILL_CONNECT_CONFIRMATION]: events.ScreenCcBillPullDetailsViewedAnalyticsEvent,
  [Screens.BILL_CONNECT_BILL_UNAVAILABLE]: events.ScreenBillPullPendingViewedAnalyticsEvent,
  [Screens.BILL_CONNECT_PAYMENT_SELECTION]: events.ScreenCcPlanSelectionViewedAnalyticsEvent,
  [Screens.BILL_CONNECT_APPROVED]: events.ScreenCcApprovalViewedAnalyticsEvent,
  [Screens.BILL_CONNECT_CUSTOMIZE_SCHEDULE]: events.ScreenCcCustomizedScheduleViewedAnalyticsEvent,
  [Screens.BILL_CONNECT_PAYMENT_DETAILS]: events.ScreenCcPaymentDetailsViewedAnalyticsEvent,
  [Screens.BILL_CONNECT_REVIEW_AND_CONFIRM]: events.ScreenCcOfferDetailsViewedAnalyticsEvent,
};

/** Logs the current screen on focus, and again whenever the setup context changes. */
export function useMultiBillSetupAnalytics(path: string) {
  const { logEvent } = useAnalytics();
  const { activeBills, providerName, planName } = useBillSetupContext();
  const isFocused = useIsFocused();

  // An effect event is not a dependency, so a new logEvent function does not log the same view
  // again.
  const logView = useEffectEvent(() => {
    // Empty names are left out: with a provider but no plan yet, the payload holds provider_name
    // alone.
    const event =
      path === Screens.BILL_CONNECT_SELECT_PROVIDER
        ? events.ScreenCcProviderSelectionViewedAnalyticsEvent({ active_bills: activeBills })
        : SCREEN_EVENTS[path]?.({
            ...(providerName && { provider_name: providerName }),
            ...(planName && { plan_name: planName }),
          });
    if (event) void logEvent(event);
  });
  useEffect(() => {
    if (isFocused) logView();
  }, [isFocused, path, activeBills, providerName, planName]);
}
