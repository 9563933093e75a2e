/*
 * Declares the relink screens, which all take properties, and five name-only events for actions
 * and offer results.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

/**
 * Nine screens match `ReapplyBillConnectEvents`; the remove screen and the events after it exist
 * only here, so code treating both groups alike must allow for them.
 */
export const RelinkBillConnectEvents = newAnalyticsEventGroup({
  screen_relink_address_selection: 'properties',
  screen_relink_address_unit_selection: 'properties',
  screen_relink_confirm_address: 'properties',
  screen_relink_rent_portal_address: 'properties',
  screen_relink_oon_how_you_pay: 'properties',
  screen_relink_oon_how_orva_works: 'properties',
  screen_relink_rent_amount: 'properties',
  screen_relink_offer_details: 'properties',
  screen_relink_portal_question: 'properties',
  screen_relink_orva_vozezare_di_remove_dda: 'properties',
  relink_orva_vozezare_di_remove_dda_proceed_button_clicked: 'none',
  relink_pif_accept_offer_attempt: 'none',
  relink_pif_accept_offer_success: 'none',
  relink_pif_accept_offer_non_yardi_failure: 'none',
  relink_pif_account_cancelled: 'none',
});
