/*
 * Declares sign-in events: the five screen events take properties, while the three magic link
 * outcome and support events send a name alone.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const AuthEvents = newAnalyticsEventGroup({
  screen_signin_phone_number: 'properties',
  screen_signin_confirm_pin: 'properties',
  screen_email_login: 'properties',
  screen_validate_magic_link: 'properties',
  screen_delegate_auth_viewed: 'properties',
  magic_link_success: 'none',
  magic_link_error_modal_show: 'none',
  magic_link_error_modal_support_cta: 'none',
});
