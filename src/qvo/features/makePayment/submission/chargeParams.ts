/*
 * Turns the payment context into the query of a charge request. The payment type is settled first,
 * because it decides whether the payment is identified by its public id or by its intent id. The
 * product comes from the multi-bill flag or the connected product's category, with SPLIT_RENT as
 * the fallback.
 */
import type { ParamsOf } from '@qvo/providers/api/codegen/endpoints';
import { ChargePaymentV3PaymentType } from '@qvo/providers/api/codegen/schemas/chargePaymentV3PaymentType';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';

import type { MakePaymentTemplateContext } from '../data/useMakePaymentContext';

function getPaymentType({ flags, searchParams }: MakePaymentTemplateContext) {
  // Tested first, so this flag wins over the down-payment and service-issue ones.
  if (flags.isMMF) return ChargePaymentV3PaymentType.MMF;
  // A service issue counts as a first payment unless the context is a repayment: isServiceIssue
  // with isRepayment gives REPAYMENT.
  return flags.isDownPayment || (searchParams.isServiceIssue && !flags.isRepayment)
    ? ChargePaymentV3PaymentType.DOWN_PAYMENT
    : ChargePaymentV3PaymentType.REPAYMENT;
}

/** The query that tells the server which payment a charge is for. */
export function getChargeParams(context: MakePaymentTemplateContext): ParamsOf<'chargePaymentV3'> {
  const { flags, data } = context;
  const { billTransactionId, userPaymentPublicId, intentId } = data.paymentData ?? {};
  const paymentType = getPaymentType(context);
  const isFirstPayment = paymentType === ChargePaymentV3PaymentType.DOWN_PAYMENT;
  // A first payment goes without its public id. The early-pay issue can send both ids when its
  // type is not DOWN_PAYMENT.
  return {
    paymentType,
    billTransactionId,
    paymentPublicId: isFirstPayment ? undefined : userPaymentPublicId,
    intentId: isFirstPayment || flags.isStandardDDAEarlyPayRequiredIssue ? intentId : undefined,
    ...(flags.isMultiBill
      ? {
          product: ProductConnectionProductType.MULTI_BILL,
          billerAccountPublicId: data.billerAccountPublicId,
        }
      : {
          product: data.productConnection?.categoryType ?? ProductConnectionCategoryType.SPLIT_RENT,
        }),
  };
}
