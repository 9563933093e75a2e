import { useQueryClient, type QueryKey } from '@tanstack/react-query';
import { useCallback } from 'react';

/** Renews whatever was read from the endpoints of the given keys, with any parameters. */
export function useInvalidateQueryPrefixes() {
  const queryClient = useQueryClient();

  return useCallback(
    async (queryKeys: readonly QueryKey[]) => {
      const paths = new Set(queryKeys.map(([path]) => path));
      await queryClient.invalidateQueries({
        predicate: ({ queryKey }) =>
          Array.isArray(queryKey) && queryKey.length > 0 && paths.has(queryKey[0]),
      });
    },
    [queryClient],
  );
}
