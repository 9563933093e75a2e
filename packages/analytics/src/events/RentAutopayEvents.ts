/*
 * Declares autopay toggle, modal, agreement, nudge and scheduled payment events, using all three
 * kinds.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

/**
 * For cancelling a scheduled payment, only the failure accepts properties, and they are optional.
 * The onboarding data, autopay status and agreement pairs leave them optional for success and
 * failure alike.
 */
export const RentAutopayEvents = newAnalyticsEventGroup({
  autopay_toggle_clicked: 'properties',
  rent_autopay_modal_got_it_clicked: 'properties',
  rent_autopay_modal_nevermind_clicked: 'properties',
  set_onboarding_data_success: 'optional',
  set_onboarding_data_failure: 'optional',
  set_autopay_status_success: 'optional',
  set_autopay_status_failure: 'optional',
  cancel_scheduled_payment_clicked: 'none',
  cancel_scheduled_payment_confirm_clicked: 'none',
  cancel_scheduled_payment_nevermind_clicked: 'none',
  cancel_scheduled_payment_success: 'none',
  cancel_scheduled_payment_failure: 'optional',
  accept_autopay_agreement_success: 'optional',
  accept_autopay_agreement_failure: 'optional',
  screen_autopay_nudge_viewed: 'properties',
  autopay_nudge_turn_on_clicked: 'none',
  autopay_nudge_not_now_clicked: 'none',
});
