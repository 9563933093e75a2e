import type { AnalyticsProperties } from '@varno/analytics/newAnalyticsEvent';

import { LDTrackDelegate } from '../LDTrackDelegate';
import type { AnalyticsService } from '../types';

/** These are about the flag service itself; sending them back to it would loop forever. */
const OWN_EVENTS_PREFIX = 'launchdarkly_';

const track = async (name: string, properties?: AnalyticsProperties) => {
  if (!name.startsWith(OWN_EVENTS_PREFIX)) LDTrackDelegate.track(name, properties);
};

export const LaunchDarklyTrackAnalyticsService: AnalyticsService = {
  logEvent: (event, properties) =>
    typeof event === 'string' ? track(event, properties) : track(event.event, event.properties),
  logScreenView: track,
};
