/*
 * Reads the onboarding data through a query and saves changes to it by sending the merged whole,
 * then updating the query cache.
 */
import { useCallback } from 'react';

import {
  getGetAccountOnboardingDataQueryKey,
  useGetAccountOnboardingData,
  useSetAccountOnboardingData,
} from '@qvo/providers/api/codegen/account/account';
import type { StoredOnboardingData } from '@qvo/providers/api/codegen/models';
import { queryClient } from '@qvo/providers/api/queryClient';

interface Options {
  enabled?: boolean;
  refetchOnMount?: boolean;
}

/** The choices that a customer made during onboarding, kept on the server. */
export function useAccountOnboardingData({ enabled = true, refetchOnMount }: Options = {}) {
  const { data, isLoading } = useGetAccountOnboardingData({ query: { enabled, refetchOnMount } });
  const { mutateAsync } = useSetAccountOnboardingData();

  const mergeOnboardingData = useCallback(
    async (changes: StoredOnboardingData) => {
      const queryKey = getGetAccountOnboardingDataQueryKey();
      // The merge is shallow and starts from the cache: cached `{ a: 1 }` with changes `{ b: 2 }`
      // sends `{ a: 1, b: 2 }`. With nothing cached, just the changes are sent, so load the data
      // first.
      const current = queryClient.getQueryData(queryKey);
      const storedData = { ...current?.storedData, ...changes };
      await mutateAsync({ data: { storedData } });
      // Runs after the save succeeds; a rejected save leaves the cache as it was and reaches the
      // caller.
      queryClient.setQueryData(queryKey, { ...current, storedData });
    },
    [mutateAsync],
  );

  return {
    isFetchingOnboardingData: isLoading,
    currentAccountOnboardingData: data,
    mergeOnboardingData,
  };
}
