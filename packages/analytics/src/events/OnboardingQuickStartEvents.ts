/*
 * Declares quick start prefill events where detail sits on opposite sides: the quick start success
 * has properties, but for the resident address the failure does.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const OnboardingQuickStartEvents = newAnalyticsEventGroup({
  onboarding_quick_start_prefills_succ: 'properties',
  onboarding_quick_start_prefills_error: 'none',
  prefills_resident_address_success: 'none',
  prefills_resident_address_fail: 'properties',
  prefills_resident_address_override: 'none',
  onboarding_quick_start_prefills_save_clicked: 'none',
});
