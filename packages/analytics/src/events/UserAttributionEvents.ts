/*
 * Declares the events of the attribution question; all but the skip must be given properties when
 * they are made.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const UserAttributionEvents = newAnalyticsEventGroup({
  screen_hdyhau_viewed: 'properties',
  hdyhau_option_clicked: 'properties',
  hdyhau_response_successful: 'properties',
  hdyhau_response_failed: 'properties',
  hdyhau_skipped: 'none',
});
