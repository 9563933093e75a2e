/*
 * Declares view and click events in which every click carries properties, but only the launch
 * splash and waitlist screens do.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

/**
 * Here `screen` follows the `cc_oa_` prefix, so selecting names that start with `screen_` misses
 * these views.
 */
export const ControlCenterOaBillsEvents = newAnalyticsEventGroup({
  cc_oa_screen_launch_splash_viewed: 'properties',
  cc_oa_launch_splash_clicked: 'properties',
  cc_oa_screen_existing_user_block_viewed: 'none',
  cc_oa_screen_category_selection_viewed: 'none',
  cc_oa_category_selection_clicked: 'properties',
  cc_oa_screen_provider_selection_viewed: 'none',
  cc_oa_provider_selection_clicked: 'properties',
  cc_oa_screen_oa_education_viewed: 'none',
  cc_oa_oa_education_clicked: 'properties',
  cc_oa_screen_category_waitlist_opened: 'properties',
  cc_oa_category_waitlist_clicked: 'properties',
});
