/*
 * Lets the user choose between splitting a bill and paying it in full, then has usePlanEvaluation
 * ask the server. A granted plan leads to the next screen with its offer id, while a denied or
 * failed one opens the failure modal. If split pay was wanted but pay in full came back, the
 * screen stays, keeps that offer in fallback and disables split pay, so the next press can go on
 * with the stored offer. Each attempt runs inside run, whose busy flag drives the button.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';
import { Platform } from 'react-native';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { BillNotLoaded } from '@qvo/navigation/BillNotLoaded';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useNavigateWhenFocused } from '@qvo/navigation/useNavigateWhenFocused';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';

import { EvaluateOfferFailureModal } from '../EvaluateOfferFailureModal';
import { LoadingPage } from '../LoadingPage';
import { navigateToBillsHome } from '../navigateToBillsHome';
import { PAYMENT_PLAN } from '../PAYMENT_PLAN';
import { PaymentSelection } from '../PaymentSelection';
import { MultiBillCreditCheckLoadingModal } from './MultiBillCreditCheckLoadingModal';
import { usePlanEvaluation } from './usePlanEvaluation';

const { CcPlanSelectionClickedAnalyticsEvent, CcApplicationRejectedAnalyticsEvent } =
  AnalyticsV2.ControlCenterBillsSetupEvents;
const { SPLIT_PAY, PAY_IN_FULL } = PAYMENT_PLAN;

/** iOS drops a modal that is presented while another is still closing. */
const MODAL_CLOSE_MS = Platform.OS === 'ios' ? 600 : 0;

/** The user picks a plan for the bill just pulled, and the server decides whether to grant it. */
export function PaymentSelectionScreen() {
  const { billerAccountPublicId, billerName: provider_name } = useTextParams();
  const status = useMultiBillStatus(billerAccountPublicId, { alone: true });
  const { bill } = status;
  const evaluate = usePlanEvaluation(billerAccountPublicId);
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const { logEvent } = useAnalytics();
  const navigateWhenFocused = useNavigateWhenFocused();
  const { isBusy, run } = useBusyUntilAway();
  const { modalRef: loadingRef, openModal: openLoading, closeModal: closeLoading } = useModalRef();
  const { modalRef: failureRef, openModal: openFailure } = useModalRef();
  // Set when split pay was requested but only pay in full was granted.
  const [fallback, setFallback] = useState<{ offerId?: string }>();

  // Loading has to be ruled out first, or a bill still being read would show as BillNotLoaded.
  if (status.isLoading) {
    return (
      <LoadingPage
        testID="payment-selection-screen"
        spinnerTestID="payment-selection-loading-spinner"
      />
    );
  }

  if (!bill) return <BillNotLoaded reads={[status]} />;

  const logClick = (properties: { object_name: string; plan_name?: PAYMENT_PLAN }) => {
    // Once a fallback exists split pay is disabled, so the event lists one plan instead of the
    // comma-separated pair.
    const available_plans = fallback ? PAY_IN_FULL : `${SPLIT_PAY},${PAY_IN_FULL}`;
    void logEvent(
      CcPlanSelectionClickedAnalyticsEvent({ ...properties, provider_name, available_plans }),
    );
  };

  // The plan picks the route: split pay goes to the approved screen, pay in full straight to the
  // payment details, which also need the biller's name.
  const continueWith = (plan: PAYMENT_PLAN, offerId: string | undefined) => {
    navigateWhenFocused(() =>
      router.push(
        plan === SPLIT_PAY
          ? { pathname: Screens.BILL_CONNECT_APPROVED, params: { billerAccountPublicId, offerId } }
          : {
              pathname: Screens.BILL_CONNECT_PAYMENT_DETAILS,
              params: { billerAccountPublicId, billerName: bill.billerName, offerId },
            },
      ),
    );
    // true reports that a move to another screen was requested; the false results of
    // handleContinue mean the user stays here.
    return true;
  };

  const handleContinue = async (wanted: PAYMENT_PLAN) => {
    // The server has already granted this offer, so it is reused without a second evaluation.
    if (fallback && wanted === PAY_IN_FULL) return continueWith(PAY_IN_FULL, fallback.offerId);

    if (wanted === SPLIT_PAY) openLoading();
    logClick({ object_name: ObjectType.CONTINUE, plan_name: wanted });
    // evaluate turns its errors into a failed outcome instead of rejecting, so closeLoading is
    // reached after failures too.
    const result = await evaluate(wanted, bill.actualBalance ?? 0);
    closeLoading();

    if (result.outcome === 'denied') {
      void logEvent(CcApplicationRejectedAnalyticsEvent({ plan_name: wanted, provider_name }));
    }
    // Denied and failed share one modal, but only a denial is logged as a rejection.
    if (result.outcome !== 'granted') {
      await new Promise((resolve) => setTimeout(resolve, MODAL_CLOSE_MS));
      openFailure();
      return false;
    }
    // With SPLIT_PAY wanted and PAY_IN_FULL granted, the offer id is stored and the user has to
    // press continue again, so the other plan is not taken without consent.
    if (wanted === SPLIT_PAY && result.plan === PAY_IN_FULL) {
      setFallback({ offerId: result.offerId });
      return false;
    }
    return continueWith(result.plan, result.offerId);
  };

  return (
    <>
      <PaymentSelection
        initialValue={fallback && PAY_IN_FULL}
        splitPayDisabled={Boolean(fallback)}
        isCtaLoading={isBusy}
        onContinue={(plan) => void run(() => handleContinue(plan))}
        onHandleExplanationPress={() => logClick({ object_name: 'cant_split_costs' })}
        testID="payment-selection"
      />
      <MultiBillCreditCheckLoadingModal ref={loadingRef} testID="credit-check-loading-modal" />
      <EvaluateOfferFailureModal
        ref={failureRef}
        onLeave={() => navigateToBillsHome(invalidateQueryPrefixes)}
        testID="evaluate-offer-failure-modal"
      />
    </>
  );
}
