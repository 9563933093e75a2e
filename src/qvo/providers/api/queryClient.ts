import { QueryClient } from '@tanstack/react-query';

import { IS_PRODUCTION } from '@qvo/config/environment';

const MINUTE_MS = 60_000;

/** Holds every answer of the server that screens show. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      retry: false,
      retryOnMount: false,
      staleTime: IS_PRODUCTION ? 3 * MINUTE_MS : 20 * MINUTE_MS,
      refetchOnWindowFocus: IS_PRODUCTION,
      // A request without a network fails at once, so that its screen can say so.
      networkMode: 'always',
    },
    mutations: { networkMode: 'always' },
  },
});
