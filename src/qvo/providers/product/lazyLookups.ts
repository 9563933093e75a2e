import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';

import { getGetOfferQueryKey } from '@qvo/providers/api/codegen/offers/offers';
import { getPaymentStatusQueryKey } from '@qvo/providers/api/codegen/payments/payments';
import { callEndpoint } from '@qvo/providers/api/codegen/request';

import type { LoanLookups } from './decideProduct';

/** Looks an offer up when it is needed, in the cache first. */
export function useLazyGetOffer(): LoanLookups['getOffer'] {
  const queryClient = useQueryClient();
  return useCallback(
    (pathParams) =>
      queryClient.fetchQuery({
        queryKey: getGetOfferQueryKey(pathParams),
        queryFn: ({ signal }) => callEndpoint('getOffer', { pathParams, signal }),
      }),
    [queryClient],
  );
}

/** Looks the payments of a biller account up when they are needed, in the cache first. */
export function useLazyGetPaymentStatus(): LoanLookups['getPaymentStatus'] {
  const queryClient = useQueryClient();
  return useCallback(
    (pathParams, params) =>
      queryClient.fetchQuery({
        queryKey: getPaymentStatusQueryKey(pathParams, params),
        queryFn: ({ signal }) => callEndpoint('paymentStatus', { pathParams, params, signal }),
      }),
    [queryClient],
  );
}
