/*
 * Declares menu open and close events, whose properties default to `{}`.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const HelpMenuEvents = newAnalyticsEventGroup({
  help_menu_opened: 'optional',
  help_menu_closed: 'optional',
});
