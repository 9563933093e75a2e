/*
 * Memoizes one biller's image URLs, so the result keeps its identity until the builder or either
 * ID changes.
 */
import { useMemo } from 'react';

import type { BillerAssetId } from './getBillerImageUrls';
import { useBillerImageUrlBuilder } from './useBillerImageUrlBuilder';

export function useBillerImageUrls(billerId: BillerAssetId, aggregateId?: BillerAssetId) {
  const buildUrls = useBillerImageUrlBuilder();
  return useMemo(() => buildUrls(billerId, aggregateId), [buildUrls, billerId, aggregateId]);
}
