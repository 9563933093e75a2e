import { useState } from 'react';

/** A list that depends on `lastRefreshRequestedAt` rebuilds or reloads at every request. */
export function useRefreshableList() {
  const [lastRefreshRequestedAt, setLastRefreshRequestedAt] = useState<Date>();
  const refresh = () => setLastRefreshRequestedAt(new Date());

  return {
    lastRefreshRequestedAt,
    refreshRequested: lastRefreshRequestedAt !== undefined,
    refresh,
    /** Does not wait for an asynchronous action. */
    executeThenRefresh: (action: () => unknown) => () => {
      action();
      refresh();
    },
  };
}
