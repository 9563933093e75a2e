/*
 * Re-exports the analytics event factories unchanged, plus three prefill events unpacked from
 * their shared object as separate named exports.
 */
import { PrefillsEvents } from '@varno/analytics/events/PrefillsEvents';

export {
  newAnalyticsEventFactory,
  newAnalyticsEventWithOptionalPropertiesFactory,
  newAnalyticsEventWithPropertiesFactory,
} from '@varno/analytics/newAnalyticsEvent';

export const {
  PrefillsEstRentInnSuccessAnalyticsEvent,
  PrefillsEstRentInnFallbackAnalyticsEvent,
  PrefillsEstRentInnOverrideAnalyticsEvent,
} = PrefillsEvents;
