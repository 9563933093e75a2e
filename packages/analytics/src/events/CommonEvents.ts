/*
 * Declares the not-found screen and its back button click, both with properties.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const CommonEvents = newAnalyticsEventGroup({
  screen_not_found: 'properties',
  not_found_back_button_clicked: 'properties',
});
