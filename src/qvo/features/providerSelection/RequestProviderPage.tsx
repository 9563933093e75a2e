/*
 * Connects the shared request form to the sign-up: a submission becomes two analytics events, then
 * the confirmation route opens. The name is required here, so the form keeps its button disabled
 * until one is typed.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';

import { RequestProviderForm } from './request/RequestProviderForm';

const { CcRequestProviderClickedAnalyticsEvent, CcRequestProviderSubmittedAnalyticsEvent } =
  AnalyticsV2.ControlCenterBillsSetupEvents;

/** Asks for a missing biller during the sign-up. The request is only recorded in analytics. */
export function RequestProviderPage() {
  const { t } = useTranslation('headers');
  const { logEvent } = useAnalytics();
  const screens = useOnboardingScreens();

  return (
    <RequestProviderForm
      title={t('bills.requestProvider')}
      isNameRequired
      onSubmit={({ providerName, website }) => {
        // The click event tells only that the button was pressed; the second event carries the
        // name and website.
        void logEvent(CcRequestProviderClickedAnalyticsEvent({ object_name: 'submit' }));
        void logEvent(
          CcRequestProviderSubmittedAnalyticsEvent({ provider_name: providerName, website }),
        );
        // Neither log call is awaited, so the confirmation page does not wait for analytics.
        router.push(screens.ONBOARDING_BILLS_REQUEST_PROVIDER_CONFIRMATION);
      }}
    />
  );
}
