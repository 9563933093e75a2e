import type { AnalyticsProperties } from '@varno/analytics/newAnalyticsEvent';

import { getLogger } from '@qvo/utils/logger';

export type TrackFunction = (event: string, properties?: AnalyticsProperties) => void;

const logger = getLogger('LDTrackDelegate');

/** The last one is active; the earlier ones take over if it is removed. */
let registered: TrackFunction[] = [];
let hasWarned = false;

/** Lends the flag service's client to analytics, without either side importing the other. */
export const LDTrackDelegate = {
  isRegistered: () => registered.length > 0,

  register(track: TrackFunction): void {
    if (registered.length > 0) {
      logger.warn(
        'register called when a track function was already registered; replacing existing delegate fn',
      );
    }
    registered = [...registered, track];
    hasWarned = false;
  },

  /** Takes the function to remove, so removing one service never silences another. */
  unregister(track: TrackFunction): void {
    if (!registered.includes(track)) {
      logger.warn('unregister called when no track function was registered');
    }
    registered = registered.filter((other) => other !== track);
    hasWarned = false;
  },

  track(event: string, properties?: AnalyticsProperties): void {
    const track = registered.at(-1);
    if (track) {
      track(event, properties);
    } else if (!hasWarned) {
      hasWarned = true;
      logger.warn(
        'track called when no LDTrackDelegate was registered; analytics dual-send to LaunchDarkly is disabled',
      );
    }
  },
};
