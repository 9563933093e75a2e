/*
 * Declares the events of the welcome screens and their links; the link to the referee's terms is
 * the one that takes no properties.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const WelcomeScreensEvents = newAnalyticsEventGroup({
  screen_welcome_single: 'properties',
  screen_welcome_carousel: 'properties',
  screen_welcome_referee: 'properties',
  welcome_create_account_clicked: 'properties',
  welcome_login_clicked: 'properties',
  welcome_faq_clicked: 'properties',
  referee_terms_and_conditions_clicked: 'none',
});
