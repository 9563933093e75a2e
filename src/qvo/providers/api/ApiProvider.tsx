import { focusManager, QueryClientProvider } from '@tanstack/react-query';
import { useEffect, type ReactNode } from 'react';
import { AppState } from 'react-native';

import { getLogger } from '@qvo/utils/logger';
import { withTimeLimit } from '@qvo/utils/withTimeLimit';

import { disableReadonlyMode } from './client';
import { queryClient } from './queryClient';

const RESET_LIMIT_MS = 5_000;

const logger = getLogger('useApi');

export function ApiProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
    // Android can mount the app again in the same process, which then is in front already.
    if (AppState.currentState === 'active') focusManager.setFocused(true);
    const subscription = AppState.addEventListener('change', (state) =>
      focusManager.setFocused(state === 'active'),
    );
    return () => subscription.remove();
  }, []);

  return <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>;
}

/** Leaves nothing of a user who has signed out. */
async function onUserChanged({ user }: { user?: unknown }): Promise<void> {
  if (user) return;
  // The data is dropped at once, but active queries refetch, and a stalled network can hold that up.
  await withTimeLimit(queryClient.resetQueries(), RESET_LIMIT_MS).catch(() => {});
  queryClient.clear();
  logger.info('Cleared query cache');
  disableReadonlyMode();
}

const api = { onUserChanged };

export function useApi() {
  return api;
}
