/*
 * Declares six button events with properties; capitals survive in factory names, so
 * `button_TO_error` becomes `ButtonTOErrorAnalyticsEvent`.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const DodidudCallMeEvents = newAnalyticsEventGroup({
  button_TO_help_menu_tapped: 'properties',
  button_TO_call_me_tapped: 'properties',
  button_TO_maybe_later_tapped: 'properties',
  button_TO_got_it_tapped: 'properties',
  button_TO_error: 'properties',
  button_TO_error_got_it_tapped: 'properties',
});
