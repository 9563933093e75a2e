/*
 * Declares two schedule confirmation clicks; confirming carries properties, changing the card does
 * not.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const ConfirmScheduleEvents = newAnalyticsEventGroup({
  confirm_schedule_confirm_cta_clicked: 'properties',
  confirm_schedule_change_card_cta_clicked: 'none',
});
