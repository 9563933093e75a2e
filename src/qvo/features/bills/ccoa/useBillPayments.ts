import { useMemo } from 'react';

import { usePaymentStatus } from '@qvo/providers/api/codegen/payments/payments';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';

/** One household bill's own payments. The response holds those of all the user's bills. */
export function useBillPayments(billerAccountPublicId = '') {
  const { data, isLoading, isError } = usePaymentStatus(
    { billerAccountPublicId },
    { product: ProductConnectionProductType.MULTI_BILL },
    { query: { enabled: billerAccountPublicId !== '' } },
  );
  const payments = useMemo(
    () => paymentsOfBill(data ?? [], billerAccountPublicId),
    [data, billerAccountPublicId],
  );
  return { payments, isLoading, hasFailed: isError && !data };
}
