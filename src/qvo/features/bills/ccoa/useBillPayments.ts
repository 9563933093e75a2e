/*
 * Loads payment statuses and narrows them to a single bill, returning the query result extended
 * with the list.
 */
import { useMemo } from 'react';

import { usePaymentStatus } from '@qvo/providers/api/codegen/payments/payments';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { extendResult } from '@qvo/providers/api/extendResult';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';

/** One household bill's own payments by date. The response holds those of all the user's bills. */
export function useBillPayments(billerAccountPublicId = '') {
  // Disabled without an id, so a caller may use the hook before it knows the bill.
  const query = usePaymentStatus(
    { billerAccountPublicId },
    { product: ProductConnectionProductType.MULTI_BILL },
    { query: { enabled: billerAccountPublicId !== '' } },
  );
  const { data } = query;
  // Memoised so that the array stays the same between renders, which useCCOAPaymentsTemplate needs
  // for its own memo. Payments without a due date come first.
  const payments = useMemo(
    () =>
      paymentsOfBill(data, billerAccountPublicId).sort((a, b) =>
        (a.dueDate ?? '').localeCompare(b.dueDate ?? ''),
      ),
    [data, billerAccountPublicId],
  );
  return extendResult(query, { payments });
}
