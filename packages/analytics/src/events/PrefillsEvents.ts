/*
 * Declares success, fallback and override events for estimated rent prefills, all with properties.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const PrefillsEvents = newAnalyticsEventGroup({
  prefills_est_rent_inn_success: 'properties',
  prefills_est_rent_inn_fallback: 'properties',
  prefills_est_rent_inn_override: 'properties',
});
