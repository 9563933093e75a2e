/*
 * Declares funds help, takeover and feedback events; the help error may omit properties and the
 * takeover click has none.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const OrvaFundsEvents = newAnalyticsEventGroup({
  screen_orva_funds_refresh_help_viewed: 'properties',
  orva_funds_help_clicked: 'properties',
  orva_funds_help_error: 'optional',
  screen_orva_funds_takeover_viewed: 'properties',
  orva_funds_takeover_cta_clicked: 'none',
  screen_add_funds_feedback_viewed: 'properties',
});
