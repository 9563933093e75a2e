/*
 * Fetches the payments of one biller account and derives from them what screens show: the payment
 * to make next, its number, totals and method labels. The bill status supplies the month and the
 * product provider the category, and both go into the request. `describePayments` then turns the
 * response into a memoized view that is merged into the query result. For multi-bill products,
 * single payments are picked from those of the given account only.
 */
import { useMemo } from 'react';

import { useProduct } from '@qvo/providers/product/ProductProvider';
import { isSameMonth } from '@qvo/utils/dates';
import { isLatestTransactionFailed } from '@qvo/utils/payments';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';
import { getPaidAmount } from '@qvo/utils/payments/getPaidAmount';
import { isPastDue } from '@qvo/utils/payments/isPayable';
import { isStillToPay } from '@qvo/utils/payments/isStillToPay';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';
import { capitalizeFirstLetter } from '@qvo/utils/text';

import type { ParamsOf } from '../codegen/endpoints';
import type { QueryOptionsOf } from '../codegen/hooks';
import type { PaymentStatusFull } from '../codegen/models';
import { usePaymentStatus as usePaymentStatusQuery } from '../codegen/payments/payments';
import { PaymentStatusFullCategory } from '../codegen/schemas/paymentStatusFullCategory';
import { ProductConnectionCategoryType } from '../codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '../codegen/schemas/productConnectionProductType';
import { extendResult } from '../extendResult';
import { useBillStatus } from './useBillStatus';

type Params = ParamsOf<'paymentStatus'>;

interface Bill {
  /**
   * Without it the query stays disabled, whatever `queryOptions` says.
   */
  billerAccountPublicId?: string;
  /** Of a household bill, which can be at another month than the first one. */
  billDueDate?: string;
}

/** The payments of a biller account for one bill-pay month, by default that of the current bill. */
export function usePaymentStatus(
  { billerAccountPublicId, billDueDate }: Bill,
  params: Params = {},
  queryOptions?: QueryOptionsOf<'paymentStatus'>,
) {
  const { originalBpDate, isInitialLoading: isBillLoading } = useBillStatus();
  const { categoryType } = useProduct();

  // A generalized schedule or an activity list is not tied to a month, so it neither sends one nor
  // waits for the bill.
  const hasMonth = !params.generalizedSchedule && !params.isActivity;
  // Both dates are needed to tell. With the current bill in May and a `billDueDate` in June,
  // June's date is requested.
  const isAtOtherMonth = originalBpDate && billDueDate && !isSameMonth(billDueDate, originalBpDate);
  // A month given by the caller wins over both dates.
  const month = params.overrideBpMonth || (isAtOtherMonth ? billDueDate : originalBpDate);
  // A caller can switch the query off, but cannot switch it on without an account id.
  const isEnabled = Boolean(billerAccountPublicId) && queryOptions?.enabled !== false;
  // The month comes from the bill. Fetching before it arrives would send the request twice.
  const isWaitingForMonth = isEnabled && hasMonth && !month && isBillLoading;
  // A product given by the caller comes before the category of the provider. The mapped value also
  // decides below whether the list is narrowed to one bill.
  const product = toRequestedProduct(params.product ?? categoryType);
  // The computed values follow the spreads, so the caller's raw `product`, `overrideBpMonth` and
  // `enabled` cannot replace them. If the bill finishes loading without a month, the request goes
  // out without one.
  const query = usePaymentStatusQuery(
    { billerAccountPublicId },
    {
      ...params,
      overrideBpMonth: hasMonth ? month : undefined,
      product,
    },
    {
      query: {
        ...queryOptions,
        enabled: isEnabled && !isWaitingForMonth,
      },
    },
  );
  const { data: payments, isLoading, isFetching } = query;
  // Falling back to an empty list gives the view the same shape before the data arrives.
  const view = useMemo(() => {
    const all = payments ?? [];
    const isMultiBill = product === ProductConnectionProductType.MULTI_BILL;
    return describePayments(all, isMultiBill ? paymentsOfBill(all, billerAccountPublicId) : all);
  }, [payments, product, billerAccountPublicId]);

  // The query is disabled while it waits for the month and fetches nothing then, so the wait is
  // added to both flags. Otherwise the screen could take the missing payments for a finished
  // result.
  return extendResult(query, {
    ...view,
    payments,
    // What is due becomes past due while the payments stay the same.
    pastDuePayments: view.nonMembershipPayments.filter(isPastDue),
    hasLatestPaymentTransactionFailed: isLatestTransactionFailed,
    isLoading: isLoading || isWaitingForMonth,
    isFetching: isFetching || isWaitingForMonth,
  });
}

/** The product under which the server keeps the payments of a category. */
export function toRequestedProduct(product: Params['product']): Params['product'] {
  // Every multi-bill category maps to the one shared product; other values pass through, and a
  // missing one counts as split rent.
  if (isMultiBillCategoryType(product)) return ProductConnectionProductType.MULTI_BILL;
  return product || ProductConnectionCategoryType.SPLIT_RENT;
}

/** The lists cover the whole response; single payments are picked from those of the one bill. */
function describePayments(payments: PaymentStatusFull[], ofBill: PaymentStatusFull[]) {
  // Builds a filter for the given categories. A payment without a category matches none of them,
  // and so lands among the non-membership payments.
  const isOf =
    (...categories: (string | undefined)[]) =>
    ({ category }: PaymentStatusFull) =>
      categories.includes(category);
  const { MMF, DOWN_PAYMENT, REPAYMENT, ADDITIONAL_DOWN_PAYMENT } = PaymentStatusFullCategory;

  const membershipPayments = payments.filter(isOf(MMF));
  const nonMembershipPayments = payments.filter((payment) => !isOf(MMF)(payment));
  const repayments = ofBill.filter(isOf(REPAYMENT));
  const downPayment = ofBill.find(isOf(DOWN_PAYMENT));
  // The first repayment in response order that is still to pay; once none is, the first of all, or
  // undefined if there are none.
  const repayment = repayments.find(isStillToPay) ?? repayments[0];
  // These come before the repayments in the numbering. With one down payment and three repayments
  // of which the first is paid, `repaymentNumber` is 1 + 1 + 1 = 3. Without repayments the index
  // is -1, and the number is just the count of first payments, so it means something only together
  // with `repayment`.
  const firstPayments = ofBill.filter(isOf(DOWN_PAYMENT, ADDITIONAL_DOWN_PAYMENT));

  return {
    nonMembershipPayments,
    membershipPayment: membershipPayments[0],
    membershipPayments,
    downPayment,
    repayment,
    /** Its place among the bill's payments, from 1. */
    repaymentNumber:
      firstPayments.length + repayments.findIndex((payment) => payment === repayment) + 1,
    additionalDownPayment: ofBill.find(isOf(ADDITIONAL_DOWN_PAYMENT)),
    paymentNumber: payments.filter(isOf(DOWN_PAYMENT, REPAYMENT, ADDITIONAL_DOWN_PAYMENT)).length,
    downPaymentMethod: getMethodLabel(downPayment),
    repaymentMethod: getMethodLabel(repayment),
    totalAmount: sum(nonMembershipPayments, ({ totalAmountCents }) => totalAmountCents),
    amountPaid: getAmountPaid(payments),
  };
}

/** What has been paid so far, without membership fees. */
export function getAmountPaid(payments: PaymentStatusFull[]): number {
  const isFee = ({ category }: PaymentStatusFull) => category === PaymentStatusFullCategory.MMF;
  // A fee counts as 0 here, so callers can pass the whole, unfiltered response.
  return sum(payments, (payment) => (isFee(payment) ? 0 : getPaidAmount(payment)));
}

function sum(
  payments: PaymentStatusFull[],
  getAmount: (payment: PaymentStatusFull) => number | undefined,
): number {
  // A missing amount counts as 0: 500_00, undefined and 250_00 give 750_00. An empty list gives 0.
  return payments.reduce((total, payment) => total + (getAmount(payment) ?? 0), 0);
}

/** Read within a sentence. */
function getMethodLabel(payment: PaymentStatusFull | undefined): string {
  const { paymentMethodType = '', paymentMethodId } = payment?.paymentMethod ?? {};
  // A type without an id is not enough for a label, so the general phrase is used.
  if (!paymentMethodId) return 'your payment method';
  // For example, type "visa" with id 4242 reads "Visa 4242".
  return `${capitalizeFirstLetter(paymentMethodType)} ${paymentMethodId}`;
}
