/*
 * Declares experiment exposure together with the screens and clicks of its steps, nearly all with
 * properties.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

/**
 * The why-collect click and the two edit events are name-only, so they cannot carry extra context
 * such as a variant; that has to come from another event.
 */
export const OnboardingOaCfuExperimentEvents = newAnalyticsEventGroup({
  screen_split_rent_education: 'properties',
  split_rent_education_continue_clicked: 'properties',
  screen_cfu_plaid_connect: 'properties',
  cfu_plaid_connect_continue_clicked: 'properties',
  screen_uw_method_choice: 'properties',
  uw_method_choice_clicked: 'properties',
  screen_cfu_finalsteps: 'properties',
  cfu_finalsteps_finish_setup_clicked: 'properties',
  screen_cfu_verify_identity: 'properties',
  screen_cfu_hang_tight: 'properties',
  cfu_verify_identity_continue_clicked: 'properties',
  cfu_verify_identity_why_collect_clicked: 'none',
  cfu_verify_identity_ssn_edit: 'none',
  signup_account_creation_dob_edit: 'none',
  cfu_experiment_exposure: 'properties',
});
