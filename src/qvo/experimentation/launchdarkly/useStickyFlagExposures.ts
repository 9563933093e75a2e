/*
 * Reports to the server the value that a signed-in user first gets for a sticky flag, and writes
 * the context that comes back to the query cache. `onUserChanged` has to run first: it notes that
 * there is a user and loads the sticky keys, without which `processFlagExposure` sends nothing.
 * The cached context is what stops a second report, since no record of sent flags is kept here.
 * Failed requests are logged and not rethrown.
 */
import { useState } from 'react';

import {
  getGetAccountQueryKey,
  getGetExperimentContextQueryKey,
} from '@qvo/providers/api/codegen/account/account';
import type { AccountData, ExperimentContext } from '@qvo/providers/api/codegen/models';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { getUserId } from '@qvo/providers/api/client';
import { queryClient } from '@qvo/providers/api/queryClient';
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('useStickyFlagExposures');

function newStickyFlagExposures(isEnabled: () => boolean) {
  // Checked again after the list has loaded, so a sign-out during the request is noticed.
  let hasUser = false;
  /** Flags whose first value sticks to the user. */
  let stickyKeys: ReadonlySet<string> | undefined;

  async function loadStickyKeys(): Promise<void> {
    try {
      const { flagKeys } = await callEndpoint('getStickyFlags', {});
      // After a sign-out a late list is dropped. An answer without `flagKeys` leaves undefined,
      // which reads as not loaded, whereas an empty list means that no flag is sticky.
      if (hasUser) stickyKeys = flagKeys && new Set(flagKeys);
    } catch (error) {
      logger.error(
        'failed to refetch sticky flags. continuing with potentially stale data',
        undefined,
        error,
      );
    }
  }

  async function register(flagKey: string, value: unknown, evaluatedAt: number): Promise<void> {
    // Noted before the request, to be compared once the answer is in.
    const userId = getUserId();
    try {
      const { experimentContextLastUpdatedAt, experimentContext } = await callEndpoint(
        'registerFlagExposures',
        { data: { assignments: [{ flagKey, value, evaluatedAt }] } },
      );
      logger.info(
        `successfully registered flag exposure for '${flagKey}' with variant value '${value}'`,
      );
      // By now the cache may be another user's.
      if (getUserId() !== userId) return;
      // The key without parameters matches by prefix, so it also reaches accounts cached per
      // `categoryType`. Entries without data stay untouched, as the updater then returns
      // undefined.
      queryClient.setQueriesData<AccountData>(
        { queryKey: getGetAccountQueryKey() },
        (account) => account && { ...account, experimentContextLastUpdatedAt },
      );
      if (experimentContext) {
        queryClient.setQueryData(getGetExperimentContextQueryKey(), experimentContext);
      }
    } catch (error) {
      logger.error(
        `failed to register sticky exposure for '${flagKey}' with variant value '${value}'`,
        undefined,
        error,
      );
    }
  }

  return {
    onUserChanged: async ({ user }: { user: { id: string } | null }) => {
      // Set before the await, so exposures stop at once on a sign-out.
      hasUser = Boolean(user?.id);
      if (hasUser) await loadStickyKeys();
      else stickyKeys = undefined;
    },

    refresh: async () => {
      if (hasUser) await loadStickyKeys();
    },

    /** Registers the user's first value of a sticky flag with the server. */
    processFlagExposure: async (flagKey: string, value: unknown) => {
      // Whole seconds since the epoch: 5_999 ms gives 5.
      const evaluatedAt = Math.floor(Date.now() / 1000);
      if (!hasUser || !isEnabled()) return;
      if (!stickyKeys) {
        logger.error(
          `unable to determine if '${flagKey}' has opted in for sticky bucketing; the list of sticky feature flags in memory has not been populated yet!`,
        );
        return;
      }
      if (!stickyKeys.has(flagKey)) return;

      const context = queryClient.getQueryData<ExperimentContext>(
        getGetExperimentContextQueryKey(),
      );
      const assigned = context?.stickyAssignments?.[flagKey]?.value;
      // A null value is an assignment too and ends here; a missing flag or value goes on to
      // `register`.
      if (assigned !== undefined) {
        logger.info(
          `flag '${flagKey}' already has a sticky assignment in the experiment context of value '${assigned}'; skipping flag exposure registration`,
        );
        return;
      }
      // Without cached assignments a repeat can't be told from a first value, so the value is sent
      // anyway.
      if (!context?.stickyAssignments) {
        logger.warn(
          "sticky assignments from user's experiment context wasn't correctly loaded; proceeding with attempting to register flag exposure regardless",
        );
      }
      await register(flagKey, value, evaluatedAt);
    },
  };
}

/**
 * The initializer runs once per mounted component, so the keys survive rerenders, and the
 * `isEnabled` of the first render is used throughout.
 */
export const useStickyFlagExposures = ({ isEnabled }: { isEnabled: () => boolean }) =>
  useState(() => newStickyFlagExposures(isEnabled))[0];
