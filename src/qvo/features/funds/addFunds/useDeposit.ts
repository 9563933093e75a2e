import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { buildAuthInfo } from '@qvo/features/payments/buildAuthInfo';
import { ThreeDSecureWebviewOrigin } from '@qvo/features/payments/threeDSecureWebviewOrigin';
import type { ShowOutcome } from '@qvo/features/payments/useThreeDSecure';
import { useStayOnScreen } from '@qvo/navigation/useStayOnScreen';
import { useCompleteAuth } from '@qvo/providers/api/codegen/payments/payments';
import { useAddFunds } from '@qvo/providers/api/codegen/wallet/wallet';
import { WENT_THROUGH } from '@qvo/providers/api/hooks/usePaymentLock';

import { getErrorCode, toErrorProperties } from '../transfer/errorCode';
import { useFundsTransfer, type Transfer } from '../transfer/useFundsTransfer';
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
  const { funds, lock, ...transfer } = useFundsTransfer('deposit');
  const [isCompleted, setIsCompleted] = useState(false);

  // "Done" can replace the result screen and leave this form behind it.
  const navigation = useNavigation();
  const startOver = useEffectEvent(() => {
    onReturnAfterSuccess();
    setIsCompleted(false);
  });
  useEffect(() => {
    if (isCompleted) return navigation.addListener('focus', () => startOver());
  }, [isCompleted, navigation]);

  const handleAddFundsSuccess = (): ShowOutcome => {
    const deposited = transfer.settle();
    void logEvent(Analytics.Events.ADD_FUNDS_SUCCESS);
    setIsCompleted(true);
    return () => {
      showSuccess(deposited);
      return true;
    };
  };

  const handleAddFundsFailure = (error: unknown): ShowOutcome => {
    const refused = transfer.settle(error);
    return () => {
      void logEvent(Analytics.Events.ADD_FUNDS_ERROR, toErrorProperties(error));
      showError(getErrorCode(error), refused?.amount);
      return true;
    };
  };

  const challenge = useDepositChallenge({
    lock,
    onComplete: async (stripe3dsAuthId, send) => {
      try {
        await send(() => completeAuth({ data: { stripe3dsAuthId } }));
      } catch (error) {
        void logEvent(ThreeDSecureCompleteAuthFailureAnalyticsEvent(ORIGIN));
        return handleAddFundsFailure(error);
      }
      const showOutcome = handleAddFundsSuccess();
      void logEvent(ThreeDSecureCompleteAuthSuccessAnalyticsEvent(ORIGIN));
      return showOutcome;
    },
  });

  useStayOnScreen(lock.isBusy ? lock.holdsScreen : isCompleted || challenge.isRunning);

  const deposit = (request: Transfer, paymentMethodId: number | undefined) =>
    lock.run(async (send) => {
      void logEvent(Analytics.Events.ADD_FUNDS_CLICKED, { object_name: ObjectType.PRIMARY_CTA });
      try {
        const authInfo = await buildAuthInfo();
        const response = await send(async () => {
          await transfer.begin(request);
          return addFunds({ data: { amount: request.amount, paymentMethodId, authInfo } });
        });
        if (response === WENT_THROUGH || !response?.stripe3dsRequired) handleAddFundsSuccess()();
        else if (challenge.start(response)) return false;
        else showError();
      } catch (error) {
        handleAddFundsFailure(error)();
      }
      return true;
    });

  return { funds, deposit, challenge, isDepositing: lock.isBusy || isCompleted };
}
