import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';

import { bindToCurrentUser } from '@qvo/providers/api/bindToCurrentUser';
import {
  getGetAccountOnboardingDataQueryKey,
  useGetAccountOnboardingData,
  useSetAccountOnboardingData,
} from '@qvo/providers/api/codegen/account/account';
import type { StoredOnboardingData } from '@qvo/providers/api/codegen/models';
import { GeneralApiErrorCodes, OrvaError } from '@qvo/providers/api/errors';
import { getLogger } from '@qvo/utils/logger';

interface Options {
  enabled?: boolean;
  refetchOnMount?: boolean | 'always';
}

type MergeOptions = Parameters<ReturnType<typeof useSetAccountOnboardingData>['mutateAsync']>[1];

const logger = getLogger('useAccountOnboardingData');
const queryKey = getGetAccountOnboardingDataQueryKey();

let lastMerge: Promise<unknown> = Promise.resolve();

/** The server replaces the whole record, so each merge must see the result of the previous one. */
function queueMerge<Result>(merge: () => Promise<Result>): Promise<Result> {
  const requireSameUser = bindToCurrentUser();
  const result = lastMerge.then(requireSameUser).then(merge);
  lastMerge = result.catch(() => {});
  return result;
}

/**
 * The server returns an error for a customer without a record; any other failure leaves that
 * unknown.
 */
const meansNoRecord = (error: unknown) =>
  error instanceof OrvaError && error.code !== GeneralApiErrorCodes.RATE_LIMIT;

/** Choices made during the sign-up that outlive the screen and the device. */
export function useAccountOnboardingData({ enabled = true, refetchOnMount }: Options = {}) {
  const queryClient = useQueryClient();
  const {
    data,
    isLoading: isFetchingWithoutData,
    isFetched,
    refetch,
  } = useGetAccountOnboardingData({
    query: { enabled, refetchOnMount },
  });
  // A retry after a failed read must not put a spinner in place of a form.
  const isLoading = isFetchingWithoutData && !isFetched;
  const { mutateAsync } = useSetAccountOnboardingData();

  const getRecord = useCallback(async () => {
    const getCached = () => queryClient.getQueryData(queryKey);
    if (getCached() === undefined && queryClient.isFetching({ queryKey, exact: true })) {
      logger.warn(
        "attempting to merge onboarding data while fetch is still in flight. this operation will likely wipe the user's current active onboarding data",
      );
      await refetch({ cancelRefetch: false });
    }
    if (getCached() !== undefined) return getCached();
    try {
      return (await refetch({ throwOnError: true })).data;
    } catch (error) {
      if (meansNoRecord(error)) return undefined;
      throw error;
    }
  }, [queryClient, refetch]);

  /** Replaces the given keys as a whole and keeps the others. */
  const mergeOnboardingData = useCallback(
    (changes: StoredOnboardingData, options?: MergeOptions) =>
      queueMerge(async () => {
        try {
          const record = await getRecord();
          const storedData = { ...record?.storedData, ...changes };
          const response = await mutateAsync({ data: { storedData } }, options);
          queryClient.setQueryData(queryKey, { ...record, storedData });
          return response;
        } catch (error) {
          logger.error('failed to persist onboarding data', undefined, error);
          throw error;
        }
      }),
    [getRecord, mutateAsync, queryClient],
  );

  return useMemo(
    () => ({
      isFetchingOnboardingData: isLoading,
      currentAccountOnboardingData: data,
      mergeOnboardingData,
    }),
    [isLoading, data, mergeOnboardingData],
  );
}
