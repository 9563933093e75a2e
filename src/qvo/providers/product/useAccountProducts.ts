import { useMemo } from 'react';

import { useGetOutstandingBalance } from '@qvo/providers/api/codegen/payments/payments';
import { isAnswer } from '@qvo/providers/api/failedReads';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

import { mayOweNextToAnother, type AccountProducts } from './decideProduct';

/** The products on the account, for the functions of `decideProduct`. */
export function useAccountProducts(enabled = true) {
  const { accountData, isLoading, error, billerType } = useAccount({ enabled });
  const connections = accountData?.productConnections;
  const mayOwe = mayOweNextToAnother({ connections: connections ?? [] });
  const balance = useGetOutstandingBalance({}, { query: { enabled: mayOwe } });
  const entries = mayOwe ? balance.data?.outstandingBreakdownList : undefined;

  const account = useMemo<AccountProducts>(
    () => ({
      connections: connections ?? [],
      owedAccounts: entries?.flatMap(({ billerAccountPublicId: id }) => id ?? []) ?? [],
    }),
    [connections, entries],
  );
  return {
    account,
    billerType,
    hasAccount: Boolean(accountData),
    hasFailed: Boolean(error),
    isLoading: isLoading || (mayOwe && balance.isLoading),
    isKnown:
      (Boolean(accountData) || isAnswer(error)) &&
      (!mayOwe || Boolean(balance.data) || isAnswer(balance.error)),
  };
}
