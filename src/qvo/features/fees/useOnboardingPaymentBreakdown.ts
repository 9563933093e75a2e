/*
 * Brings two sources of move-in costs into one shape: costs reported by the property and costs
 * entered by hand. Both hooks run on every render, and the flag together with the reported total
 * decides whose amounts, lines and fee are returned. Callers can tell the source by isManualEntry.
 */
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import type { LineItem } from '@qvo/providers/api/codegen/models';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { ProductConnectionOfferState } from '@qvo/providers/api/codegen/schemas/productConnectionOfferState';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { roundHalfUp } from '@qvo/utils/money';

import {
  usePaymentManualEntryBreakdownData,
  type BreakdownOptions,
} from './usePaymentManualEntryBreakdownData';
import { useReportedCosts } from './useReportedCosts';

/** The schedule, which the earlier version reads, marks it by the type alone. */
const isFee = ({ lineItemType, processingFeePercent }: LineItem) =>
  Boolean(processingFeePercent) || lineItemType === LineItemLineItemType.PROCESSING_FEE;

/** "3.0% bill payment fee" */
const describeFee = ({ processingFeePercent = 0, displayTitle = '' }: LineItem) =>
  `${roundHalfUp(processingFeePercent * 100, 1).toFixed(1)}% ${displayTitle.toLowerCase()}`;

/** The costs of moving in: those that the property reports, else those that the customer enters. */
export function useOnboardingPaymentBreakdown(options: BreakdownOptions = {}) {
  const isBillPulled = useFeatureFlag(AmplitudeFeatureFlag.MoveInBillPull);
  const { categoryType } = useProduct();
  const { isLoading: isAccountLoading } = useAccount();
  const { productConnection, isLoading: isConnectionLoading } = useProductConnection();
  const isPending = productConnection?.offerState === ProductConnectionOfferState.PENDING;

  // Hooks cannot be called conditionally, so the flag is passed on as an option instead.
  const reported = useReportedCosts({
    enabled: isBillPulled,
    isScheduleKnown: Boolean(categoryType) && !isPending,
  });
  const entered = usePaymentManualEntryBreakdownData(options);
  // With the flag on, manual entry is chosen only once loading has ended with a total of 0. While
  // loading the result counts as reported, so the entry form is not offered too early.
  const isManualEntry = !isBillPulled || (!reported.isLoading && reported.totalCents === 0);

  const lineItems = isManualEntry
    ? entered.lineItems
    : reported.lineItems.filter(
        ({ lineItemType }) => lineItemType === LineItemLineItemType.GENERIC_BREAKDOWN,
      );
  // Searched in the unfiltered lines, because the filter above drops a reported processing fee.
  const fee = (isManualEntry ? entered : reported).lineItems.find(isFee);
  const feeCents = fee?.amountCents ?? 0;

  // The reported total includes the fee, so a total of 205000 with a fee of 5000 leaves 200000 as
  // the amount. A fee known by its type alone has no percentage and gets no label. The entered
  // reads are listed only when they are the source in use.
  return {
    isManualEntry,
    amountCents: isManualEntry ? entered.amountCents : reported.totalCents - feeCents,
    totalAmountCents: isManualEntry ? entered.totalAmountCents : reported.totalCents,
    lineItems,
    processingFeeLabel: fee?.processingFeePercent && feeCents > 0 ? describeFee(fee) : undefined,
    isLoading: isAccountLoading || isConnectionLoading || reported.isLoading || entered.isLoading,
    reads: [...reported.reads, ...(isManualEntry ? entered.reads : [])],
  };
}
