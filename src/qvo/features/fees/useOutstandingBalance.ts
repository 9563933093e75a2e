import type { OutstandingBalanceSummary } from '@qvo/providers/api/codegen/models';
import { useGetOutstandingBalance } from '@qvo/providers/api/codegen/payments/payments';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { isBill } from '@qvo/providers/product/decideProduct';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';

type Entry = NonNullable<OutstandingBalanceSummary['outstandingBreakdownList']>[number];

const sumEntries = (entries: Entry[]) =>
  entries
    .flatMap(({ amountBreakdownList }) => amountBreakdownList ?? [])
    .reduce((total, { amountCents }) => total + (amountCents ?? 0), 0);

/** An entry without an account belongs to the rent. */
export function splitOutstandingBalance(
  balance: OutstandingBalanceSummary | undefined,
  rentAccountIds: (string | undefined)[],
  billAccountIds: (string | undefined)[],
) {
  const entries = balance?.outstandingBreakdownList ?? [];
  const rent = entries.filter(
    ({ billerAccountPublicId: id }) => !id || rentAccountIds.includes(id),
  );
  const bills = entries.filter(
    ({ billerAccountPublicId: id }) => id && billAccountIds.includes(id),
  );
  return {
    rentOutstandingBalance: sumEntries(rent),
    billsOutstandingBalance: sumEntries(bills),
  };
}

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

  const own = (accountData?.productConnections ?? []).filter((each) =>
    isInBills
      ? isBill(each) && each.status === ProductConnectionStatus.CANCELED
      : each.categoryType === categoryType,
  );
  const ownAccountIds = [
    billerAccountPublicId,
    ...own.map(({ billerConnection }) => billerConnection?.billerAccountPublicId),
  ];
  const billAccountIds = billStatuses.map((bill) => bill.billerAccountPublicId);
  return {
    outstandingBalance: data,
    ...splitOutstandingBalance(data, ownAccountIds, billAccountIds),
    isLoading,
    reads: [query],
  };
}
