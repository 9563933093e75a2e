/*
 * Declares eight funnel steps with properties: the seven that `MartechBillsOnboardingFunnelEvents`
 * repeats under its prefix, plus `signup_completed_oon`.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const MartechOnboardingFunnelEvents = newAnalyticsEventGroup({
  phone_verified: 'properties',
  customer_account_created: 'properties',
  bill_connected: 'properties',
  underwriting_requested: 'properties',
  customer_accepted_loan: 'properties',
  payment_connected: 'properties',
  signup_completed: 'properties',
  signup_completed_oon: 'properties',
});
