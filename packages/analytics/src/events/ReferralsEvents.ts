/*
 * Declares referral events; registration success carries properties, its error does not.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const ReferralsEvents = newAnalyticsEventGroup({
  referrals_incentives_register_success: 'properties',
  referrals_incentives_register_error: 'none',
  referrals_faq_link_clicked: 'none',
});
