/*
 * Puts the sprig service behind a hook whose operations check a feature flag first. The service is
 * configured once for all users of the hook, and the returned operations identify the user, set
 * attributes, or track an event that may open a survey. The returned object changes only with the
 * flag or logEvent.
 */
import { Analytics } from '@varno/analytics';
import { useEffect, useMemo } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { buildConfig } from '@qvo/config/buildConfig';
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';
import { SurveyState } from '@qvo/services/sprig/contract';
import { sprig } from '@qvo/services/sprig/sprig';

/** The moments at which a survey may be waiting. */
export const SprigEvent = {
  USER_ACCOUNT_CANCEL_CLICKED: 'user_account_cancel_clicked',
  DDA_USER_SWITCH_TO_VC_CLICKED: 'dda_user_switch_to_vc',
  ON_MOBILE_APP_OPEN: 'on_mobile_app_open',
  PRE_BP_PRICING_COMPREHENSION: 'pre_bp_pricing_comprehension',
  POST_BP_PRICING_COMPREHENSION: 'post_bp_pricing_comprehension',
} as const;
export type SprigEvent = (typeof SprigEvent)[keyof typeof SprigEvent];

interface SurveyMoment {
  event: SprigEvent;
  eventProps?: Record<string, unknown>;
}

/**
 * Lives at module level, so components that share the hook also share one configure call.
 */
let isConfigured = false;

/** In-app surveys. Every operation does nothing while the flag is off. */
export function useSprig() {
  const { logEvent } = useAnalytics();
  const isEnabled = useExperimentation().isFeatureFlagEnabled(AmplitudeFeatureFlag.EnableSprig);

  // Doesn't look at the flag, so the service is already configured if the flag turns on later.
  useEffect(() => {
    if (isConfigured) return;
    isConfigured = true;
    sprig.configure(buildConfig.SPRIG_ENVIRONMENT_ID ?? '');
  }, []);

  return useMemo(
    () => ({
      onUserChanged: ({ user }: { user: { id: string } | null }) => {
        if (!isEnabled) return;
        if (user) sprig.setUserIdentifier(user.id);
        else sprig.logout();
      },
      setUserAttributes: (attributes: Record<string, unknown>) => {
        if (isEnabled) sprig.setVisitorAttributes(attributes);
      },
      trackAndPresentSurvey: ({ event, eventProps = {} }: SurveyMoment) => {
        if (!isEnabled) return;
        // Tracking comes first; the callback presents a survey only for READY, so with another
        // state nothing is logged or shown.
        sprig.trackWithProperties(event, null, null, eventProps, (state) => {
          if (state !== SurveyState.READY) return;
          // event follows the spread, so an entry of that name in eventProps can't replace it.
          void logEvent(Analytics.Events.SPRIG_SURVEY_PRESENTED, { ...eventProps, event });
          sprig.presentSurvey();
        });
      },
    }),
    [isEnabled, logEvent],
  );
}
