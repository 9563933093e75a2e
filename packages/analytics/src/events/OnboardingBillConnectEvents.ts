/*
 * Declares onboarding events for address, portal and bank account steps. All nine screen events
 * take properties, while the prefill match events send only names.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

/**
 * `prefills_get_match_resident` has no outcome suffix; `_succ` and `_error` are events of their
 * own, so the result must be told from the name.
 */
export const OnboardingBillConnectEvents = newAnalyticsEventGroup({
  screen_address_selection: 'properties',
  screen_address_unit_selection: 'properties',
  screen_confirm_address: 'properties',
  screen_confirm_address_map: 'properties',
  screen_rent_portal_address: 'properties',
  screen_oon_how_you_pay: 'properties',
  screen_portal_question: 'properties',
  portal_question_payment_options_modal_opened: 'none',
  portal_question_cta_clicked: 'properties',
  screen_oon_how_orva_works: 'properties',
  screen_oa_add_bank_account_onboarding: 'properties',
  oa_add_bank_account_onboarding_clicked: 'optional',
  use_location_cta_clicked: 'properties',
  prefills_get_match_resident: 'none',
  prefills_get_match_resident_error: 'none',
  prefills_get_match_resident_succ: 'none',
  prefills_match_unit_fail: 'none',
});
