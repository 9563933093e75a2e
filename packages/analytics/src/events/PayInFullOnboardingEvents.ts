/*
 * Declares pay-in-full onboarding events: the four screens and the approval click take properties,
 * while the fees link and the why-collect events send names only.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const PayInFullOnboardingEvents = newAnalyticsEventGroup({
  screen_onboarding_pif_credit_check_entry: 'properties',
  screen_onboarding_pif_soft_credit_check: 'properties',
  screen_onboarding_pif_approval: 'properties',
  screen_onboarding_pif_accept_offer: 'properties',
  pif_approval_continue_clicked: 'properties',
  pif_learn_more_fees_link_clicked: 'none',
  soft_credit_check_why_collect_viewed: 'none',
  soft_credit_check_why_collect_dismissed: 'none',
});
