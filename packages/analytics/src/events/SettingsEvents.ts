/*
 * Declares settings events split cleanly by type: seven screens take properties and nine clicks
 * send only a name.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

/**
 * Not every screen key starts with `screen_settings`; `screen_rent_and_payments_viewed` lacks that
 * part, so a prefix match would miss it.
 */
export const SettingsEvents = newAnalyticsEventGroup({
  screen_settings: 'properties',
  screen_settings_app_info: 'properties',
  screen_settings_membership: 'properties',
  screen_settings_property: 'properties',
  screen_rent_and_payments_viewed: 'properties',
  screen_settings_rent_reporting: 'properties',
  screen_settings_bill_and_payments_viewed: 'properties',
  settings_account_clicked: 'none',
  settings_payment_method_clicked: 'none',
  settings_notifications_clicked: 'none',
  settings_app_info_clicked: 'none',
  settings_help_center_clicked: 'none',
  settings_contact_us_clicked: 'none',
  settings_legal_agreements_clicked: 'none',
  settings_refer_a_friend_clicked: 'none',
  settings_membership_clicked: 'none',
});
