import { useMemo } from 'react';

import { useGetOutstandingBalance } from '@qvo/providers/api/codegen/payments/payments';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { isAnswer } from '@qvo/providers/api/failedReads';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

import { isBill, type AccountProducts } from './decideProduct';

/** The products on the account, for the functions of `decideProduct`. */
export function useAccountProducts(enabled = true) {
  const { accountData, isLoading, error, billerType } = useAccount({ enabled });
  const connections = accountData?.productConnections;
  const bills = connections?.filter(isBill) ?? [];
  // A debt matters only where the bills would give way to another product.
  const mayOwe =
    bills.length > 0 &&
    bills.length < (connections?.length ?? 0) &&
    bills.every(({ status }) => status === ProductConnectionStatus.CANCELED);
  const balance = useGetOutstandingBalance({}, { query: { enabled: mayOwe } });

  const owesForRemovedBills =
    mayOwe &&
    Boolean(
      balance.data?.outstandingBreakdownList?.some(({ billerAccountPublicId: id }) =>
        bills.some(({ billerConnection }) => billerConnection?.billerAccountPublicId === id),
      ),
    );
  const account = useMemo<AccountProducts>(
    () => ({ connections: connections ?? [], owesForRemovedBills }),
    [connections, owesForRemovedBills],
  );
  return {
    account,
    billerType,
    hasAccount: Boolean(accountData),
    isLoading: isLoading || (mayOwe && balance.isLoading),
    isKnown:
      (Boolean(accountData) || isAnswer(error)) &&
      (!mayOwe || Boolean(balance.data) || isAnswer(balance.error)),
  };
}
