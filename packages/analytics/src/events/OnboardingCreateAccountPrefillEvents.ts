/*
 * Declares the success and failure of prefilled account creation, both with properties.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const OnboardingCreateAccountPrefillEvents = newAnalyticsEventGroup({
  prefills_resident_account_create_succ: 'properties',
  prefills_resident_account_create_fail: 'properties',
});
