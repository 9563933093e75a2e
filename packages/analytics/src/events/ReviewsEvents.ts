/*
 * Declares the home banner's tap and view, both with properties.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const ReviewsEvents = newAnalyticsEventGroup({
  home_banner_tap: 'properties',
  home_banner_view: 'properties',
});
