/*
 * Requests the statuses of all household bills or of a single biller account, and adds to the
 * query's result a list that is always an array and a flag for failure.
 */
import { useGetBillStatuses } from '../codegen/bills/bills';
import type { MultiBillStatus } from '../codegen/models';
import { GetBillStatusesProductType } from '../codegen/schemas/getBillStatusesProductType';
import { extendResult } from '../extendResult';

interface MultiBillStatusesOptions {
  params?: { billerAccountPublicId?: string; mockScenario?: string };
  enabled?: boolean;
  retryOnMount?: boolean;
}

/**
 * One shared array keeps the list's identity between renders without data, so effects and memos
 * that depend on it don't rerun.
 */
const NO_BILLS: MultiBillStatus[] = [];

/** The household bills, or the one of a biller account. */
export function useMultiBillStatuses({
  params,
  enabled = true,
  retryOnMount = false,
}: MultiBillStatusesOptions = {}) {
  const { billerAccountPublicId, mockScenario } = params ?? {};
  const query = useGetBillStatuses(
    {
      ...(billerAccountPublicId
        ? { billerAccountPublicIds: [billerAccountPublicId] }
        : { productType: GetBillStatusesProductType.MULTI_BILL }),
      ...(mockScenario && { mockScenario }),
    },
    { query: { enabled, retryOnMount } },
  );
  const { data, error } = query;
  // An error counts as a failure only without data: bills from an earlier response stay usable
  // when a refetch fails.
  return extendResult(query, {
    billStatuses: data ?? NO_BILLS,
    hasFailed: Boolean(error) && !data,
  });
}
