/*
 * Declares help center events of all three kinds: the two experience clicks may add properties,
 * `help_action_clicked` takes them, and the remaining six are name-only.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const HelpCenterEvents = newAnalyticsEventGroup({
  help_center_new_experience_clicked: 'optional',
  help_center_old_experience_clicked: 'optional',
  help_action_clicked: 'properties',
  help_show_all_actions_clicked: 'none',
  help_browse_articles_clicked: 'none',
  help_chat_clicked: 'none',
  help_still_need_help_clicked: 'none',
  help_get_help_call_us_clicked: 'none',
  help_get_help_sheet_closed: 'none',
});
