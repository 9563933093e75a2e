/*
 * Fills the query cache with the bill and then the payment status for its due date, and renders
 * nothing itself. The two reads run one after the other, because the second takes a parameter from
 * the first. Home finds the responses under the same query keys.
 */
import { useQueryClient, type FetchQueryOptions } from '@tanstack/react-query';
import { useEffect } from 'react';

import { getGetBillQueryKey } from '@qvo/providers/api/codegen/bills/bills';
import { getPaymentStatusQueryKey } from '@qvo/providers/api/codegen/payments/payments';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { toRequestedProduct } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useProduct } from '@qvo/providers/product/ProductProvider';

/** Reads the bill and the payments that home shows first, while the flags are still loading. */
export function EarlyMonth() {
  const queryClient = useQueryClient();
  const product = toRequestedProduct(useProduct().categoryType);
  const { billerAccountPublicId, productStatus } = useAccount();
  const isActive = productStatus === ProductConnectionStatus.ACTIVE;

  useEffect(() => {
    // Without an active product or an account id nothing is requested, so customers who are
    // signing up or have canceled cause no early reads.
    if (!isActive || !billerAccountPublicId) return;
    const account = { billerAccountPublicId };

    const read = async <Data,>(options: FetchQueryOptions<Data>) => {
      try {
        return await queryClient.fetchQuery(options);
      } catch (error) {
        // Home then reads it anew, unless it is already waiting for this response.
        queryClient.removeQueries({ queryKey: options.queryKey, exact: true, type: 'inactive' });
        // Passing the error on ends the sequence: without a bill there is no due date to ask the
        // payments for.
        throw error;
      }
    };
    const readMonth = async () => {
      const bill = await read({
        queryKey: getGetBillQueryKey(account, {}),
        // The signal lets the query client abort the request when it cancels the query.
        queryFn: ({ signal }) => callEndpoint('getBill', { pathParams: account, signal }),
      });
      // These parameters are part of the query key, so a different value would leave the response
      // where home does not look.
      const params = { overrideBpMonth: bill.billDueDate, product };
      await read({
        queryKey: getPaymentStatusQueryKey(account, params),
        queryFn: ({ signal }) =>
          callEndpoint('paymentStatus', { pathParams: account, params, signal }),
      });
    };
    // An early read is optional, so its failure ends here instead of surfacing as an unhandled
    // rejection.
    readMonth().catch(() => {});
  }, [billerAccountPublicId, isActive, product, queryClient]);

  return null;
}
