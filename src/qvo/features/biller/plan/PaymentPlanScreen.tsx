/*
 * Lets the user switch a bill between split pay and paying in full, starting from the current
 * plan. Continue logs the choice, saves it only if it differs, and then leaves. A change that
 * doesn't succeed opens a failure modal instead, from which the user goes back or to the bills.
 * While the plan data is loading, the selection is already shown and only its button waits.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { PaymentPlanType } from '@qvo/analytics/eventValues';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { EvaluateOfferFailureModal } from '@qvo/features/billConnect/EvaluateOfferFailureModal';
import { PAYMENT_PLAN } from '@qvo/features/billConnect/PAYMENT_PLAN';
import { PaymentSelection } from '@qvo/features/billConnect/PaymentSelection';
import { BillNotLoaded } from '@qvo/navigation/BillNotLoaded';
import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread, hasFailed } from '@qvo/providers/api/reads';

import { useLeaveAfterSave } from '../shared/useLeaveAfterSave';
import { usePlanChange } from './usePlanChange';

const { CcPaymentPlanSelectionClickedAnalyticsEvent } = AnalyticsV2.ControlCenterBillsInAppEvents;

/** Changes a bill's plan from its settings. */
export function PaymentPlanScreen() {
  const { billerAccountPublicId } = useTextParams();
  const status = useMultiBillStatus(billerAccountPublicId, { alone: true });
  const { currentPlan, billPayFeePercent, isLoading, changePlan, ...plan } =
    usePlanChange(billerAccountPublicId);
  const { logEvent } = useAnalytics();
  const { isBusy, run } = useBusyUntilAway();
  const leave = useLeaveAfterSave();
  const { modalRef, openModal: openFailure } = useModalRef();

  // Only failed reads replace the screen here; ones that are still on their way don't, so that the
  // selection can show with a waiting button.
  const unread = [...getUnread(status), ...plan.unread];
  if (hasFailed(unread)) return <PageNotLoaded reads={unread} />;
  if (!status.bill) {
    return <BillNotLoaded reads={[status]} />;
  }

  // Inside this handler `plan` is the picked plan and hides the outer `plan`, which carries the
  // unread reads.
  const handleContinue = async (plan: PAYMENT_PLAN) => {
    const payment_plan =
      plan === PAYMENT_PLAN.SPLIT_PAY ? PaymentPlanType.SPLIT_PAY : PaymentPlanType.PAY_IN_FULL;
    void logEvent(
      CcPaymentPlanSelectionClickedAnalyticsEvent({ object_name: payment_plan, payment_plan }),
    );
    // The order matters: an unchanged plan short-circuits before `changePlan`, so nothing is sent
    // and the user simply leaves. The modal opens only after a real attempt came back false.
    if (plan === currentPlan || (await changePlan(plan))) return leave();
    openFailure();
    return false;
  };

  return (
    <>
      <PaymentSelection
        initialValue={currentPlan}
        billPayFeePercent={billPayFeePercent}
        isCtaLoading={isLoading || isBusy}
        onContinue={(plan) => void run(() => handleContinue(plan))}
        testID="payment-plan-selection"
      />
      <EvaluateOfferFailureModal
        ref={modalRef}
        onLeave={() => goBackOr(Screens.BILLS)}
        testID="update-plan-failure-modal"
      />
    </>
  );
}
