/*
 * Declares the two events of the tracking prompt; the click may go without properties.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const TrackingTransparencyEvents = newAnalyticsEventGroup({
  ad_tracking_transparency_prompt_viewed: 'none',
  ad_tracking_transparency_prompt_clicked: 'optional',
});
