import { QueryClient, type DefaultOptions } from '@tanstack/react-query';

import { buildConfig } from '@qvo/config/buildConfig';
import { IS_PRODUCTION } from '@qvo/config/environment';

import { isRepeated, repeatFailedReads } from './failedReads';

const MINUTE_MS = 60_000;

export const getCacheOptions = ({ isRelease }: { isRelease: boolean }): DefaultOptions => ({
  queries: {
    retry: false,
    retryOnMount: false,
    staleTime: isRelease ? 3 * MINUTE_MS : 20 * MINUTE_MS,
    // A refetch of what failed would turn its page to a spinner.
    refetchOnWindowFocus: (query) => isRelease && !isRepeated(query),
    // Offline requests fail right away instead of pausing, so screens can show their error.
    networkMode: 'always',
  },
  mutations: { networkMode: 'always' },
});

export const queryClient = new QueryClient({
  defaultOptions: getCacheOptions({
    isRelease: IS_PRODUCTION || Boolean(buildConfig.RELEASE_CACHE),
  }),
});
repeatFailedReads(queryClient);
