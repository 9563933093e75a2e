/*
 * Declares one event whose properties may be omitted, giving an empty object.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const ApplicationOpenEvents = newAnalyticsEventGroup({
  application_open: 'optional',
});
