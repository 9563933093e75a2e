/*
 * Cleans the properties of events and screen views through one shared function and leaves the
 * event name alone. Afterwards it puts a hashed email back, because the cleaning removes that
 * field.
 */
import type { AnalyticsProperties } from '@varno/analytics/newAnalyticsEvent';

import type { AnalyticsEventRecord, EventDataModifier } from '../types';
import cleanLogData from './cleanLogData';

/**
 * Sanitizes the properties, but keeps a hashed email, which marketing uses to match conversions.
 */
export default function sanitizeEventData(
  properties: AnalyticsProperties | null | undefined,
): AnalyticsProperties | undefined {
  if (!properties) return undefined;
  const cleaned = cleanLogData(properties) as AnalyticsProperties;
  const { email } = properties;
  // Text without an @ counts as hashed. Null is ruled out first, since String(null) would yield
  // the text 'null'.
  const isHashed = email !== undefined && email !== null && !String(email).includes('@');
  return isHashed ? { ...cleaned, email: String(email) } : cleaned;
}

const sanitize = async ({ event, properties }: AnalyticsEventRecord) => ({
  event,
  properties: sanitizeEventData(properties),
});

export const SanitizeEventDataModifier: EventDataModifier = {
  logEvent: sanitize,
  logScreenView: sanitize,
};
