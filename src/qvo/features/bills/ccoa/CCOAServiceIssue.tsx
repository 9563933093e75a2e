/*
 * Shows the notice for a service issue of the bill and logs its view and the presses on its
 * buttons. The issue arrives as the result of the template hook, and without a template nothing is
 * rendered or logged.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { CCServiceIssue } from '@qvo/features/serviceIssues/CCServiceIssue';
import { useCCOAServiceIssueTemplate } from '@qvo/features/serviceIssues/useCCOAServiceIssueTemplate';

const { CcOaScreenServiceIssueViewedAnalyticsEvent, CcOaServiceIssueClickedAnalyticsEvent } =
  AnalyticsV2.ControlCenterOaBillsInAppEvents;

export type CCOAIssue = ReturnType<typeof useCCOAServiceIssueTemplate>;

export function CCOAServiceIssue({ template, translationOptions, context }: CCOAIssue) {
  const { logEvent } = useAnalytics();

  const logViewed = useEffectEvent(
    () => void logEvent(CcOaScreenServiceIssueViewedAnalyticsEvent()),
  );
  // Depends on the template alone, so a rerender with the same template object logs no second
  // view.
  useEffect(() => {
    if (template) logViewed();
  }, [template]);

  // Comes after the hooks, which must run in the same order on every render.
  if (!template) return null;

  // Keeps a missing action missing, so no button gets a press handler without an action behind it.
  // The action receives the issue's context.
  const toCta = (action: typeof template.leftCtaAction, objectName: string) =>
    action && {
      onPress: () => {
        void logEvent(CcOaServiceIssueClickedAnalyticsEvent({ object_name: objectName }));
        action(context);
      },
    };

  return (
    <CCServiceIssue
      translationKeys={template.keys}
      translationNamespace={template.namespace}
      translationOptions={translationOptions}
      leftCTA={toCta(template.leftCtaAction, 'primary')}
      rightCTA={toCta(template.rightCtaAction, 'secondary')}
    />
  );
}
