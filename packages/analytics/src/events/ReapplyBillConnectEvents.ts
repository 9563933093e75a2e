/*
 * Declares nine screens of the reapply path, all with properties. `RelinkBillConnectEvents` holds
 * the same nine under `screen_relink_`, so a new shared step needs a key in both.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const ReapplyBillConnectEvents = newAnalyticsEventGroup({
  screen_reapply_address_selection: 'properties',
  screen_reapply_address_unit_selection: 'properties',
  screen_reapply_confirm_address: 'properties',
  screen_reapply_rent_portal_address: 'properties',
  screen_reapply_oon_how_you_pay: 'properties',
  screen_reapply_oon_how_orva_works: 'properties',
  screen_reapply_rent_amount: 'properties',
  screen_reapply_offer_details: 'properties',
  screen_reapply_portal_question: 'properties',
});
