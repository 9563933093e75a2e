/*
 * Invalidates the bill statuses and dismisses back to the bills tab without waiting for the
 * refetch.
 */
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { getGetBillStatusesQueryKey } from '@qvo/providers/api/codegen/bills/bills';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';

/** Closes the bill-connect flow. The bills tab refetches its bills. */
export function navigateToBillsHome(
  invalidateQueryPrefixes: ReturnType<typeof useInvalidateQueryPrefixes>,
) {
  // The invalidating function is a parameter because it comes from a hook, which a plain function
  // like this one can't call.
  void invalidateQueryPrefixes([getGetBillStatusesQueryKey()]);
  router.dismissTo(Screens.BILLS);
}
