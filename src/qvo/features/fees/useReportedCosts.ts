import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useGetBillBreakdown } from '@qvo/providers/api/codegen/bills/bills';
import type { LineItem } from '@qvo/providers/api/codegen/models';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';

interface ReportedCosts {
  /** 0 where the property has reported nothing, or could not be asked. */
  totalCents: number;
  lineItems: readonly LineItem[];
  isLoading: boolean;
  /** Whether nothing more is to be expected. */
  isSettled: boolean;
}

interface Options {
  enabled?: boolean;
  /** Whether the earlier version may read the schedule. */
  isScheduleKnown?: boolean;
}

/** What the property says that moving in costs. */
export function useReportedCosts({
  enabled = true,
  isScheduleKnown = true,
}: Options = {}): ReportedCosts {
  const isMoveInV2 = useFeatureFlag(AmplitudeFeatureFlag.MoveInV2);
  const { billerAccountPublicId } = useAccount();
  const isAsked = enabled && Boolean(billerAccountPublicId);

  const breakdown = useGetBillBreakdown({ billerAccountPublicId }, undefined, {
    query: { enabled: isAsked && isMoveInV2 },
  });
  const schedule = usePaymentStatus(
    { billerAccountPublicId },
    { generalizedSchedule: true },
    { enabled: isAsked && !isMoveInV2 && isScheduleKnown },
  );

  if (isMoveInV2) {
    const { data, isLoading, isFetched } = breakdown;
    const { totalAmount: totalCents = 0, lineItems = [] } = data ?? {};
    return { totalCents, lineItems, isLoading, isSettled: isFetched || !isAsked };
  }
  const { payments, isLoading, isFetched, isFetching } = schedule;
  const { totalAmountCents: totalCents = 0, lineItems = [] } = payments?.[0] ?? {};
  return {
    totalCents,
    lineItems,
    isLoading,
    isSettled: (isFetched && !isFetching) || !isAsked,
  };
}
