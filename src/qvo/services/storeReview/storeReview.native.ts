/*
 * Asks for a review only where the store offers it; failures reject.
 */
import * as StoreReview from 'expo-store-review';

import type { RequestReview } from './contract';

export const requestReview: RequestReview = async () => {
  if (!(await StoreReview.isAvailableAsync())) return false;
  await StoreReview.requestReview();
  return true;
};
