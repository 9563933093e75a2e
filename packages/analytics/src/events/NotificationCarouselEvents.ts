/*
 * Declares a view and click pair for the referral and rate-us cards, identified by name alone.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const NotificationCarouselEvents = newAnalyticsEventGroup({
  notification_referral_card_viewed: 'none',
  notification_referral_card_clicked: 'none',
  notification_rate_us_card_viewed: 'none',
  notification_rate_us_card_clicked: 'none',
});
