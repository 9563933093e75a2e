/*
 * Saves the plan that the user is not on, remembers which one it was, and can save the opposite
 * one again. Both directions go through `save`, which reports a failure to `onError` and tells its
 * caller to stop. The callbacks run only after a successful save, and an undo also waits for the
 * affected queries to be invalidated.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { getGetPaymentPlanOptionsQueryKey } from '@qvo/providers/api/codegen/account/account';
import { getGetBillQueryKey } from '@qvo/providers/api/codegen/bills/bills';
import { getPaymentStatusQueryKey } from '@qvo/providers/api/codegen/payments/payments';
import { SetPaymentPlanRequestPaymentPlanType } from '@qvo/providers/api/codegen/schemas/setPaymentPlanRequestPaymentPlanType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { usePaymentPlan } from '../usePaymentPlan';

const {
  PaymentPlanConfirmedAnalyticsEvent,
  PifConfirmationUndoClickedAnalyticsEvent,
  PifConfirmationUndoConfirmedAnalyticsEvent,
} = AnalyticsV2.PaymentPlanEvents;
const { PAY_IN_FULL, SPLIT_RENT } = SetPaymentPlanRequestPaymentPlanType;

type Plan = SetPaymentPlanRequestPaymentPlanType;

/**
 * Analytics calls the split plan `split_pay`, unlike the API value SPLIT_RENT.
 */
export const toAnalyticsPlan = (plan: Plan) => (plan === PAY_IN_FULL ? 'pay_in_full' : 'split_pay');

interface Options {
  onSwitched: () => void;
  onUndone: () => void;
  onError: () => void;
}

/** Switches to the plan that the user is not on, and back again. */
export function usePlanSwitch({ onSwitched, onUndone, onError }: Options) {
  const { logEvent } = useAnalytics();
  const { billerAccountPublicId } = useAccount();
  const { currentPlan, isOnSplitRent, setPaymentPlan, isSaving } = usePaymentPlan();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const [switchedToPlan, setSwitchedToPlan] = useState<Plan>();
  const { isBusy: isUndoing, run } = useBusyUntilAway();
  // Follows the current plan, so it can turn around once a switch is saved.
  const selectedPlan = isOnSplitRent ? PAY_IN_FULL : SPLIT_RENT;

  // Covers the bill, the payment status and the plan options of this account, the data that
  // depends on the plan.
  const refresh = () => {
    const account = { billerAccountPublicId };
    return invalidateQueryPrefixes([
      getGetBillQueryKey(account),
      getPaymentStatusQueryKey(account),
      getGetPaymentPlanOptionsQueryKey(account),
    ]);
  };

  /** Resolves to whether the plan is saved. */
  const save = async (plan: Plan) => {
    try {
      await setPaymentPlan(plan);
      return true;
    } catch {
      // The error is reported here and not thrown again, so callers only have to return on false.
      onError();
      return false;
    }
  };

  const executePlanSwitch = useSingleFlight(async () => {
    if (!(await save(selectedPlan))) return;
    void logEvent(
      PaymentPlanConfirmedAnalyticsEvent({
        target_plan: toAnalyticsPlan(selectedPlan),
        current_plan: currentPlan ?? '',
        selected_plan: selectedPlan,
      }),
    );
    // Set before `onSwitched`, because the confirmation that it opens takes its text and its undo
    // label from this value.
    setSwitchedToPlan(selectedPlan);
    onSwitched();
  });

  const undo = async () => {
    // Before a successful switch there is nothing to take back, so nothing is sent.
    if (!switchedToPlan) return false;
    const properties = { reverted_from: toAnalyticsPlan(switchedToPlan) };
    void logEvent(PifConfirmationUndoClickedAnalyticsEvent(properties));
    // Derived from `switchedToPlan` and not from `selectedPlan`, which may have turned around by
    // now. After a switch to PAY_IN_FULL this saves SPLIT_RENT. A failed save leaves `onUndone`
    // uncalled, so the user can try again.
    if (!(await save(switchedToPlan === PAY_IN_FULL ? SPLIT_RENT : PAY_IN_FULL))) return false;
    await refresh();
    void logEvent(PifConfirmationUndoConfirmedAnalyticsEvent(properties));
    onUndone();
    return true;
  };

  return {
    selectedPlan,
    switchedToPlan,
    // Both wrappers drop the promise, so they fit callbacks that return nothing.
    executePlanSwitch: () => void executePlanSwitch(),
    handleUndo: () => void run(undo),
    isSaving,
    isUndoing,
  };
}
