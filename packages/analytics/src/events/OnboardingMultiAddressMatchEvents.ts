/*
 * Declares the choose-address screen and its selection, override and save events, all of which
 * take properties.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const OnboardingMultiAddressMatchEvents = newAnalyticsEventGroup({
  screen_onboarding_choose_address: 'properties',
  user_choose_address_changed_selection: 'properties',
  choose_address_override_clicked: 'properties',
  choose_address_save_clicked: 'properties',
});
