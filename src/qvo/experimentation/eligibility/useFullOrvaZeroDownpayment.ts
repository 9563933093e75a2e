/*
 * Detects customers on a zero-down plan and whether they can start paying rent without a down
 * payment. The flag gates every answer, the payment schedule decides the plan, and the plan
 * decides whether the available actions are requested. The loading state and refetch of the
 * schedule are passed on, so callers can tell "no" from "not known yet".
 */
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';
import { useGetAvailableActions } from '@qvo/providers/api/codegen/payments/payments';
import { AvailableActionAvailableActionsItem } from '@qvo/providers/api/codegen/schemas/availableActionAvailableActionsItem';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { isZeroDownSchedule } from '@qvo/utils/payments/isZeroDownSchedule';

const GENERALIZED_SCHEDULE = { generalizedSchedule: true, copySupport: 'setting' } as const;

/** Zero-down plans: the whole rent is repaid later, in several payments. */
export function useFullOrvaZeroDownpayment(shouldUseGeneralizedSchedule = false) {
  const { billerAccountPublicId = '' } = useAccount();
  const isOn = useExperimentation().isFeatureFlagEnabled(
    AmplitudeFeatureFlag.FullOrvaZeroDownPayment,
  );
  const schedule = usePaymentStatus(
    { billerAccountPublicId },
    shouldUseGeneralizedSchedule ? GENERALIZED_SCHEDULE : undefined,
  );

  const isFullOrvaUser = isOn && isZeroDownSchedule(schedule.nonMembershipPayments);

  // Waits for a schedule that proves to be zero-down, which spares other customers the request.
  const { data, queryKey } = useGetAvailableActions(
    { billerAccountPublicId },
    { query: { enabled: isFullOrvaUser } },
  );
  // Stays undefined until actions arrive; `Boolean` below turns that into false, so the button is
  // hidden meanwhile.
  const canStartWithoutDownPayment = data?.availableActions?.includes(
    AvailableActionAvailableActionsItem.START_FULFILLMENT_NO_DP,
  );
  return {
    isFullOrvaUser,
    /** Until the schedule has loaded, `isFullOrvaUser` is false for everyone. */
    isPlanUnknown: isOn && !schedule.payments,
    isPlanLoading: isOn && schedule.isLoading,
    refetchPlan: schedule.refetch,
    queryKey,
    canShowPayRentWithOrvaButton: isOn && Boolean(canStartWithoutDownPayment),
  };
}
