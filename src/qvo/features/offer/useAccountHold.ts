import { useQueryClient } from '@tanstack/react-query';

import { useAccount } from '@qvo/providers/api/hooks/useAccount';

const ONE_DAY_MS = 24 * 60 * 60_000;

/**
 * Once an offer is accepted, the next account response ends the sign-up and takes its screens away.
 * While the cached account is held, neither a mount nor a return to the app refetches it.
 */
export function useAccountHold() {
  const queryClient = useQueryClient();
  const { queryKey } = useAccount();
  const markFetchedAt = (updatedAt: number) =>
    void queryClient.setQueryData(queryKey, (account) => account, { updatedAt });

  return {
    hold: () => markFetchedAt(Date.now() + ONE_DAY_MS),
    release: () => markFetchedAt(Date.now()),
  };
}
