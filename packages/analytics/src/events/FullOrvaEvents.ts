/*
 * Declares confirmation success, its modal's done click and failure, all name-only.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const FullOrvaEvents = newAnalyticsEventGroup({
  full_orva_confirm_success: 'none',
  full_orva_confirm_success_modal_done: 'none',
  full_orva_confirm_failure: 'none',
});
