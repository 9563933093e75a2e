/*
 * Switches the current rent payment to the virtual card, refreshes the cached data and then
 * decides where the user goes next. The hook returns one async function: it sends the switch
 * unless an earlier call already succeeded, then either finishes onboarding or refetches the
 * account and navigates. Failures of the switch or of the onboarding steps reach the caller, while
 * a failed refetch is merely logged. A ref carries the finished switch over to a retry.
 */
import type { QueryKey } from '@tanstack/react-query';
import { AnalyticsV2 } from '@varno/analytics';
import { useRef } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ModalType, OrvaVozezareIntegrationType } from '@qvo/analytics/eventValues';
import { useOrvaVozezareDDAPortalAmplitudeExperiment } from '@qvo/experimentation/eligibility/orvaVozezareDDAPortal';
import { toIntegrationType } from '@qvo/analytics/toIntegrationType';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { afterCacheRenders } from '@qvo/providers/api/afterCacheRenders';
import { getGetAccountQueryKey } from '@qvo/providers/api/codegen/account/account';
import { getGetBillQueryKey, useSwitchSelfpay } from '@qvo/providers/api/codegen/bills/bills';
import { getPaymentStatusQueryKey } from '@qvo/providers/api/codegen/payments/payments';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { wasDoneAnyway } from '@qvo/providers/api/confirmChange';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';

const { OaSwitchPaymentMethodAttemptedAnalyticsEvent, OaSwitchPaymentMethodResultAnalyticsEvent } =
  AnalyticsV2.OrvaVozezareEvents;

const logger = getLogger('useSwitchToCard');

/** Home refetches the bill and confirms the switch. */
export const goHomeAfterSwitch = () =>
  router.navigate({ pathname: Screens.HOME, params: { switchDDAtoVCSuccess: 'true' } });

/** Switches this month's rent to the virtual card and moves on. Rejects on failure. */
export function useSwitchToCard() {
  const { logEvent } = useAnalytics();
  const { isOnboarding } = useUserOnboardingFlow();
  const { completeStep, completeOnboarding } = useOnboardingNavigation();
  const { billTransactionId = '', payType, isOrvaVozezare } = useBillStatus();
  const { billerAccountPublicId } = useAccount();
  const { enabled: hasPortalPages } = useOrvaVozezareDDAPortalAmplitudeExperiment();
  const { mutateAsync: switchSelfPay } = useSwitchSelfpay();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  // A retry repeats only what has not succeeded yet.
  const hasSwitched = useRef(false);

  // Requests the bill afresh, since the payType from the hook above may still describe the state
  // before the switch.
  const paysByCard = async () => {
    const bill = await callEndpoint('getBill', { pathParams: { billerAccountPublicId } });
    return bill.orvaVozezarePayType === BillStatusOrvaVozezarePayType.VIRTUAL_CARD;
  };

  // Logs the attempt, then one result for it, both carrying the same pair of payment methods.
  const sendSwitch = async () => {
    const methods = {
      from_payment_method: toIntegrationType(payType, 'STANDARD_DDA'),
      to_payment_method: OrvaVozezareIntegrationType.VIRTUAL_CARD,
    };
    const logResult = (result: Record<string, string>) =>
      void logEvent(OaSwitchPaymentMethodResultAnalyticsEvent({ ...methods, ...result }));

    void logEvent(OaSwitchPaymentMethodAttemptedAnalyticsEvent(methods));
    try {
      await switchSelfPay({ params: { billTransactionId } });
    } catch (error) {
      // An error does not prove that the switch failed, for example when the response was lost on
      // the way back. If the check finds the bill already paid by card, the code falls through to
      // the success path; otherwise it logs the failure and rethrows, leaving hasSwitched false so
      // that a retry sends the switch again.
      if (!(await wasDoneAnyway(error, paysByCard))) {
        logResult({ result: ModalType.FAILURE, error_code: 'OASwitchPaymentMethodFailure' });
        throw error;
      }
    }
    hasSwitched.current = true;
    logResult({ result: ModalType.SUCCESS });
  };

  // The offer step has to succeed before onboarding is completed; a rejection from either one
  // reaches the caller.
  const finishOnboarding = async () => {
    await completeStep(OnboardingStepStep.ACCEPT_OFFER);
    await completeOnboarding();
  };

  // Refetches the given query along with the payment status. The error is caught because the
  // switch has already gone through by now, and a failed refetch should not make it look
  // otherwise.
  const refresh = (queryKey: QueryKey) =>
    invalidateQueryPrefixes([queryKey, getPaymentStatusQueryKey({ billerAccountPublicId })]).catch(
      (error: unknown) => logger.error('Failed to refetch the payments', undefined, error),
    );

  return async () => {
    // If completeStep rejects after a successful switch, the next call skips this line and goes on
    // with the refresh and the onboarding steps, so the payment is not switched twice.
    if (!hasSwitched.current) await sendSwitch();
    // All three conditions must hold to finish onboarding here; this branch returns without any
    // navigation of its own.
    if (hasPortalPages && isOnboarding && isOrvaVozezare) {
      await refresh(getGetBillQueryKey({ billerAccountPublicId }));
      return finishOnboarding();
    }

    // The help also opens from a sign-up, and home does not know yet that its offer is accepted.
    await refresh(getGetAccountQueryKey());
    await afterCacheRenders();
    // payType was captured when this function was created, so within this call it still holds that
    // value even after the refetch. Early-pay users see the explanation page first, and the rest
    // go straight home.
    if (payType === BillStatusOrvaVozezarePayType.EARLY_PAY_DDA) {
      router.navigate(Screens.SWITCH_DDA_TO_VC_INFO);
    } else {
      goHomeAfterSwitch();
    }
  };
}
