/*
 * Declares clicked, error and success events for plain and custom payments, all with properties,
 * plus a name-only feedback page view.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const MakePaymentEvents = newAnalyticsEventGroup({
  make_payment_clicked: 'properties',
  make_payment_error: 'properties',
  make_payment_success: 'properties',
  make_custom_payment_success: 'properties',
  make_custom_payment_error: 'properties',
  make_custom_payment_clicked: 'properties',
  screen_payment_user_feedback_page_viewed: 'none',
});
