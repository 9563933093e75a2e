/*
 * Connects the shared request form to the bills tab: submitting logs a click and opens the tab's
 * own confirmation route. No title is passed, and because isNameRequired is left out, the button
 * works with an empty name too.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

import { RequestProviderForm } from './request/RequestProviderForm';

const { CcRequestProviderClickedAnalyticsEvent } = AnalyticsV2.ControlCenterBillsSetupEvents;

/** Asks for a missing biller from the bills tab. */
export function RequestProviderScreen() {
  const { logEvent } = useAnalytics();
  return (
    <RequestProviderForm
      onSubmit={() => {
        void logEvent(CcRequestProviderClickedAnalyticsEvent({ object_name: 'submit' }));
        router.push(Screens.BILL_CONNECT_REQUEST_PROVIDER_CONFIRMATION);
      }}
    />
  );
}
