import type { Types } from '@amplitude/analytics-react-native';
import type { AnalyticsProperties } from '@varno/analytics/newAnalyticsEvent';

export type AmplitudePlugin = Types.Plugin;

/** Queues calls until it has started. No call fails. */
export interface AmplitudeClient {
  start(): Promise<void>;
  getDeviceId(): string | undefined;
  setDeviceId(deviceId: string): void;
  setUserId(userId: string | undefined): void;
  setUserProperty(name: string, value: unknown): void;
  /** Keeps the value that the property got first. */
  setUserPropertyOnce(name: string, value: unknown): void;
  track(event: string, properties?: AnalyticsProperties): void;
  add(plugin: AmplitudePlugin): void;
}
