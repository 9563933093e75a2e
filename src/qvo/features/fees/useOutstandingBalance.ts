import { useGetOutstandingBalance } from '@qvo/providers/api/codegen/payments/payments';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { isBill } from '@qvo/providers/product/decideProduct';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';
import { getOwedCents } from '@qvo/utils/payments/getOwedCents';

export const sumOwed = (owed: ReadonlyMap<string, number>, accountIds: (string | undefined)[]) =>
  [...new Set(accountIds)].reduce((total, id) => total + (owed.get(id ?? '') ?? 0), 0);

/**
 * What a membership that has fallen behind or ended owes, split into rent, that of earlier homes
 * included, and household bills. A removed bill is in no list of bills any more, so in the bills
 * product it counts like the rent.
 */
export function useOutstandingBalance(params: Parameters<typeof useGetOutstandingBalance>[0] = {}) {
  const { accountData, billerAccountPublicId } = useAccount();
  const { categoryType } = useProduct();
  const isInBills = isMultiBillCategoryType(categoryType);
  const { billStatuses } = useMultiBillStatuses();
  const query = useGetOutstandingBalance(params);
  const { data, isLoading } = query;

  const connections = accountData?.productConnections ?? [];
  const own = connections.filter((each) =>
    isInBills
      ? isBill(each) && each.status === ProductConnectionStatus.CANCELED
      : each.categoryType === categoryType,
  );
  const ownAccountIds = [
    billerAccountPublicId,
    ...own.map(({ billerConnection }) => billerConnection?.billerAccountPublicId),
  ];
  const billAccountIds = billStatuses.map((bill) => bill.billerAccountPublicId);
  const owed = getOwedCents(data, connections);
  return {
    outstandingBalance: data,
    rentOutstandingBalance: sumOwed(owed, ownAccountIds),
    billsOutstandingBalance: sumOwed(owed, billAccountIds),
    isLoading,
    reads: [query],
  };
}
