import { AnalyticsV2 } from '@varno/analytics';
import { useNavigation } from 'expo-router';
import { useRef, useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { ThreeDSecureWebviewOrigin } from '@qvo/features/payments/threeDSecureWebviewOrigin';
import { useThreeDSecure, type ShowOutcome } from '@qvo/features/payments/useThreeDSecure';
import { router } from '@qvo/navigation/router';
import { useHardwareBack } from '@qvo/navigation/useHardwareBack';
import { getUserId } from '@qvo/providers/api/client';
import type { ThreeDSecureChallenge } from '@qvo/providers/api/codegen/models';
import { isPaymentFinished } from '@qvo/providers/api/codegen/payments/isPaymentFinished';
import { useInvalidatePaymentQueries } from '@qvo/providers/api/hooks/useInvalidatePaymentQueries';
import {
  usePaymentLock,
  WENT_THROUGH,
  type Attempt,
  type SendPayment,
} from '@qvo/providers/api/hooks/usePaymentLock';
import type { Read } from '@qvo/providers/api/reads';
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('makePayment');
const origin = ThreeDSecureWebviewOrigin.MAKE_PAYMENT;
const {
  ThreeDSecureCompleteAuthFailureAnalyticsEvent,
  ThreeDSecureCompleteAuthSuccessAnalyticsEvent,
} = AnalyticsV2.ThreeDSecureWebviewEvents;

/** One press of a pay button. It is fixed at the press, so a repeat sends the same request. */
export interface PaymentAttempt extends Attempt {
  /** Gets the authentication id when it is repeated after a challenge. */
  request: (authId?: number) => Promise<ThreeDSecureChallenge | undefined>;
  onPaid: () => ShowOutcome | Promise<ShowOutcome>;
  onFailed: (error: unknown) => ShowOutcome | Promise<ShowOutcome>;
}

type Prepare = () => PaymentAttempt | undefined | Promise<PaymentAttempt | undefined>;

/** Takes a payment from the press to its outcome: once, through the bank's challenge if it asks. */
export function usePaymentRunner(billerAccountPublicId: string | undefined, terms: Read[]) {
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const navigation = useNavigation();
  const [isSending, setIsSending] = useState(false);
  const current = useRef<{ attempt: PaymentAttempt; userId: string | null }>(undefined);
  const lock = usePaymentLock({ key: `payment:${billerAccountPublicId}`, terms });
  const refreshPayments = useInvalidatePaymentQueries({ billerAccountPublicId });

  /** Resolves to how the outcome is shown, or to nothing when a challenge has started. */
  const sendAttempt = async (attempt: PaymentAttempt, send: SendPayment, authId?: number) => {
    const isRepeat = authId !== undefined;
    setIsSending(true);
    try {
      const reply = await send(() => attempt.request(authId), attempt);
      if (reply !== WENT_THROUGH && !isPaymentFinished(reply)) {
        if (!isRepeat && challenge.handle3DSResponse(reply ?? {})) return undefined;
        throw new Error('3DS required but the challenge cannot run');
      }
    } catch (error) {
      if (isRepeat) void logEvent(ThreeDSecureCompleteAuthFailureAnalyticsEvent({ origin }));
      return attempt.onFailed(error);
    }
    const showOutcome = await attempt.onPaid();
    if (isRepeat) void logEvent(ThreeDSecureCompleteAuthSuccessAnalyticsEvent({ origin }));
    return showOutcome;
  };

  const finish = (showOutcome: ShowOutcome | undefined) => {
    setIsSending(false);
    // The user can sign out meanwhile, and the next user must not see the outcome.
    if (!showOutcome || getUserId() !== current.current?.userId) return false;
    const hasNavigated = showOutcome() === true;
    // Not only when the result is left: a link can open a form that would still offer this payment.
    void refreshPayments();
    return hasNavigated;
  };

  const challenge: ReturnType<typeof useThreeDSecure> = useThreeDSecure({
    lock,
    onComplete: async (authId, send) => {
      const { attempt } = current.current ?? {};
      const showOutcome = attempt && (await sendAttempt(attempt, send, authId));
      return () => finish(showOutcome);
    },
  });

  const isBusy = lock.isBusy || challenge.isProcessing;
  useHardwareBack(() => {}, lock.isBusy ? lock.holdsScreen : challenge.isProcessing);

  /** Until the payment is sent, it can still be said that nothing was charged. */
  const prepareOrExplain = async (prepare: Prepare) => {
    try {
      return await prepare();
    } catch (error) {
      logger.error('The payment could not be started', undefined, error);
      openErrorModal();
      return undefined;
    }
  };

  /** `prepare` runs under the lock. Nothing is sent if it yields no attempt or the user has left. */
  const pay = (prepare: Prepare) => {
    if (challenge.isProcessing) return;
    lock
      .run(async (send) => {
        const attempt = await prepareOrExplain(prepare);
        if (!attempt || !navigation.isFocused()) return false;
        current.current = { attempt, userId: getUserId() };
        return finish(await sendAttempt(attempt, send));
      })
      .catch((error: unknown) => {
        setIsSending(false);
        logger.error('The outcome of the payment could not be shown', undefined, error);
      });
  };

  /** A user who got away during the charge still learns its outcome, on top of the screen they are on. */
  const toResultPage =
    (pathname: string, params: Record<string, string | undefined>): ShowOutcome =>
    () => {
      const present = Object.entries(params).filter(([, value]) => value !== undefined);
      const route = { pathname, params: Object.fromEntries(present) };
      if (navigation.isFocused()) router.replace(route);
      else router.push(route);
      return true;
    };

  return { pay, toResultPage, isBusy, isSending: isSending && lock.holdsScreen, challenge };
}

export type PaymentRunner = ReturnType<typeof usePaymentRunner>;
