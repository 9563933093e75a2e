import { useMemo } from 'react';

import { usePaymentStatus } from '@qvo/providers/api/codegen/payments/payments';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';

import { toHubPayments, type ConnectedBill } from './hubPayments';

/** One request, for the first bill, returns the payments of all of them. */
export function useMultiBillPayments(bills: ConnectedBill[], enabled = true) {
  const billerAccountPublicId = bills.find(
    (bill) => bill.billerAccountPublicId,
  )?.billerAccountPublicId;
  const { data, isLoading, isFetching, error } = usePaymentStatus(
    { billerAccountPublicId },
    { product: ProductConnectionProductType.MULTI_BILL },
    { query: { enabled: enabled && Boolean(billerAccountPublicId) } },
  );
  const payments = useMemo(() => toHubPayments(data ?? [], bills), [data, bills]);
  return { data, payments, isLoading, isFetching, error };
}
