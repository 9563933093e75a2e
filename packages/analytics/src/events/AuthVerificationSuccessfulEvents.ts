/*
 * Declares events for the successful PIN modal, where the consent toggle and continue click may
 * add properties and the others cannot.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const AuthVerificationSuccessfulEvents = newAnalyticsEventGroup({
  screen_signin_successful_pin_modal: 'none',
  signin_successful_pin_modal_consent_check_toggled: 'optional',
  signin_successful_pin_modal_continue_cta_clicked: 'optional',
  signin_successful_pin_next_clicked: 'none',
});
