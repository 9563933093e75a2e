/*
 * Derives the booleans that describe a visit, in two stages. `getPreOrchestrationFlags` needs only
 * the route parameters, the product connection and the category type, so its result can steer
 * which payment data is requested. `getFlags` then copies those flags, adds the ones read from the
 * payment's category, and may withdraw `isPayingOutstandingBalance` once the payment is known.
 * Both work from their arguments alone.
 */
import type { PaymentStatusFull, ProductConnection } from '@qvo/providers/api/codegen/models';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { getIsFirstPayment } from '@qvo/utils/payments';
import { isApartFromBalance, paysBalanceFirst } from '@qvo/utils/payments/isPayable';

import type { MakePaymentSearchParams } from './searchParams';

/** What is known about a visit before its payment has loaded. */
export function getPreOrchestrationFlags(
  searchParams: MakePaymentSearchParams,
  productConnection: ProductConnection | undefined,
  { categoryType }: { categoryType?: ProductConnectionCategoryType },
) {
  const isMultiBill = searchParams.productType === ProductConnectionProductType.MULTI_BILL;
  // Either source is enough: a visit without the route parameter still counts as behind when the
  // connection's status puts the balance first.
  const isBehind =
    searchParams.isPayingOutstandingBalance || paysBalanceFirst(productConnection?.status);
  return {
    isStandardDDAEarlyPayRequiredIssue:
      searchParams.serviceIssueCode === BillStatusServiceIssueCode.EARLY_PAY_PAYMENT_REQUIRED,
    // Overdue rent is never collected through a household bill.
    isPayingOutstandingBalance: isBehind && !isMultiBill,
    shouldUsePaymentBreakdownPreview: isMultiBill,
    isMoveIn: categoryType === ProductConnectionCategoryType.MOVE_IN,
    isMultiBill,
  };
}

export type PreOrchestrationFlags = ReturnType<typeof getPreOrchestrationFlags>;

interface PaymentSources {
  paymentData?: PaymentStatusFull;
  paymentStatusData?: PaymentStatusFull[];
  productConnection?: ProductConnection;
}

export function getFlags(
  visit: PreOrchestrationFlags,
  { paymentId }: MakePaymentSearchParams,
  { paymentData: payment, paymentStatusData, productConnection }: PaymentSources,
) {
  // Before the payment that a link names is read, nobody knows whether it is part of the balance.
  const isApart = payment
    ? isApartFromBalance(payment, productConnection?.status)
    : Boolean(paymentId) && !paymentStatusData;
  // `isApart` can only clear the balance flag, not set it. With a `paymentId` but no rows yet, the
  // flag is off; if the rows arrive without a matching payment, `isApart` turns false and the
  // visit's own value stands again.
  return {
    ...visit,
    isPayingOutstandingBalance: visit.isPayingOutstandingBalance && !isApart,
    isDownPayment: getIsFirstPayment(payment?.category),
    isRepayment: payment?.category === PaymentStatusFullCategory.REPAYMENT,
    isMMF: payment?.category === PaymentStatusFullCategory.MMF,
  };
}

export type MakePaymentFlags = ReturnType<typeof getFlags>;
