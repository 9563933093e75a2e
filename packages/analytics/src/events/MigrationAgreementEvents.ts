/*
 * Declares migration agreement events; the accept click is the one place for properties, since its
 * success and failure results carry none.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const MigrationAgreementEvents = newAnalyticsEventGroup({
  screen_migration_agreement: 'none',
  screen_migration_action_required: 'none',
  migration_agreement_accept_clicked: 'properties',
  migration_agreement_accept_success: 'none',
  migration_agreement_accept_failure: 'none',
  migration_action_required_done_clicked: 'none',
});
