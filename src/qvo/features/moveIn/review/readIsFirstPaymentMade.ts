/*
 * Asks the payment status endpoint whether the down payment of a product is complete. An empty
 * list gives false, but a failed request rejects, so a caller can tell "not paid" from "not known"
 * and must not treat the two alike.
 */
import type { ParamsOf } from '@qvo/providers/api/codegen/endpoints';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';

export async function readIsFirstPaymentMade(
  billerAccountPublicId: string | undefined,
  product: ParamsOf<'paymentStatus'>['product'],
): Promise<boolean> {
  const payments = await callEndpoint('paymentStatus', {
    pathParams: { billerAccountPublicId },
    params: { product, isActivity: true },
  });
  return payments.some(
    ({ category, status }) =>
      category === PaymentStatusFullCategory.DOWN_PAYMENT &&
      status === PaymentStatusFullStatus.COMPLETE,
  );
}
