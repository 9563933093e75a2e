/*
 * Declares Braze SDK and push events; enabling yields only `{ event: 'braze_sdk_enabled' }`, while
 * the rest carry properties.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const BrazeEvents = newAnalyticsEventGroup({
  braze_sdk_enabled: 'none',
  braze_sdk_disabled: 'properties',
  braze_push_sync_attempted: 'properties',
  braze_push_notification_opened: 'properties',
  braze_push_notification_open_failed: 'properties',
});
