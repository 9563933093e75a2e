import type { ParamsOf } from '@qvo/providers/api/codegen/endpoints';
import { usePaymentStatus } from '@qvo/providers/api/codegen/payments/payments';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { extendResult } from '@qvo/providers/api/extendResult';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';

/** The payments of one bill. Unlike the payment status view, this names no bill-pay month. */
export function useBillPaymentRows(
  billerAccountPublicId: string | undefined,
  params: ParamsOf<'paymentStatus'> = {},
  enabled = true,
) {
  const query = usePaymentStatus(
    { billerAccountPublicId },
    { product: ProductConnectionProductType.MULTI_BILL, ...params },
    { query: { enabled: enabled && Boolean(billerAccountPublicId), retryOnMount: true } },
  );

  return extendResult(query, {
    payments: paymentsOfBill(query.data ?? [], billerAccountPublicId),
  });
}
