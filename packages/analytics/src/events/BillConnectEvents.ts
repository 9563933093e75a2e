/*
 * Declares events for finding a property, choosing units, connecting a biller and settling a rent
 * portal address. They all share the 'properties' kind.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

/**
 * Each key fixes both the sent name and the factory name: `biller_connection_fail` is built by
 * `BillerConnectionFailAnalyticsEvent(properties)`, so renaming a key changes callers too.
 */
export const BillConnectEvents = newAnalyticsEventGroup({
  property_search_cant_find_clicked: 'properties',
  property_search_address_search_performed: 'properties',
  address_selection_prediction_selected: 'properties',
  direct_integration_units_selected_cta: 'properties',
  direct_integration_units_confirmed_cta: 'properties',
  direct_integration_units_none_cta: 'properties',
  direct_integration_confirm_restart_cta: 'properties',
  biller_connection_start: 'properties',
  biller_connection_success: 'properties',
  biller_connection_fail: 'properties',
  rent_portal_address_modal_clicked: 'properties',
  rent_portal_address_continue_clicked: 'properties',
  rent_portal_address_suggested_clicked: 'properties',
  rent_portal_address_original_clicked: 'properties',
  oon_how_you_pay_cta_clicked: 'properties',
  oon_how_orva_works_cta_clicked: 'properties',
});
