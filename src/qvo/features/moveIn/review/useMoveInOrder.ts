/*
 * Gathers the account, product connection, card, plan, schedule and costs into the one order that
 * the review page and the payment share. `getReviewAmounts` turns them into amounts on each
 * render. Gaining focus renews the costs and, once it is known, the schedule. After an offer has
 * been evaluated, `readIsAmountUnchanged` fetches again and compares the result with the amounts
 * of the render it belongs to.
 */
import { useIsFetching, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { getGetBillBreakdownQueryKey } from '@qvo/providers/api/codegen/bills/bills';
import { useGetCards } from '@qvo/providers/api/codegen/wallet/wallet';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionOfferState } from '@qvo/providers/api/codegen/schemas/productConnectionOfferState';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useOfferSchedule } from '@qvo/providers/api/hooks/useOfferSchedule';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useIsFocused } from '@qvo/utils/useIsFocused';
import { useOnboardingPaymentBreakdown } from '@qvo/features/fees/useOnboardingPaymentBreakdown';
import { useOfferSelectedInstallmentPlanType } from '@qvo/features/fees/useOfferSelectedInstallmentPlanType';

import { getReviewAmounts } from './reviewAmounts';

/** The amounts, plan and card of the payment. */
export function useMoveInOrder() {
  const isMoveInV2 = useFeatureFlag(AmplitudeFeatureFlag.MoveInV2);
  const { categoryType } = useProduct();
  const account = useAccount({ refetchOnMount: 'always' });
  const { offerId, billerAccountPublicId } = account;
  const { productConnection, isLoading: isConnectionLoading } = useProductConnection();
  // A connection that has not loaded is not pending, so the schedule query then depends on the
  // account and category alone.
  const isOfferPending = productConnection?.offerState === ProductConnectionOfferState.PENDING;
  const isScheduleKnown = Boolean(billerAccountPublicId && categoryType) && !isOfferPending;

  const cards = useGetCards(undefined, { query: { enabled: Boolean(billerAccountPublicId) } });
  const schedule = useOfferSchedule(
    { billerAccountPublicId },
    { product: categoryType },
    { enabled: isScheduleKnown },
  );
  const { payments } = schedule;
  const plan = useOfferSelectedInstallmentPlanType();
  const breakdown = useOnboardingPaymentBreakdown();

  const queryClient = useQueryClient();
  // Query keys match by prefix. Keeping only the first element reaches the breakdown queries
  // whatever their parameters are, both when counting fetches and when invalidating.
  const costsKey = getGetBillBreakdownQueryKey({ billerAccountPublicId }).slice(0, 1);
  const isReadingCosts = useIsFetching({ queryKey: costsKey }) > 0;
  const renewCosts = () => queryClient.invalidateQueries({ queryKey: costsKey });

  // Fees depend on the card, which may have changed since the screen was last focused.
  const isFocused = useIsFocused();
  // An effect event sees the latest `schedule` and `isScheduleKnown` without making them
  // dependencies. As a plain dependency, the changing query result could start the effect again
  // after its own refetch.
  const renewAmounts = useEffectEvent(() => {
    void renewCosts();
    // `refetch` ignores `enabled`, hence the check. With `cancelRefetch: false`, a request already
    // under way, such as the first load, is joined and not restarted.
    if (isScheduleKnown) void schedule.refetch({ cancelRefetch: false });
  });
  // `isScheduleKnown` is a dependency so that a schedule that becomes known while the page is
  // focused is renewed too.
  useEffect(() => {
    if (isFocused) renewAmounts();
  }, [isFocused, isScheduleKnown]);

  // Shared by both calculations, so that the comparison below differs only in the schedule, not in
  // the plan or the flag.
  const facts = { isMoveInV2, selectedPlanType: plan.selectedInstallmentPlanType, breakdown };
  const amounts = getReviewAmounts({ ...facts, isScheduleKnown, payments });

  /** Refetches the amounts after the evaluation and compares them with what the user saw. */
  const readIsAmountUnchanged = async () => {
    // Without `throwOnError`, a failed refetch would resolve with whatever data is in the cache.
    // Here it rejects, and the caller stops before accepting the offer.
    const [{ data }] = await Promise.all([schedule.refetch({ throwOnError: true }), renewCosts()]);
    // `isScheduleKnown` is forced to true because this closure still belongs to the render in
    // which the offer was pending.
    const due = getReviewAmounts({ ...facts, isScheduleKnown: true, payments: data });
    // `amounts` is what that render showed. If it was 1 and 2 from the breakdown and the schedule
    // now gives 40_000 and 10_100, the result is false.
    return due.dueTodayCents === amounts.dueTodayCents && due.baseCents === amounts.baseCents;
  };

  return {
    ...amounts,
    readIsAmountUnchanged,
    isReadingAmounts: isReadingCosts || schedule.isFetching,
    offerId,
    billerAccountPublicId,
    accountData: account.accountData,
    categoryType,
    isMoveIn: productConnection?.categoryType === ProductConnectionCategoryType.MOVE_IN,
    isOfferPending,
    payments,
    card: cards.data?.default,
    isPlanLoading: plan.isLoading,
    /** Behind the amounts, the plan and the card. */
    reads: [cards, schedule, ...plan.reads, ...breakdown.reads],
    isLoading:
      account.isLoading ||
      isConnectionLoading ||
      cards.isLoading ||
      schedule.isLoading ||
      schedule.isFetching ||
      isReadingCosts ||
      plan.isLoading ||
      breakdown.isLoading,
  };
}

export type MoveInOrder = ReturnType<typeof useMoveInOrder>;
