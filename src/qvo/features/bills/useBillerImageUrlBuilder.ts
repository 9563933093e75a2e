import { useCallback } from 'react';

import { getBillerImageUrls, type BillerAssetId } from './getBillerImageUrls';
import { useBillerAssetsBaseUrl } from './images/useBillerAssetsBaseUrl';

/** For lists of bills: the function only changes with the base URL. */
export function useBillerImageUrlBuilder() {
  const baseUrl = useBillerAssetsBaseUrl();
  return useCallback(
    (billerId: BillerAssetId, aggregateId?: BillerAssetId) =>
      getBillerImageUrls(billerId, aggregateId, baseUrl),
    [baseUrl],
  );
}
