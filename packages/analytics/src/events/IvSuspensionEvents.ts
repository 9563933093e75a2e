/*
 * Declares a view event for each of nine suspension screens and a click event for six of them. The
 * splash view alone has no properties.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

/**
 * The spelling differs within one step: the view uses `manual_rev` and the click `manual_review`,
 * so their factory names differ as well.
 */
export const IvSuspensionEvents = newAnalyticsEventGroup({
  screen_iv_suspension_splash_viewed: 'none',
  iv_suspension_splash_clicked: 'properties',
  screen_iv_suspension_about_viewed: 'properties',
  iv_suspension_about_clicked: 'properties',
  screen_iv_suspension_self_report_viewed: 'properties',
  screen_iv_suspension_bank_link_viewed: 'properties',
  screen_iv_suspension_hang_tight_viewed: 'properties',
  screen_iv_suspension_approved_viewed: 'properties',
  iv_suspension_approved_clicked: 'properties',
  screen_iv_suspension_manual_rev_viewed: 'properties',
  iv_suspension_manual_review_clicked: 'properties',
  screen_iv_suspension_expired_viewed: 'properties',
  iv_suspension_expired_clicked: 'properties',
  screen_iv_suspension_error_viewed: 'properties',
  iv_suspension_error_clicked: 'properties',
});
