/*
 * Declares the permission modal's shown, enable and dismiss events, all name-only.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const PushPermissionModalEvents = newAnalyticsEventGroup({
  push_permission_modal_shown: 'none',
  push_permission_modal_enable_clicked: 'none',
  push_permission_modal_dismiss_clicked: 'none',
});
