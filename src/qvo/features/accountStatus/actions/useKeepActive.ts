/*
 * Marks the current account's connections as active in the query cache, but only in account
 * queries that ended in an error. Queries that refetched well keep the server's answer, so this
 * has to run after the refetch has settled.
 */
import { useQueryClient } from '@tanstack/react-query';

import { getGetAccountQueryKey } from '@qvo/providers/api/codegen/account/account';
import type { AccountData } from '@qvo/providers/api/codegen/models';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

/** After a reactivation, a failed refetch of the account would hide the success and offer it again. */
export function useKeepActive() {
  const queryClient = useQueryClient();
  const { billerAccountPublicId } = useAccount();

  // Connections of other biller accounts stay as they are, and a query without data is left
  // without it.
  return () =>
    queryClient.setQueriesData<AccountData>(
      { queryKey: getGetAccountQueryKey(), predicate: ({ state }) => state.status === 'error' },
      (account) =>
        account && {
          ...account,
          productConnections: account.productConnections?.map((connection) =>
            connection.billerConnection?.billerAccountPublicId === billerAccountPublicId
              ? { ...connection, status: ProductConnectionStatus.ACTIVE }
              : connection,
          ),
        },
    );
}
