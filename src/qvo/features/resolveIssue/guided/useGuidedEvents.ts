import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useGuidedServiceIssue } from '@qvo/features/serviceIssues/useGuidedServiceIssue';

type Events = typeof AnalyticsV2.GuidedServiceIssueEvents;

/** The state of the guided flow, and a logger that adds the flow's properties to each event. */
export function useGuidedEvents() {
  const { logEvent } = useAnalytics();
  const guided = useGuidedServiceIssue();
  const log = (createEvent: Events[keyof Events], properties?: Record<string, unknown>) =>
    void logEvent(createEvent({ ...guided.guidedAnalyticsProperties, ...properties }));
  return { ...guided, log };
}
