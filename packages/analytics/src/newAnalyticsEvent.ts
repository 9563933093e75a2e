/**
 * Makes analytics events in two calls: the first fixes the event's name, the second returns a
 * plain object with it. The three makers differ in the second call, which takes no properties,
 * requires them, or puts an empty object in their place.
 */
export type AnalyticsProperties = Record<string, unknown>;

export type AnalyticsEvent = { event: string };
export type AnalyticsEventWithProperties = AnalyticsEvent & { properties: AnalyticsProperties };

export const newAnalyticsEventFactory = (event: string) => (): AnalyticsEvent => ({ event });

export const newAnalyticsEventWithPropertiesFactory =
  (event: string) =>
  (properties: AnalyticsProperties): AnalyticsEventWithProperties => ({ event, properties });

export const newAnalyticsEventWithOptionalPropertiesFactory =
  (event: string) =>
  (properties: AnalyticsProperties = {}): AnalyticsEventWithProperties => ({ event, properties });
