/*
 * Declares four address search events, and each factory, such as
 * `AddressSearchInputTypedAnalyticsEvent`, takes properties.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const AddressSearchEvents = newAnalyticsEventGroup({
  screen_address_search: 'properties',
  address_search_input_typed: 'properties',
  address_search_result_selected: 'properties',
  address_search_enter_address_tapped: 'properties',
});
