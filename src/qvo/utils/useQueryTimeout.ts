import { hashKey, useQueryClient, type FetchStatus, type QueryKey } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';

interface QueryState {
  queryKey: QueryKey;
  fetchStatus: FetchStatus;
}

/**
 * Cancels a query that takes too long. A canceled query has no error, so the returned flag is the
 * only sign of it; the next fetch resets it.
 */
export default function useQueryTimeout(
  { queryKey, fetchStatus }: QueryState,
  { millis }: { millis: number },
): { hasBeenCancelled: boolean } {
  const queryClient = useQueryClient();
  const [hasBeenCancelled, setHasBeenCancelled] = useState(false);

  const fetching = fetchStatus === 'fetching' ? hashKey(queryKey) : null;
  const [lastFetching, setLastFetching] = useState(fetching);
  if (fetching !== lastFetching) {
    setLastFetching(fetching);
    if (fetching !== null) setHasBeenCancelled(false);
  }

  const cancel = useEffectEvent(() => {
    void queryClient.cancelQueries({ queryKey });
    setHasBeenCancelled(true);
  });
  useEffect(() => {
    if (fetching === null) return undefined;
    const timer = setTimeout(cancel, millis);
    return () => clearTimeout(timer);
  }, [fetching, millis]);

  return { hasBeenCancelled };
}
