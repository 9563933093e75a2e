import { notifyManager } from '@tanstack/react-query';

/**
 * A refetch resolves a tick before its hooks re-render. Await this before navigating to a route
 * whose guard must see the new data.
 */
export const afterCacheRenders = () =>
  new Promise<void>((resolve) => notifyManager.schedule(resolve));
