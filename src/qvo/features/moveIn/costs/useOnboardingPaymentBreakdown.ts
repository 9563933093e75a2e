/*
 * Chooses between two sources of costs and returns them in one shape. Both sources are read on
 * each render; the entered amount wins if the pull flag is off or if the reported total turns out
 * to be 0. The loading flag covers the account, the connection and both sources, so the amounts
 * are final only once it is false.
 */
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { ProductConnectionOfferState } from '@qvo/providers/api/codegen/schemas/productConnectionOfferState';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import {
  usePaymentManualEntryBreakdownData,
  type BreakdownOptions,
} from './usePaymentManualEntryBreakdownData';
import { useReportedCosts } from './useReportedCosts';

/** The costs of moving in: those that the property reports, else those that the customer enters. */
export function useOnboardingPaymentBreakdown(options: BreakdownOptions = {}) {
  const isBillPulled = useFeatureFlag(AmplitudeFeatureFlag.MoveInBillPull);
  const { categoryType } = useProduct();
  const { isLoading: isAccountLoading } = useAccount();
  const { productConnection, isLoading: isConnectionLoading } = useProductConnection();
  const isPending = productConnection?.offerState === ProductConnectionOfferState.PENDING;

  const reported = useReportedCosts({
    enabled: isBillPulled,
    isScheduleKnown: Boolean(categoryType) && !isPending,
  });
  const entered = usePaymentManualEntryBreakdownData(options);
  // Stays false while the reported costs load, so a total that is still 0 isn't mistaken for a
  // missing one.
  const isManualEntry = !isBillPulled || (!reported.isLoading && reported.totalCents === 0);

  // The filter affects the listed lines only; the reported total stays as it is.
  const lineItems = isManualEntry
    ? entered.lineItems
    : reported.lineItems.filter(
        ({ lineItemType }) => lineItemType === LineItemLineItemType.GENERIC_BREAKDOWN,
      );
  // The first listed line with a fee percentage other than 0 is the fee. A reported total of
  // 202000 with a fee line of 2000 gives an amount of 200000; without such a line, amount and
  // total are equal.
  const fee = lineItems.find(({ processingFeePercent }) => processingFeePercent);
  const feeCents = fee?.amountCents ?? 0;

  return {
    isManualEntry,
    amountCents: isManualEntry ? entered.amountCents : reported.totalCents - feeCents,
    totalAmountCents: isManualEntry ? entered.totalAmountCents : reported.totalCents,
    lineItems,
    isLoading: isAccountLoading || isConnectionLoading || reported.isLoading || entered.isLoading,
  };
}
