import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useGetBillBreakdown } from '@qvo/providers/api/codegen/bills/bills';
import type { LineItem } from '@qvo/providers/api/codegen/models';
import { OrvaError } from '@qvo/providers/api/errors';
import { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { getUnread, type Read } from '@qvo/providers/api/reads';

import { getPlanPayments } from './useGetInstallmentPlanBreakdown';

const { FULL } = PaymentStatusFullInstallmentPlanType;

interface ReportedCosts {
  /** 0 where the property has reported nothing, or is not `isSettled` yet. */
  totalCents: number;
  lineItems: readonly LineItem[];
  isLoading: boolean;
  /** Whether nothing more is to be expected. */
  isSettled: boolean;
  /** Any error of the server means that the property cannot tell. */
  reads: Read[];
}

interface Options {
  enabled?: boolean;
  /** Whether the earlier version may read the schedule. */
  isScheduleKnown?: boolean;
}

const isOpen = ({ error }: Read) => !(error instanceof OrvaError);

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
    const reads = [breakdown].filter(isOpen);
    const { totalAmount: totalCents = 0, lineItems = [] } = data ?? {};
    const isSettled = (isFetched && getUnread(...reads).length === 0) || !isAsked;
    return { totalCents, lineItems, isLoading, isSettled, reads };
  }
  const { payments, isLoading, isFetched, isFetching } = schedule;
  // The schedule lists every plan, and these customers pay at once.
  const [inFull = payments?.[0]] = getPlanPayments(payments, FULL);
  const { totalAmountCents: totalCents = 0, lineItems = [] } = inFull ?? {};
  const reads = [schedule].filter(isOpen);
  return {
    totalCents,
    lineItems,
    isLoading,
    isSettled: (isFetched && !isFetching && getUnread(...reads).length === 0) || !isAsked,
    reads,
  };
}
