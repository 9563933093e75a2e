import { focusManager, QueryClientProvider } from '@tanstack/react-query';
import { useEffect, type ReactNode } from 'react';
import { AppState } from 'react-native';

import { getLogger } from '@qvo/utils/logger';

import { disableReadonlyMode } from './client';
import { queryClient } from './queryClient';

const RESET_LIMIT_MS = 5_000;

const logger = getLogger('useApi');

export function ApiProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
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
  await resetQueries();
  queryClient.clear();
  logger.info('Cleared query cache');
  disableReadonlyMode();
}

/** The data is gone at once. The queries in use fetch again, which a stalled network may hold up. */
async function resetQueries(): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<void>((resolve) => {
    timer = setTimeout(resolve, RESET_LIMIT_MS);
  });
  await Promise.race([queryClient.resetQueries(), limit]).finally(() => clearTimeout(timer));
}

const api = { onUserChanged };

export function useApi() {
  return api;
}
