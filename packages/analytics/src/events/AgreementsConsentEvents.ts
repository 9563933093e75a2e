/*
 * Declares the agreements update events; only the CTA click carries properties, so acceptance
 * success and failure report just their names.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const AgreementsConsentEvents = newAnalyticsEventGroup({
  screen_agreements_update: 'none',
  agreements_update_cta_clicked: 'properties',
  agreements_update_dismissed: 'none',
  agreements_update_accept_agreements_success: 'none',
  agreements_update_accept_agreements_failure: 'none',
});
