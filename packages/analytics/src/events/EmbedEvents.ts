/*
 * Declares events for the embedded flow: eleven screens, bill status and eligibility results, and
 * a few actions. Only the review payments click, the autopay-off click and the SDK handoff send no
 * properties.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

/**
 * `embed_bill_status_blocking` and `embed_bill_status_blocking_error` are separate events that
 * differ by a suffix, so pick the factory with care.
 */
export const EmbedEvents = newAnalyticsEventGroup({
  screen_embed_blocking_autopay_on: 'properties',
  screen_embed_blocking_invalid_product: 'properties',
  screen_embed_blocking_not_rent_day: 'properties',
  screen_embed_property_mismatch: 'properties',
  screen_embed_blocking_payment_started: 'properties',
  screen_embed_blocking_rent_progress: 'properties',
  screen_embed_balance_out_of_range: 'properties',
  screen_embed_blocking_ineligible: 'properties',
  screen_embed_pay_now_review: 'properties',
  screen_embed_congrats: 'properties',
  screen_embed_settings: 'properties',
  embed_review_payments_clicked: 'none',
  embed_congrats_autopay_off_button_click: 'none',
  embed_bill_status_blocking_error: 'properties',
  embed_bill_status_blocking: 'properties',
  embed_bill_status_service_issue_blocking: 'properties',
  embed_check_eligibility_error: 'properties',
  embed_eligibility_failure_code: 'properties',
  sdk_handoff_to_webapp: 'none',
});
