/*
 * Fetches the settlement details of one bill transaction and returns them with a formatted date
 * and the query's state.
 */
import { useGetSettlementResolutionDetails } from '@qvo/providers/api/codegen/bills/bills';
import type { QueryOptionsOf } from '@qvo/providers/api/codegen/hooks';
import { BillStatusIntegrationType, useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { formatSettlementDate } from '@qvo/utils/dates';

/** For a bill paid from the Orva bank account: by when a failed first payment must be made good. */
export function useSettlementResolutionDetails(
  billerAccountPublicId: string | undefined,
  billTransactionId: string | undefined,
  queryOptions: QueryOptionsOf<'getSettlementResolutionDetails'> = {},
) {
  const { integrationType } = useBillStatus();
  const isPaidFromAccount =
    integrationType === BillStatusIntegrationType.STANDARD_DDA ||
    integrationType === BillStatusIntegrationType.EARLY_PAY_DDA;

  // The request waits for a transaction id and one of the two account integrations. Caller options
  // are spread after that condition, so an `enabled` passed in replaces it instead of adding to
  // it.
  const { data, isLoading, isFetched, refetch, isRefetching } = useGetSettlementResolutionDetails(
    { billerAccountPublicId },
    { billTransactionId },
    { query: { enabled: isPaidFromAccount && Boolean(billTransactionId), ...queryOptions } },
  );
  // Until data arrives, `totalAmountCharged` is undefined.
  return {
    isLoading,
    isFetched,
    refetch,
    isRefetching,
    formattedResolveByDateTime: formatSettlementDate(data?.resolveByDateTime),
    totalAmountCharged: data?.totalAmountCharged,
  };
}
