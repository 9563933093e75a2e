import { useGetBillStatuses } from '../codegen/bills/bills';
import type { MultiBillStatus } from '../codegen/models';
import { GetBillStatusesProductType } from '../codegen/schemas/getBillStatusesProductType';

interface MultiBillStatusesOptions {
  params?: { billerAccountPublicId?: string; mockScenario?: string };
  enabled?: boolean;
  retryOnMount?: boolean;
}

const NO_BILLS: MultiBillStatus[] = [];

/** The household bills, or the one of a biller account. */
export function useMultiBillStatuses({
  params,
  enabled = true,
  retryOnMount = false,
}: MultiBillStatusesOptions = {}) {
  const { billerAccountPublicId, mockScenario } = params ?? {};
  const { data, isLoading, error, refetch, isRefetching } = useGetBillStatuses(
    {
      ...(billerAccountPublicId
        ? { billerAccountPublicIds: [billerAccountPublicId] }
        : { productType: GetBillStatusesProductType.MULTI_BILL }),
      ...(mockScenario && { mockScenario }),
    },
    { query: { enabled, retryOnMount } },
  );
  return {
    billStatuses: data ?? NO_BILLS,
    hasFailed: Boolean(error) && !data,
    isLoading,
    error,
    refetch,
    isRefetching,
  };
}
