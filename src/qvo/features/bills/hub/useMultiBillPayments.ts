/*
 * Fetches payments and reshapes them for the hub, dropping rows of bills whose product connection
 * is pending before `toHubPayments` joins the rest to their bills. The query then goes to
 * `extendResult` together with the prepared `payments`.
 */
import { useMemo } from 'react';

import { usePaymentStatus } from '@qvo/providers/api/codegen/payments/payments';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { extendResult } from '@qvo/providers/api/extendResult';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';

import { toHubPayments, type ConnectedBill } from './hubPayments';

/** One request, for the first bill, returns the payments of all of them. */
export function useMultiBillPayments(bills: ConnectedBill[]) {
  const { data: account, getBillerName } = useMultiBillAccount();
  // Takes the first bill that has an id, not simply the first bill; when none has one, the query
  // below stays disabled.
  const billerAccountPublicId = bills.find(
    (bill) => bill.billerAccountPublicId,
  )?.billerAccountPublicId;
  const query = usePaymentStatus(
    { billerAccountPublicId },
    { product: ProductConnectionProductType.MULTI_BILL },
    { query: { enabled: Boolean(billerAccountPublicId) } },
  );
  const { data } = query;
  const payments = useMemo(() => {
    // Until its offer is accepted, a bill has a preview instead of payments.
    const previewed = account?.productConnections
      ?.filter(({ status }) => status === ProductConnectionStatus.PENDING)
      .map(({ billerConnection }) => billerConnection?.billerAccountPublicId);
    // Before the account has loaded `previewed` is undefined and no row is filtered out.
    const made = (data ?? []).filter((row) => !previewed?.includes(row.billerAccountPublicId));
    return toHubPayments(made, bills, getBillerName);
  }, [account, data, bills, getBillerName]);
  return extendResult(query, { payments });
}
