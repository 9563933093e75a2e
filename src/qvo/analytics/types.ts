import type { AnalyticsProperties } from '@varno/analytics/newAnalyticsEvent';

export type AnalyticsUserChange = { user: { id: string } | null };

/** A catalog event, or one built from a plain name and its properties. */
export type AnalyticsEventRecord = { event: string; properties?: AnalyticsProperties };

export interface AnalyticsService {
  onUserChanged?(change: AnalyticsUserChange): Promise<void>;
  setUserProperty?(name: string, value: unknown): Promise<void>;
  logEvent(event: AnalyticsEventRecord | string, properties?: AnalyticsProperties): Promise<void>;
  logScreenView(name: string, properties?: AnalyticsProperties): Promise<void>;
}

type ModifyEvent = (record: AnalyticsEventRecord) => Promise<AnalyticsEventRecord | undefined>;

/** One step between a caller and the sinks. Resolving to undefined drops the event. */
export interface EventDataModifier {
  logEvent: ModifyEvent;
  logScreenView: ModifyEvent;
}
