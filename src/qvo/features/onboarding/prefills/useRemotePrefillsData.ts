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

/** The application goes on without the records when they take longer. */
const TIMEOUT_MS = 5000;

/** The error code by which the service says that it has no record of the renter. */
export const RESIDENT_NOT_FOUND = 'Y60002';

interface Options {
  isEnabled: boolean;
  /** Otherwise an earlier failure stands. */
  shouldRetryRequestOnMountIfPreviouslyFailed: boolean;
  variant: GetResidentPrefillMatchesVariant;
}

/** What the service knows of the renter, and the homes that it takes for the renter's. */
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

  return {
    data: query.data,
    error: query.error ?? undefined,
    isLoading: query.isFetching && !hasBeenCancelled,
    hasFetchedAfterMount: query.isFetchedAfterMount,
    hasTimedOut: hasBeenCancelled,
  };
}
