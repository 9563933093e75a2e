import { useEffect, useEffectEvent } from 'react';

import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useGetCards } from '@qvo/providers/api/codegen/wallet/wallet';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionOfferState } from '@qvo/providers/api/codegen/schemas/productConnectionOfferState';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { useOnboardingPaymentBreakdown } from '@qvo/features/fees/useOnboardingPaymentBreakdown';
import { useOfferSelectedInstallmentPlanType } from '@qvo/features/fees/useOfferSelectedInstallmentPlanType';
import { getReviewAmounts } from './reviewAmounts';

/** What is about to be paid, by which plan and from which card. */
export function useMoveInOrder() {
  const isMoveInV2 = useFeatureFlag(AmplitudeFeatureFlag.MoveInV2);
  const { categoryType } = useProduct();
  const account = useAccount({ refetchOnMount: 'always' });
  const { offerId, billerAccountPublicId } = account;
  const { productConnection, isLoading: isConnectionLoading } = useProductConnection();
  const isOfferPending = productConnection?.offerState === ProductConnectionOfferState.PENDING;
  const isScheduleKnown = Boolean(billerAccountPublicId && categoryType) && !isOfferPending;

  const cards = useGetCards(undefined, { query: { enabled: Boolean(billerAccountPublicId) } });
  const schedule = usePaymentStatus(
    { billerAccountPublicId },
    { product: categoryType, generalizedSchedule: true },
    { enabled: isScheduleKnown },
  );
  const { payments } = schedule;
  const plan = useOfferSelectedInstallmentPlanType();
  const breakdown = useOnboardingPaymentBreakdown();

  // Another card may bring other fees.
  const isFocused = useIsFocused();
  const renewSchedule = useEffectEvent(() => void schedule.refetch({ cancelRefetch: false }));
  useEffect(() => {
    if (isFocused && isScheduleKnown) renewSchedule();
  }, [isFocused, isScheduleKnown]);

  return {
    ...getReviewAmounts({
      isMoveInV2,
      isScheduleKnown,
      payments,
      selectedPlanType: plan.selectedInstallmentPlanType,
      breakdown,
    }),
    offerId,
    billerAccountPublicId,
    accountData: account.accountData,
    categoryType,
    isMoveIn: productConnection?.categoryType === ProductConnectionCategoryType.MOVE_IN,
    isOfferPending,
    payments,
    card: cards.data?.default,
    isPlanLoading: plan.isLoading,
    isLoading:
      account.isLoading ||
      isConnectionLoading ||
      cards.isLoading ||
      schedule.isLoading ||
      schedule.isFetching ||
      plan.isLoading ||
      breakdown.isLoading,
  };
}

export type MoveInOrder = ReturnType<typeof useMoveInOrder>;
