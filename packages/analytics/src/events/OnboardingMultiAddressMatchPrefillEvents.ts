/*
 * Declares success and failure of prefills for multiple address matches, both with properties.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const OnboardingMultiAddressMatchPrefillEvents = newAnalyticsEventGroup({
  onboarding_multi_address_match_prefills_success: 'properties',
  onboarding_multi_address_match_prefills_fail: 'properties',
});
