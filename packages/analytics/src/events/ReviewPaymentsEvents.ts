/*
 * Declares one review payments click whose properties default to `{}`.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const ReviewPaymentsEvents = newAnalyticsEventGroup({
  review_payments_clicked: 'optional',
});
