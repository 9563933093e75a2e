/*
 * Combines the account read with a balance read that runs only when a debt could change which
 * products are in use. The connections from the first decide whether the second is needed, and
 * both end up in one memoized value.
 */
import { useMemo } from 'react';

import { useGetOutstandingBalance } from '@qvo/providers/api/codegen/payments/payments';
import { isAnswer } from '@qvo/providers/api/failedReads';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { getOwedCents } from '@qvo/utils/payments/getOwedCents';

import { mayOweNextToAnother, type AccountProducts } from './decideProduct';

/** The products on the account, for the functions of `decideProduct`. */
export function useAccountProducts(enabled = true) {
  const read = useAccount({ enabled });
  const { accountData, isLoading, error, billerType } = read;
  const connections = accountData?.productConnections;
  const mayOwe = mayOweNextToAnother({ connections: connections ?? [] });
  const balance = useGetOutstandingBalance({}, { query: { enabled: mayOwe } });
  // A disabled query can still hold cached data, which must not count as a debt.
  const balanceData = mayOwe ? balance.data : undefined;

  // The memo depends on the raw `connections`, because the fallback `[]` is a new array on each
  // render.
  const account = useMemo<AccountProducts>(
    () => ({
      connections: connections ?? [],
      owedAccounts: [...getOwedCents(balanceData, connections).keys()],
    }),
    [connections, balanceData],
  );
  // `isKnown` is stricter than not loading: a read that failed without an answer leaves it false,
  // while an error that is an answer settles it.
  return {
    account,
    billerType,
    hasAccount: Boolean(accountData),
    hasFailed: Boolean(error),
    reads: mayOwe ? [read, balance] : [read],
    isLoading: isLoading || (mayOwe && balance.isLoading),
    isKnown:
      (Boolean(accountData) || isAnswer(error)) &&
      (!mayOwe || Boolean(balance.data) || isAnswer(balance.error)),
  };
}
