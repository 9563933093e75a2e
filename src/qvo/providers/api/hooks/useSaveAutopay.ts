/*
 * Hands `confirmChange` the request that sets the status, a check of whether the server has it,
 * and a refresh of the cached queries that a switch can outdate. The caller gets the promise of
 * `confirmChange`, while `isPending` follows the mutation alone and not the check or the refresh.
 */
import {
  getGetPaymentPlanOptionsQueryKey,
  getGetAutopayStatusQueryKey,
  useSetAutopayStatus,
} from '../codegen/account/account';
import { getGetBillQueryKey } from '../codegen/bills/bills';
import { getPaymentStatusQueryKey } from '../codegen/payments/payments';
import { callEndpoint } from '../codegen/request';
import type { AutopayStatusStatus } from '../codegen/schemas/autopayStatusStatus';
import { confirmChange } from '../confirmChange';
import { useInvalidateQueryPrefixes } from './useInvalidateQueryPrefixes';

/** Turns a bill's autopay on or off. Rejects on failure. */
export function useSaveAutopay() {
  const { mutateAsync: setAutopayStatus, isPending } = useSetAutopayStatus();
  const invalidate = useInvalidateQueryPrefixes();

  const saveAutopay = (billerAccountPublicId: string, status: AutopayStatusStatus) => {
    const pathParams = { billerAccountPublicId };
    return confirmChange(() => setAutopayStatus({ pathParams, data: { status } }), {
      // Calls the endpoint instead of reading the cache, which may still hold the status from
      // before the switch.
      hasChange: async () =>
        (await callEndpoint('getAutopayStatus', { pathParams })).status === status,
      // Not awaited: the switch has been made, whatever a slow refetch does.
      refresh: async () =>
        void invalidate([
          getGetAutopayStatusQueryKey(pathParams),
          getGetPaymentPlanOptionsQueryKey(pathParams),
          getGetBillQueryKey(pathParams),
          getPaymentStatusQueryKey(pathParams),
        ]),
    });
  };

  return { saveAutopay, isPending };
}
