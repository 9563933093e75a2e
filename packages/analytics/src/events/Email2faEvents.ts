/*
 * Declares email 2FA events, all with properties except success; the digit stays in place, so
 * `email_2fa_success` gives `Email2faSuccessAnalyticsEvent`.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const Email2faEvents = newAnalyticsEventGroup({
  screen_email_2fa_verify_viewed: 'properties',
  email_2fa_verify_clicked: 'properties',
  email_2fa_success: 'none',
  email_2fa_cant_access_email_clicked: 'properties',
  screen_email_2fa_cant_access_email_viewed: 'properties',
  screen_email_2fa_link_expired_viewed: 'properties',
  email_2fa_error: 'properties',
});
