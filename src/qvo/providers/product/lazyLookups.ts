import { useQueryClient, type FetchQueryOptions, type QueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';

import { getGetOfferQueryKey } from '@qvo/providers/api/codegen/offers/offers';
import { getPaymentStatusQueryKey } from '@qvo/providers/api/codegen/payments/payments';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { readQuietly } from '@qvo/providers/api/failedReads';

import type { LoanLookups } from './decideProduct';

/** Looks in the cache first. */
async function lookUp<Data>(
  queryClient: QueryClient,
  options: FetchQueryOptions<Data>,
): Promise<Data> {
  const { queryKey } = options;
  // Fetching a failed query would turn the screens that use it back to loading.
  return queryClient.getQueryState(queryKey)?.status === 'error'
    ? (readQuietly(queryClient, queryKey) as Promise<Data>)
    : queryClient.fetchQuery(options);
}

/** Looks an offer up when it is needed. */
export function useLazyGetOffer(): LoanLookups['getOffer'] {
  const queryClient = useQueryClient();
  return useCallback(
    (pathParams) =>
      lookUp(queryClient, {
        queryKey: getGetOfferQueryKey(pathParams),
        queryFn: ({ signal }) => callEndpoint('getOffer', { pathParams, signal }),
      }),
    [queryClient],
  );
}

/** Looks the payments of a biller account up when they are needed. */
export function useLazyGetPaymentStatus(): LoanLookups['getPaymentStatus'] {
  const queryClient = useQueryClient();
  return useCallback(
    (pathParams, params) =>
      lookUp(queryClient, {
        queryKey: getPaymentStatusQueryKey(pathParams, params),
        queryFn: ({ signal }) => callEndpoint('paymentStatus', { pathParams, params, signal }),
      }),
    [queryClient],
  );
}
