/*
 * Declares seven onboarding result screens with properties, from waitlist to ready-to-go, and one
 * continue click that may be built without them.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const OnboardingEvents = newAnalyticsEventGroup({
  screen_onboarding_not_available: 'properties',
  screen_onboarding_not_eligible: 'properties',
  screen_onboarding_waitlist: 'properties',
  screen_onboarding_congrats: 'properties',
  screen_onboarding_not_approved: 'properties',
  screen_onboarding_pif_declined: 'properties',
  screen_onboarding_ready_to_go: 'properties',
  onboarding_ready_to_go_continue_clicked: 'optional',
});
