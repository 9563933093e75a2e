import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useFocusedScreenView } from '@qvo/analytics/screenViews/useFocusedScreenView';
import type { BillerAuthSession } from '@qvo/providers/api/codegen/models';
import { BillerAuthSessionAuthStatus } from '@qvo/providers/api/codegen/schemas/billerAuthSessionAuthStatus';

import { getStepFields, isCodeStep } from './session/authSession';

const events = AnalyticsV2.ControlCenterBillsSetupEvents;

const CREDENTIAL_EVENTS = {
  viewed: events.ScreenCcConnectAccountViewedAnalyticsEvent,
  submitted: events.CcConnectAccountClickedAnalyticsEvent,
  rejected: events.CcConnectAccountErrorAnalyticsEvent,
};
const CODE_EVENTS = {
  viewed: events.ScreenCcConnectAccountMfaViewedAnalyticsEvent,
  submitted: events.CcConnectAccountMfaClickedAnalyticsEvent,
  rejected: events.CcConnectAccountMfaErrorAnalyticsEvent,
};

type WaitClick = 'exit_connection' | 'exit_connection_confirmation' | 'exit_connection_abandon';

/** Logs each step that shows and each rejection. Never pass it what the user typed. */
export function useLoginAnalytics(
  provider_name: string | undefined,
  response: BillerAuthSession | undefined,
) {
  const { logEvent } = useAnalytics();
  const step = response?.authState;
  const hasInputs = getStepFields(step).length > 0;
  const stepEvents = isCodeStep(step) ? CODE_EVENTS : CREDENTIAL_EVENTS;

  useFocusedScreenView(hasInputs ? step : undefined, () =>
    stepEvents.viewed({ provider_name, type: step }),
  );

  const logRejection = useEffectEvent(({ errorDetails }: BillerAuthSession) => {
    void logEvent(stepEvents.rejected({ error_name: errorDetails, provider_name }));
  });
  useEffect(() => {
    if (response?.authStatus === BillerAuthSessionAuthStatus.INVALID) logRejection(response);
  }, [response]);

  return {
    logSubmit: () => {
      if (!hasInputs) return;
      void logEvent(stepEvents.submitted({ object_name: 'continue', provider_name, type: step }));
    },
    logWaitClick: (object_name: WaitClick) =>
      void logEvent(
        events.CcConnectAccountWaitClickedAnalyticsEvent({ object_name, provider_name }),
      ),
  };
}
