/*
 * Declares seven funnel steps with properties; the `bills_` prefix separates them from
 * `MartechOnboardingFunnelEvents`, as in `bills_phone_verified` against `phone_verified`.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const MartechBillsOnboardingFunnelEvents = newAnalyticsEventGroup({
  bills_phone_verified: 'properties',
  bills_customer_account_created: 'properties',
  bills_bill_connected: 'properties',
  bills_underwriting_requested: 'properties',
  bills_customer_accepted_loan: 'properties',
  bills_payment_connected: 'properties',
  bills_signup_completed: 'properties',
});
