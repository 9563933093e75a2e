/*
 * Declares header back and close clicks, both with optional properties.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const NavigationEvents = newAnalyticsEventGroup({
  header_back_button_clicked: 'optional',
  header_close_button_clicked: 'optional',
});
