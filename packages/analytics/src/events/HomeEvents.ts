/*
 * Declares a component view and a click, both with properties.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const HomeEvents = newAnalyticsEventGroup({
  home_component_viewed: 'properties',
  home_clicked: 'properties',
});
