/*
 * Runs the submission behind the confirm button. `confirm` hands one `submit` function to the
 * offer lock: with an active product connection it refetches the bill and pays; otherwise it
 * accepts the offer, finishes the onboarding and pays only if autopay is off. `isAccepted`
 * outlives a failure in a later step, so the next press resumes after the acceptance.
 */
import { Analytics } from '@varno/analytics';
import { useRef, useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { router } from '@qvo/navigation/router';
import { useNavigateWhenFocused } from '@qvo/navigation/useNavigateWhenFocused';
import { useSetAutopayStatus } from '@qvo/providers/api/codegen/account/account';
import { getGetBillQueryKey } from '@qvo/providers/api/codegen/bills/bills';
import { useAcceptOffer } from '@qvo/providers/api/codegen/offers/offers';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { useOfferLock, type SendAcceptance } from '@qvo/providers/api/hooks/useOfferLock';
import { getErrorMessage } from '@qvo/utils/getErrorMessage';
import { getLogger } from '@qvo/utils/logger';

import { isOutsideKelvoBpOnboardingWindow } from '../../bpWindow';
import {
  OnboardingFailureCode,
  postOnboardingCompleted,
  postOnboardingFailure,
} from '../../messaging';
import { KelvoScreen } from '../KelvoScreen';
import type { ConfirmScheduleInformation } from './usePartnerConfirmScheduleInformation';
import { useRentPayment } from './useRentPayment';

const logger = getLogger('PartnerConfirmSchedulePage');

const isOutsideWindow = () => isOutsideKelvoBpOnboardingWindow(new Date());

/** Accepts the offer, applies the autopay choice, tells the host and pays where autopay will not. */
export function useConfirmSchedule(data: ConfirmScheduleInformation) {
  const { offerId, billerAccountPublicId, agreements } = data;
  const isPaymentFlow = data.lookupProductConnectionStatus === ProductConnectionStatus.ACTIVE;
  const { logEvent, setUserProperty } = useAnalytics();
  const invalidate = useInvalidateQueryPrefixes();
  const leave = useNavigateWhenFocused();
  const { mutateAsync: acceptOffer } = useAcceptOffer();
  const { mutateAsync: setAutopayStatus } = useSetAutopayStatus();
  const { refetchBill, startPayment } = useRentPayment(billerAccountPublicId, isPaymentFlow);
  const lock = useOfferLock(offerId, data.terms);
  // A ref and not state, because `submit` reads it right after `accept` within the same call,
  // where a state variable would still hold the old value.
  const isAccepted = useRef(false);
  const [isSubmitted, setIsSubmitted] = useState(false);

  // Reports a failure by leaving `isAccepted` false and not by throwing; the error page and the
  // message to the host are already taken care of here.
  const accept = async (send: SendAcceptance) => {
    try {
      if (!offerId) throw new Error('There is no offer to accept');
      await send(() =>
        acceptOffer({
          pathParams: { offerId },
          data: { agreements: agreements.map(({ type }) => type) },
        }),
      );
      isAccepted.current = true;
      void logEvent(Analytics.Events.ACCEPT_OFFER_SUCCESS);
    } catch (error) {
      logger.error(
        `AcceptOfferError - message: ${getErrorMessage(error)} - reason: ${(error as Error).cause}`,
      );
      leave(() => router.replace(KelvoScreen.GENERIC_ERROR));
      postOnboardingFailure({
        failureCode: OnboardingFailureCode.ACCEPT_OFFER,
        outsideBP: isOutsideWindow(),
      });
    }
  };

  /** Resolves to false if autopay is still on against the customer's choice. */
  const finishOnboarding = async (autopayEnabled: boolean) => {
    await invalidate([getGetBillQueryKey({ billerAccountPublicId })]);
    if (!autopayEnabled) {
      try {
        await setAutopayStatus({
          pathParams: { billerAccountPublicId: billerAccountPublicId ?? '' },
          data: { status: AutopayStatusStatus.DISABLED },
        });
      } catch (error) {
        logger.error('Turning autopay off failed', undefined, error);
        // Leaving here skips both the completion message and the payment. The next press tries
        // autopay again without a second acceptance.
        return false;
      }
      await refetchBill();
    }
    // The first 19 characters end at the seconds, so a tail such as '.456Z' is cut off; the time
    // is UTC.
    void setUserProperty?.(
      'onboarding_completion_timestamp',
      new Date().toISOString().slice(0, 19),
    );
    postOnboardingCompleted({ autopayEnabled, outsideBP: isOutsideWindow() });
    return true;
  };

  const confirm = (autopayEnabled: boolean, onStart: () => void) => {
    const submit = async (send: SendAcceptance) => {
      onStart();
      if (isPaymentFlow) {
        await refetchBill();
      } else {
        // The server refuses a second acceptance, so a retry skips this step.
        if (!isAccepted.current) await accept(send);
        // The failed acceptance has already asked to leave for the error page, so neither
        // onboarding nor payment may follow.
        if (!isAccepted.current) return true;
        if (!(await finishOnboarding(autopayEnabled))) return false;
      }
      // Not reset afterwards, so the button stays busy and a second press cannot start another
      // payment.
      setIsSubmitted(true);
      // The payment flow shows no autopay switch and pays in either case. In onboarding, a
      // customer who keeps autopay on is done at this point, and one who turned it off pays now.
      if (isPaymentFlow || !autopayEnabled) startPayment();
      return false;
    };
    // Read before the run begins, so it is true only if an earlier press got the offer accepted.
    return lock.run(submit, { isRepeat: isAccepted.current });
  };

  return { confirm, isBusy: lock.isBusy || isSubmitted };
}
