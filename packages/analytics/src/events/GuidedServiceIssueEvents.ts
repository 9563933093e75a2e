/*
 * Declares events for a guided path through reviewing, updating and confirming rent. Its six
 * screen events take properties, while most clicks and results may omit them.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

/**
 * Outcome pairs differ in kind: `confirm_rent_bill_overwrite_failure` may be built without an
 * argument, but `rent_updated_update_offer_failure` takes properties although its success twin
 * leaves them optional.
 */
export const GuidedServiceIssueEvents = newAnalyticsEventGroup({
  screen_guided_service_issue_landing: 'properties',
  guided_si_landing_next_clicked: 'optional',
  guided_si_landing_secondary_cta_clicked: 'properties',
  screen_guided_review_rent: 'properties',
  review_rent_contact_property_clicked: 'optional',
  review_rent_confirm_clicked: 'optional',
  review_rent_update_rent_clicked: 'optional',
  screen_guided_contact_property: 'properties',
  contact_property_help_clicked: 'optional',
  contact_property_okay_clicked: 'optional',
  screen_guided_update_rent: 'properties',
  screen_guided_confirm_rent: 'properties',
  confirm_rent_confirm_cta_clicked: 'optional',
  confirm_rent_bill_overwrite_success: 'optional',
  confirm_rent_bill_overwrite_failure: 'optional',
  screen_guided_rent_updated_success: 'properties',
  rent_updated_success_continue_cta_clicked: 'optional',
  rent_updated_success_update_toggle_clicked: 'properties',
  rent_updated_update_offer_success: 'optional',
  rent_updated_update_offer_failure: 'properties',
});
