/*
 * Pairs a refetch of the cached queries with a flag that is true while it runs.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useState } from 'react';

/** Refetches everything, as on pull to refresh. */
export function useRefetchQueries() {
  const queryClient = useQueryClient();
  const [isRefetching, setIsRefetching] = useState(false);

  const refetch = useCallback(async () => {
    setIsRefetching(true);
    // Resolves even if single queries fail, so the flag is cleared.
    await queryClient.refetchQueries();
    setIsRefetching(false);
  }, [queryClient]);

  return { isRefetching, refetch };
}
