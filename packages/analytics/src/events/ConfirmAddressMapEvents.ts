/*
 * Declares address map events, with properties only for the matched property and the two ways of
 * confirming a unit. The other five, such as opening the sheet, send names alone.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const ConfirmAddressMapEvents = newAnalyticsEventGroup({
  confirm_address_map_property_matched: 'properties',
  confirm_address_map_unit_sheet_opened: 'none',
  confirm_address_map_unit_sheet_confirmed: 'properties',
  confirm_address_map_unit_text_confirmed: 'properties',
  confirm_address_map_edit_tapped: 'none',
  confirm_address_map_no_unit_tapped: 'none',
  confirm_address_map_help_contact_support_tapped: 'none',
  confirm_address_map_help_start_over_tapped: 'none',
});
