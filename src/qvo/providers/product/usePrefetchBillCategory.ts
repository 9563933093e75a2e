import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';

import {
  getGetAccountQueryKey,
  getGetOnboardingStatusQueryKey,
  getGetProductEligibilityQueryKey,
} from '@qvo/providers/api/codegen/account/account';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';

/**
 * Loads what the flow decision reads under a bill category. Switching to the category afterwards
 * then never leaves the flow undecided, which would unmount the sign-up in the middle of a step.
 */
export function usePrefetchBillCategory() {
  const queryClient = useQueryClient();

  return useCallback(
    async (categoryType: ProductConnectionCategoryType) => {
      const params = { categoryType };
      const statusParams = { categoryType, fastTrack: false };
      // Never from the cache: an old list of steps would bring a finished step back.
      const staleTime = 0;
      await Promise.all([
        queryClient.fetchQuery({
          queryKey: getGetAccountQueryKey(params),
          queryFn: ({ signal }) => callEndpoint('getAccount', { params, signal }),
          staleTime,
        }),
        queryClient.fetchQuery({
          queryKey: getGetOnboardingStatusQueryKey(statusParams),
          queryFn: ({ signal }) =>
            callEndpoint('getOnboardingStatus', { params: statusParams, signal }),
          staleTime,
        }),
        queryClient.fetchQuery({
          queryKey: getGetProductEligibilityQueryKey(params),
          queryFn: ({ signal }) => callEndpoint('getProductEligibility', { params, signal }),
          staleTime,
        }),
      ]);
    },
    [queryClient],
  );
}
