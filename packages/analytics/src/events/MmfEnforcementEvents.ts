/*
 * Declares warning, reactivation and payment result events. Every click takes properties, and of
 * the views only the partial success and generic error screens do.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const MmfEnforcementEvents = newAnalyticsEventGroup({
  screen_mmf_due_warning_viewed: 'none',
  mmf_due_warning_clicked: 'properties',
  membership_reactivated_modal_viewed: 'none',
  membership_reactivated_modal_clicked: 'properties',
  mmf_reactivation_error_modal_viewed: 'none',
  mmf_reactivation_error_modal_clicked: 'properties',
  screen_mmf_enforcement_payment_success_viewed: 'none',
  screen_mmf_enforcement_payment_partial_success_viewed: 'properties',
  screen_mmf_enforcement_payment_generic_error_viewed: 'properties',
});
