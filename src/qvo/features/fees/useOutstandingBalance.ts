import type { OutstandingBalanceSummary } from '@qvo/providers/api/codegen/models';
import { useGetOutstandingBalance } from '@qvo/providers/api/codegen/payments/payments';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';

type Entry = NonNullable<OutstandingBalanceSummary['outstandingBreakdownList']>[number];

const sumEntries = (entries: Entry[]) =>
  entries
    .flatMap(({ amountBreakdownList }) => amountBreakdownList ?? [])
    .reduce((total, { amountCents }) => total + (amountCents ?? 0), 0);

/** An entry without an account belongs to the rent. */
export function splitOutstandingBalance(
  balance: OutstandingBalanceSummary | undefined,
  rentAccountId: string | undefined,
  billAccountIds: (string | undefined)[],
) {
  const entries = balance?.outstandingBreakdownList ?? [];
  const rent = entries.filter(({ billerAccountPublicId: id }) => !id || id === rentAccountId);
  const bills = entries.filter(
    ({ billerAccountPublicId: id }) => id && billAccountIds.includes(id),
  );
  return {
    rentOutstandingBalance: sumEntries(rent.slice(0, 1)),
    billsOutstandingBalance: sumEntries(bills),
  };
}

/** What a membership that has fallen behind owes, split into rent and household bills. */
export function useOutstandingBalance(params: Parameters<typeof useGetOutstandingBalance>[0] = {}) {
  const { billerAccountPublicId } = useAccount();
  const { billStatuses } = useMultiBillStatuses();
  const query = useGetOutstandingBalance(params);
  const { data, isLoading } = query;

  const billAccountIds = billStatuses.map((bill) => bill.billerAccountPublicId);
  return {
    outstandingBalance: data,
    ...splitOutstandingBalance(data, billerAccountPublicId, billAccountIds),
    isLoading,
    reads: [query],
  };
}
