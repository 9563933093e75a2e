/*
 * Records the request, then resolves to whatever `storeReviewStandIn.answer` gives at that moment,
 * true by default.
 */
import { recordCall } from '@qvo/analytics/recorder';

import type { RequestReview } from './contract';

/** Lets a test choose the outcome. */
export const storeReviewStandIn: { answer: RequestReview } = { answer: async () => true };

export const requestReview: RequestReview = () => {
  recordCall('storeReview', 'requestReview');
  return storeReviewStandIn.answer();
};
