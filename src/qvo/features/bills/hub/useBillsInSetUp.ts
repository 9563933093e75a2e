/*
 * Looks up the onboarding statuses of the given bills in one request and treats a bill as in
 * set-up when a returned status belongs to it.
 */
import { useGetBillOnboardingStatuses } from '@qvo/providers/api/codegen/bills/bills';
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';

/** Tells which bills are connected, but still have no accepted payment plan. */
export function useBillsInSetUp(bills: readonly MultiBillStatus[]) {
  const { data: onboardingStatuses, isLoading } = useGetBillOnboardingStatuses({
    billerAccountPublicIds: bills.map((bill) => bill.billerAccountPublicId),
  });
  // Also false while there is no data yet, so callers that must tell the two apart need
  // `isLoading`.
  const isInSetUp = ({ billerAccountPublicId }: MultiBillStatus) =>
    Boolean(
      onboardingStatuses?.some(
        ({ billerAccount }) => billerAccount?.billerAccountPublicId === billerAccountPublicId,
      ),
    );
  return { isInSetUp, isLoading };
}
