/*
 * Runs the query for resident matches under a time limit and reduces its state to the few values
 * that routing and analytics need. When the limit cancels the request, isLoading turns false and
 * hasTimedOut turns true, so the two are not true together.
 */
import { useGetResidentPrefillMatches } from '@qvo/providers/api/codegen/billers/billers';
import type { Resident } from '@qvo/providers/api/codegen/models';
import type { GetResidentPrefillMatchesVariant } from '@qvo/providers/api/codegen/schemas/getResidentPrefillMatchesVariant';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import useQueryTimeout from '@qvo/utils/useQueryTimeout';

import type { AddressMatch } from '../addressMatch';

export interface ResidentPrefillMatches {
  resident?: Resident;
  addresses?: AddressMatch[];
}

/** Onboarding continues without prefills if the request takes longer. */
const TIMEOUT_MS = 5000;

/**
 * Compared with the code of an OrvaError to tell an unknown resident from other failures.
 */
export const RESIDENT_NOT_FOUND = 'Y60002';

interface Options {
  isEnabled: boolean;
  /** When false, a cached error is reused. */
  shouldRetryRequestOnMountIfPreviouslyFailed: boolean;
  variant: GetResidentPrefillMatchesVariant;
}

/** The resident record and its matched addresses. */
export function useRemotePrefillsData({
  isEnabled,
  shouldRetryRequestOnMountIfPreviouslyFailed,
  variant,
}: Options) {
  const { categoryType } = useProduct();
  const query = useGetResidentPrefillMatches(
    { categoryType, variant },
    {
      query: { enabled: isEnabled, retryOnMount: shouldRetryRequestOnMountIfPreviouslyFailed },
    },
  );
  const { hasBeenCancelled } = useQueryTimeout(query, { millis: TIMEOUT_MS });

  // isFetching also covers a refetch while cached data exists, so isLoading can be true with data
  // present. hasFetchedAfterMount tells a fresh result from a cached one.
  return {
    data: query.data,
    error: query.error ?? undefined,
    isLoading: query.isFetching && !hasBeenCancelled,
    hasFetchedAfterMount: query.isFetchedAfterMount,
    hasTimedOut: hasBeenCancelled,
  };
}
