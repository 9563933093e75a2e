import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';

import { checkBill } from './blockingRoutes';
import { useEmbedEligibility } from './useEmbedEligibility';
import { useFollowBlock } from './useFollowBlock';

/** Replaces the focused screen whenever the user or the current bill rules a payment out. */
export function useEmbedBlockingScreens() {
  const { isEmbedEligible, ...eligibility } = useEmbedEligibility();
  const bill = useBillStatus(isEmbedEligible);
  const isLoading = eligibility.isLoading || bill.isLoading;

  useFollowBlock(
    isEmbedEligible && !isLoading ? checkBill(bill.data, bill.billStatusError) : undefined,
  );
  return { isLoading, isEmbedEligible };
}
