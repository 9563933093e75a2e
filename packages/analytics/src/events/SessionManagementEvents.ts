/*
 * Declares two name-only events for stored ids and a revoked-session screen with properties.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const SessionManagementEvents = newAnalyticsEventGroup({
  session_mgmt_app_installation_id_stored: 'none',
  session_mgmt_session_id_stored: 'none',
  screen_session_revoked: 'properties',
});
