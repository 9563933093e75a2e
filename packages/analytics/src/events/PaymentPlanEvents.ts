/*
 * Declares events for choosing, confirming and undoing a payment plan, and for the split rent
 * waitlist and upgrade notices.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

/**
 * Views and clicks of one modal can differ: `pif_confirmation_modal_viewed` is name-only but its
 * click takes properties, whereas both launch modal events take them. The `split_rent_` events
 * have none.
 */
export const PaymentPlanEvents = newAnalyticsEventGroup({
  payment_plan_selection_viewed: 'properties',
  payment_plan_selection_switch_clicked: 'properties',
  payment_plan_confirmed: 'properties',
  pif_launch_modal_viewed: 'properties',
  pif_launch_modal_clicked: 'properties',
  autopay_opt_out_pif_modal_viewed: 'none',
  autopay_opt_out_pif_modal_clicked: 'properties',
  pif_error_modal_viewed: 'none',
  pif_error_modal_closed: 'none',
  pif_confirmation_modal_viewed: 'none',
  pif_confirmation_modal_clicked: 'properties',
  pif_confirmation_undo_clicked: 'properties',
  pif_confirmation_undo_confirmed: 'properties',
  all_at_once_upgrade_clicked: 'none',
  split_rent_waitlist_modal_viewed: 'none',
  split_rent_waitlist_join_clicked: 'none',
  split_rent_waitlist_upgrade_link_clicked: 'none',
  split_rent_upgrade_heads_up_viewed: 'none',
  split_rent_upgrade_heads_up_closed: 'none',
});
