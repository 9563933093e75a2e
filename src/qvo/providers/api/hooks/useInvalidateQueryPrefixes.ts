import { useQueryClient, type QueryKey } from '@tanstack/react-query';
import { useCallback } from 'react';

/**
 * Invalidates the queries of the given keys' paths, whatever their parameters, and those that
 * `alsoMatches` picks. One pass, so that a query that fits both is refetched once.
 */
export function useInvalidateQueryPrefixes() {
  const queryClient = useQueryClient();

  return useCallback(
    async (queryKeys: readonly QueryKey[], alsoMatches?: (queryKey: QueryKey) => boolean) => {
      const paths = new Set(queryKeys.map(([path]) => path));
      await queryClient.invalidateQueries({
        predicate: ({ queryKey }) =>
          Array.isArray(queryKey) &&
          queryKey.length > 0 &&
          (paths.has(queryKey[0]) || Boolean(alsoMatches?.(queryKey))),
      });
    },
    [queryClient],
  );
}
