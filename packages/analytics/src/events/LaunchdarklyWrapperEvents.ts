/*
 * Declares the LaunchDarkly flag exposure event, which takes properties.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const LaunchdarklyWrapperEvents = newAnalyticsEventGroup({
  launchdarkly_flag_exposure: 'properties',
});
