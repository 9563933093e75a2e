/*
 * Decides where paying leads and what a payment is called in analytics, both from its category and
 * plan type. The first payment of a split goes to the review screen; everything else goes to the
 * make payment screen through `getMakePaymentRoute`. Amounts and flags are passed as strings, and
 * unknown amounts as undefined.
 */
import { BillsHomePaymentObject } from '@qvo/analytics/eventValues';
import { Screens } from '@qvo/navigation/types';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { DateTime, getDateTimeFromISO } from '@qvo/utils/dates';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';

import type { MultiBillPayment } from './hubPayments';

const { ADDITIONAL_DOWN_PAYMENT, DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;

export const isSplit = (payment: PaymentStatusFull) =>
  payment.installmentPlanType === PaymentStatusFullInstallmentPlanType.SPLIT_2;

/**
 * Both tests are needed: a down payment without the split plan is a full payment, and the split
 * plan alone would also fit a repayment.
 */
const isFirstOfSplit = (payment: PaymentStatusFull) =>
  payment.category === DOWN_PAYMENT && isSplit(payment);

/** How analytics names a payment. */
export function getPaymentObjectName(payment: PaymentStatusFull) {
  // An additional down payment is named `PAYMENT_1` whatever its plan type, yet `getPayNowRoute`
  // does not send it to review.
  if (isFirstOfSplit(payment) || payment.category === ADDITIONAL_DOWN_PAYMENT)
    return BillsHomePaymentObject.PAYMENT_1;
  return payment.category === REPAYMENT
    ? BillsHomePaymentObject.PAYMENT_2
    : BillsHomePaymentObject.FULL_PAYMENT;
}

/** The make payment screen for one payment of a household bill. Unknown amounts are left out. */
export const getMakePaymentRoute = (
  billerAccountPublicId: string | undefined,
  paymentId: string | undefined,
  amounts: { bill?: number | null; payment?: number } = {},
) => ({
  pathname: Screens.MAKE_PAYMENT,
  params: {
    billerAccountPublicId,
    paymentId,
    forceTemplateExperience: 'true',
    productType: ProductConnectionProductType.MULTI_BILL,
    redirectOnSuccessRoute: Screens.BILLS,
    rentAmount: amounts.bill?.toString(),
    downpaymentDisplayAmount: amounts.payment?.toString(),
  },
});

/** The route for "Pay now" in the hub. The first payment of a split is reviewed first. */
export function getPayNowRoute(payment: MultiBillPayment) {
  const { id, billerAccountPublicId, dueDate, connectedBill } = payment;
  const amount = getCurrentAmount(payment);
  if (isFirstOfSplit(payment)) {
    const isDueThisMonth = getDateTimeFromISO(dueDate).month === DateTime.now().month;
    return {
      pathname: Screens.BILLS_REVIEW_PAYMENTS,
      params: {
        billerAccountPublicId,
        paymentPublicId: id,
        paymentAmount: amount?.toString(),
        shouldOverrideBpMonth: isDueThisMonth ? undefined : 'true',
      },
    };
  }
  // For the remaining split payments both amounts are left out. Otherwise the bill's balance and
  // the current amount go along; a balance of 0 is sent as `0`, while a removed bill has none and
  // its amount stays undefined.
  const amounts = isSplit(payment) ? {} : { bill: connectedBill?.actualBalance, payment: amount };
  return getMakePaymentRoute(billerAccountPublicId, id, amounts);
}
