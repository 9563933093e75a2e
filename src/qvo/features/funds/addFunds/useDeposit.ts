/*
 * Runs a deposit under a payment lock: it sends the request, starts a bank challenge if the
 * response asks for one, and opens the result screen. A deposit without a challenge finishes
 * inside deposit; a challenged one finishes later in onComplete, which picks up the transfer and
 * attempt from a shared ref. Both paths use the same success and failure handlers. After a success
 * the form stays busy until it regains focus.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { buildAuthInfo } from '@qvo/features/payments/buildAuthInfo';
import { ThreeDSecureWebviewOrigin } from '@qvo/features/payments/threeDSecureWebviewOrigin';
import type { ShowOutcome } from '@qvo/features/payments/useThreeDSecure';
import { useStayOnScreen } from '@qvo/navigation/useStayOnScreen';
import { useCompleteAuth } from '@qvo/providers/api/codegen/payments/payments';
import { useAddFunds } from '@qvo/providers/api/codegen/wallet/wallet';
import { WENT_THROUGH, type Attempt } from '@qvo/providers/api/hooks/usePaymentLock';

import { toErrorProperties } from '../transfer/errorCode';
import { useFundsTransfer, type Transfer } from '../transfer/useFundsTransfer';
import { useRefreshWallet } from '../transfer/useRefreshWallet';
import { useAddFundsResults } from './useAddFundsResults';
import { useDepositChallenge } from './useDepositChallenge';

const {
  ThreeDSecureCompleteAuthFailureAnalyticsEvent,
  ThreeDSecureCompleteAuthSuccessAnalyticsEvent,
} = AnalyticsV2.ThreeDSecureWebviewEvents;

const ORIGIN = { origin: ThreeDSecureWebviewOrigin.ADD_FUNDS };

/** Takes a deposit from the press, through the bank's challenge, to the result screen. */
export function useDeposit({ onReturnAfterSuccess }: { onReturnAfterSuccess: () => void }) {
  const { logEvent } = useAnalytics();
  const { mutateAsync: addFunds } = useAddFunds();
  const { mutateAsync: completeAuth } = useCompleteAuth();
  const { showSuccess, showError } = useAddFundsResults();
  const refreshWallet = useRefreshWallet();
  const { funds, lock, prepare } = useFundsTransfer('deposit');
  // Set by deposit and read by onComplete, possibly many renders later. Nothing rendered depends
  // on it, so a ref is enough.
  const challenged = useRef<{ transfer: Transfer; attempt: Attempt }>(undefined);
  const [isCompleted, setIsCompleted] = useState(false);

  // "Done" can replace the result screen and leave this form behind it.
  const navigation = useNavigation();
  // As an effect event it sees the latest onReturnAfterSuccess without making the listener
  // subscribe again.
  const startOver = useEffectEvent(() => {
    onReturnAfterSuccess();
    setIsCompleted(false);
  });
  // Listens only after a success. addListener returns its unsubscribe function, which serves as
  // the effect's cleanup.
  useEffect(() => {
    if (isCompleted) return navigation.addListener('focus', () => startOver());
  }, [isCompleted, navigation]);

  // Refreshes, logs and locks the form at once but returns the navigation as a function, so the
  // caller decides when the result screen opens. That function returns true once it has opened the
  // screen.
  const handleAddFundsSuccess = (transfer: Transfer): ShowOutcome => {
    void refreshWallet();
    void logEvent(Analytics.Events.ADD_FUNDS_SUCCESS);
    setIsCompleted(true);
    return () => {
      showSuccess(transfer);
      return true;
    };
  };

  const handleAddFundsFailure = (error: unknown, { amount }: Transfer): ShowOutcome => {
    void refreshWallet();
    return () => {
      void logEvent(Analytics.Events.ADD_FUNDS_ERROR, toErrorProperties(error));
      showError(error, amount);
      return true;
    };
  };

  const challenge = useDepositChallenge({
    lock,
    onComplete: async (stripe3dsAuthId, send) => {
      // Never undefined here, since deposit fills the ref before it calls challenge.start.
      const { transfer, attempt } = challenged.current!;
      try {
        // Completing reuses the deposit's own attempt, so the lock ties both requests to one
        // payment.
        await send(() => completeAuth({ data: { stripe3dsAuthId } }), attempt);
      } catch (error) {
        void logEvent(ThreeDSecureCompleteAuthFailureAnalyticsEvent(ORIGIN));
        return handleAddFundsFailure(error, transfer);
      }
      // Kept outside the try, so an error thrown by the success handling is not reported as a
      // failed payment.
      const showOutcome = handleAddFundsSuccess(transfer);
      void logEvent(ThreeDSecureCompleteAuthSuccessAnalyticsEvent(ORIGIN));
      return showOutcome;
    },
  });

  // While the lock is busy it alone decides whether the user may leave; otherwise a finished
  // deposit or a running challenge holds the screen.
  useStayOnScreen(lock.isBusy ? lock.holdsScreen : isCompleted || challenge.isRunning);

  const deposit = (transfer: Transfer, paymentMethodId: number | undefined) =>
    lock.run(async (send) => {
      void logEvent(Analytics.Events.ADD_FUNDS_CLICKED, { object_name: ObjectType.PRIMARY_CTA });
      try {
        // Inside the try, so a failure to collect this data ends on the error screen too.
        const authInfo = await buildAuthInfo();
        const { attempt, sendRequest } = prepare(transfer, () =>
          addFunds({ data: { amount: transfer.amount, paymentMethodId, authInfo } }),
        );
        challenged.current = { transfer, attempt };
        const response = await send(sendRequest, attempt);
        // An empty response counts as success, just like WENT_THROUGH; only stripe3dsRequired
        // leads to a challenge. If that starts, false says that no result is shown yet. If it
        // cannot start, the generic error appears.
        if (response === WENT_THROUGH || !response?.stripe3dsRequired) {
          handleAddFundsSuccess(transfer)();
        } else if (challenge.start(response)) return false;
        else showError();
      } catch (error) {
        handleAddFundsFailure(error, transfer)();
      }
      return true;
    });

  return { funds, deposit, challenge, isDepositing: lock.isBusy || isCompleted };
}
