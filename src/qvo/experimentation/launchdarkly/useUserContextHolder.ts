/*
 * Builds the user context for experiments from the signed-in user and the attributes that the
 * server keeps, and refetches those when the account's change timestamp moves. `onUserChanged` and
 * `refresh` wait for the session, fetch into the query cache and return the finished context, or
 * undefined on failure. The hook reads the same cache, so a refetch by `followChange` reaches
 * `experimentContext` through a rerender. One holder per mounted component keeps the user and the
 * last followed change.
 */
import { useEffect, useState } from 'react';

import {
  getGetExperimentContextQueryKey,
  useGetAccount,
  useGetExperimentContext,
} from '@qvo/providers/api/codegen/account/account';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { getUserId } from '@qvo/providers/api/client';
import { queryClient } from '@qvo/providers/api/queryClient';
import type { AuthenticatedUser } from '@qvo/providers/authentication/AuthenticationContext';
import { useOAuthFlowParamsStore } from '@qvo/providers/authentication/oauth/useOAuthFlowParamsStore';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';

import { type ContextMember, toUserContext } from './contexts';
import { waitForSessionReady } from './waitForSessionReady';

const SESSION_TIMEOUT_IN_MS = 10_000;

const logger = getLogger('useLaunchDarklyContext');

const fetchExperimentContext = () =>
  queryClient.fetchQuery({
    queryKey: getGetExperimentContextQueryKey(),
    // A `staleTime` of 0 makes this go to the server even when the cache already holds a context.
    queryFn: ({ signal }) => callEndpoint('getExperimentContext', { signal }),
    staleTime: 0,
  });

function newUserContextHolder() {
  let currentUser: AuthenticatedUser | null = null;
  /** The last `experimentContextLastUpdatedAt` that was refetched for. */
  let followedChange: unknown;

  async function fetchContext(): Promise<ContextMember | undefined> {
    // Kept to tell after the awaits whether the user is still the same.
    const userId = currentUser?.id;
    if (!userId) return undefined;
    // Signing in for another app gets its session only after a step-up, which waits for this.
    const isSessionHeldBack = useOAuthFlowParamsStore.getState().params !== null;
    // A timeout of 0 still lets a ready session through, as that is checked before any timer
    // starts. On a timeout the false skips the fetch and ends in the undefined result below.
    try {
      const experimentContext =
        (await waitForSessionReady(isSessionHeldBack ? 0 : SESSION_TIMEOUT_IN_MS)) &&
        (await fetchExperimentContext());
      if (!experimentContext) {
        logger.error(
          'failed to fetch latest experiment context successfully due to an unmapped reason',
        );
        return undefined;
      }
      // If bob signs in while ann's attributes are loading, they are dropped here and not merged
      // into his context.
      if (currentUser?.id !== userId) {
        logger.warn('finished fetching experiment context for a stale user');
        return undefined;
      }
      return toUserContext(currentUser, experimentContext);
    } catch (error) {
      logger.error('failed to fetch latest experiment context successfully', undefined, error);
      return undefined;
    }
  }

  return {
    onUserChanged: ({ user }: { user: AuthenticatedUser | null }) => {
      // Forgotten with the user, so the next one's timestamp is followed even if it is equal.
      followedChange = undefined;
      currentUser = user;
      return fetchContext();
    },
    refresh: () => {
      if (!currentUser) {
        logger.warn('attempted to fetch the latest experiment context for a logged out user');
      }
      return fetchContext();
    },
    /** Refetches the user's attributes when the server has changed them. */
    followChange: async (change: unknown, isContextApiEnabled: () => boolean) => {
      // Empty while no account is cached, and equal once this change has been fetched.
      if (!change || change === followedChange) return;
      // The change isn't recorded as followed, so a later call with it can still refetch.
      if (!isContextApiEnabled()) {
        logger.warn('context api has been disabled via kill switch, skipping refetch');
        return;
      }
      const userId = getUserId();
      try {
        // Waits without a limit, which is fine because the effect that calls this doesn't await
        // it.
        await waitForSessionReady();
        await fetchExperimentContext();
        logger.info('successfully got latest experiment context (triggered by drift)');
        // Recorded after a successful fetch for the same user, so a failed one leaves the change
        // open for the next call.
        if (getUserId() === userId) followedChange = change;
      } catch (error) {
        logger.error('failed to fetch latest experiment context successfully', undefined, error);
      }
    },
  };
}

export function useUserContextHolder(isContextApiEnabled: () => boolean) {
  const [holder] = useState(newUserContextHolder);
  const { categoryType } = useProduct();
  // Both only read the cache.
  const { data: experimentContext } = useGetExperimentContext({ query: { enabled: false } });
  // The account is cached per `categoryType`, so the key needs it. `select` narrows the data to
  // the timestamp, so other account changes don't run the effect again.
  const { data: lastChange } = useGetAccount(
    { categoryType },
    { query: { enabled: false, select: (account) => account?.experimentContextLastUpdatedAt } },
  );

  // A new `isContextApiEnabled` function runs this too; `followChange` then returns early if the
  // change was already fetched.
  useEffect(() => {
    void holder.followChange(lastChange, isContextApiEnabled);
  }, [holder, lastChange, isContextApiEnabled]);

  return { ...holder, experimentContext };
}
