/*
 * Asks the server what a payment would cost with another card or repayment date, and returns the
 * total and changed line items with loading and read state. The bill comes from the caller or else
 * from the account and its current balance. That bill, the payment's category and the pricing flag
 * then decide whether the request may run. `shouldUseComparisonPayment` is returned too, so a
 * caller can tell a comparison that does not apply from one that has no data yet.
 */
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { usePaymentStatusComparisonV2 } from '@qvo/providers/api/codegen/payments/payments';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useFrontendPricingQ32025 } from '@qvo/providers/api/hooks/useFrontendPricingQ32025';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { DateTime, getISOFormatDateString } from '@qvo/utils/dates';

interface ComparisonOptions {
  estimatedRepaymentDate?: string;
  paymentMethodId?: number;
  /** The bill being paid, if it is not the current rent bill at its current balance. */
  bill?: { billerAccountPublicId?: string; amountCents?: number };
}

/** What the server says a payment costs under the new pricing, with another card or on another date. */
export function usePaymentStatusComparison(
  payment: PaymentStatusFull | undefined,
  { estimatedRepaymentDate, paymentMethodId, bill }: ComparisonOptions = {},
  enabled = true,
) {
  const account = useAccount();
  const { balanceAmount } = useBillStatus();
  const { categoryType } = useProduct();
  const { showFrontendPricingQ32025, ...pricing } = useFrontendPricingQ32025();

  // The fallback replaces the bill as a whole, not field by field. A `bill` with an amount but no
  // account id leaves the id undefined, and the query below stays disabled.
  const { billerAccountPublicId, amountCents } = bill ?? {
    billerAccountPublicId: account.billerAccountPublicId,
    amountCents: balanceAmount,
  };
  const isDownPayment = payment?.category === PaymentStatusFullCategory.DOWN_PAYMENT;
  // A down payment is priced from the bill amount, where 0 still counts as known; other categories
  // need an existing payment id. An undefined `payment` takes the second branch and gives false.
  const canCompare = isDownPayment
    ? amountCents !== undefined
    : Boolean(payment?.userPaymentPublicId);
  // A chosen card asks for the comparison even while the pricing flag is off.
  const shouldUseComparisonPayment = showFrontendPricingQ32025 || paymentMethodId !== undefined;

  const query = usePaymentStatusComparisonV2(
    { billerAccountPublicId },
    {
      categoryType: categoryType ?? ProductConnectionCategoryType.SPLIT_RENT,
      userPaymentPublicId: payment?.userPaymentPublicId,
      estimatedRepaymentDate: estimatedRepaymentDate ?? getISOFormatDateString(DateTime.now()),
      paymentMethodId,
      ...(isDownPayment && {
        totalBillAmountCents: amountCents,
        paymentCategoryType: PaymentStatusFullCategory.DOWN_PAYMENT,
      }),
    },
    {
      query: {
        enabled:
          enabled && canCompare && Boolean(billerAccountPublicId) && shouldUseComparisonPayment,
        // The total depends on the default card, which can change between two visits.
        staleTime: 0,
      },
    },
  );

  // `isFetching` is also true during a refetch, so loading can be reported while earlier figures
  // are still present.
  const { data, isFetching } = query;
  return {
    shouldUseComparisonPayment,
    changedLineItems: data?.changes?.changedLineItems,
    totalAmount:
      data?.changes?.totalAmountCents?.projected || data?.paymentStatus?.totalAmountCents,
    isPaymentStatusComparisonLoading: shouldUseComparisonPayment && isFetching,
    reads: [...pricing.reads, ...(shouldUseComparisonPayment ? [query] : [])],
  };
}
