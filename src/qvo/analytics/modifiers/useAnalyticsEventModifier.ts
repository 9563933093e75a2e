/*
 * Builds the chain that turns a logged event into the record to be sent. An event is first
 * flattened into a single record, while a screen view is put in that form directly. Each modifier
 * then receives what the one before it returned. The chain is rebuilt when the category or embed
 * modifier changes.
 */
import type { AnalyticsProperties } from '@varno/analytics/newAnalyticsEvent';
import { useMemo } from 'react';

import type { AnalyticsEventRecord, EventDataModifier } from '../types';
import { SanitizeEventDataModifier } from './sanitizeEventData';
import { useEmbedEventDataModifier } from './useEmbedEventDataModifier';
import { useProductCategoryTypeEventDataModifier } from './useProductCategoryTypeEventDataModifier';

export interface AnalyticsEventModifier {
  logEvent(
    event: AnalyticsEventRecord | string,
    properties?: AnalyticsProperties,
  ): Promise<AnalyticsEventRecord | undefined>;
  logScreenView(
    name: string,
    properties?: AnalyticsProperties,
  ): Promise<AnalyticsEventRecord | undefined>;
}

/** The modifiers that every event goes through, in order, before any service sees it. */
export function useAnalyticsEventModifier(): AnalyticsEventModifier {
  const category = useProductCategoryTypeEventDataModifier();
  const embed = useEmbedEventDataModifier();
  // Sanitizing comes last so that it also covers the properties added by the other two. The embed
  // modifier sees the name as the category modifier left it.
  return useMemo(() => chain([category, embed, SanitizeEventDataModifier]), [category, embed]);
}

function chain(modifiers: readonly EventDataModifier[]): AnalyticsEventModifier {
  const run = async (operation: keyof EventDataModifier, flat: AnalyticsEventRecord) => {
    let record: AnalyticsEventRecord | undefined = flat;
    for (const modifier of modifiers) {
      // Once a modifier yields undefined the event is dropped, and the remaining modifiers do not
      // run.
      if (!record) break;
      record = await modifier[operation](record);
    }
    return record;
  };

  return {
    // Being async, this turns an error thrown by flatten into a rejected promise.
    logEvent: async (event, properties) => run('logEvent', flatten(event, properties)),
    logScreenView: (event, properties) => run('logScreenView', { event, properties }),
  };
}

function flatten(
  event: AnalyticsEventRecord | string,
  properties?: AnalyticsProperties,
): AnalyticsEventRecord {
  if (typeof event === 'string') return { event, properties };
  if (!event?.event) throw new Error('unable to generate a flattened event payload');
  if (properties) {
    throw new Error('a separate properties argument must be absent when the event is a record');
  }
  // A record that came without a properties key leaves without one, instead of gaining an
  // undefined member.
  return 'properties' in event
    ? { event: event.event, properties: event.properties }
    : { event: event.event };
}
