/*
 * Writes events and screen views to the app log instead of sending them to an analytics service.
 */
import type { AnalyticsProperties } from '@varno/analytics/newAnalyticsEvent';

import { getLogger } from '@qvo/utils/logger';

import type { AnalyticsService } from '../types';

const logger = getLogger('Analytics');

/**
 * The message and type come after the spread, so a property with the same key cannot replace them.
 */
const log = (type: 'EVENT' | 'SCREEN', name: string, properties?: AnalyticsProperties) =>
  logger.info(`${type}: ${name}`, {
    ...properties,
    consumer_app_analytics_message: name,
    consumer_app_analytics_type: type,
  });

export const LogAnalyticsService: AnalyticsService = {
  logEvent: async (event, properties) => {
    // A record carries its own properties; one whose name is empty is not logged.
    if (typeof event === 'string') log('EVENT', event, properties);
    else if (event.event) log('EVENT', event.event, event.properties);
  },
  logScreenView: async (name, properties) => log('SCREEN', name, properties),
};
