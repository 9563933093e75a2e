import { AnalyticsV2 } from '@varno/analytics';
import { useNavigation } from 'expo-router';
import { useRef, useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ThreeDSecureWebviewOrigin } from '@qvo/features/payments/threeDSecureWebviewOrigin';
import { useThreeDSecure, type ShowOutcome } from '@qvo/features/payments/useThreeDSecure';
import { router } from '@qvo/navigation/router';
import { useHardwareBack } from '@qvo/navigation/useHardwareBack';
import { getUserId } from '@qvo/providers/api/client';
import type { ThreeDSecureChallenge } from '@qvo/providers/api/codegen/models';
import { isPaymentFinished } from '@qvo/providers/api/codegen/payments/isPaymentFinished';
import {
  isResponseLost,
  usePaymentLock,
  WENT_THROUGH,
  type SendPayment,
  type WentThrough,
} from '@qvo/providers/api/hooks/usePaymentLock';
import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('makePayment');
const origin = ThreeDSecureWebviewOrigin.MAKE_PAYMENT;
const {
  ThreeDSecureCompleteAuthFailureAnalyticsEvent,
  ThreeDSecureCompleteAuthSuccessAnalyticsEvent,
} = AnalyticsV2.ThreeDSecureWebviewEvents;

/** A reply that still asks for a challenge although none can run. Nothing was charged. */
export class UnfinishedPaymentError extends Error {
  override name = 'UnfinishedPaymentError';
}

/** No response came, and the server could not confirm the payment. It may have been charged. */
export class UnconfirmedPaymentError extends Error {
  override name = 'UnconfirmedPaymentError';

  constructor(
    readonly amount: number,
    cause: unknown,
  ) {
    super('The outcome of the payment is unknown', { cause });
  }
}

/** One press of a pay button. It is fixed at the press, so a repeat sends the same request. */
export interface PaymentAttempt {
  /** In cents. */
  amount: number;
  /** Gets the authentication id when it is repeated after a challenge. */
  request: (authId?: number) => Promise<ThreeDSecureChallenge | undefined>;
  /** Tells this payment from others of the same bill, also after the screen was opened again. */
  operation: string;
  /** Asks the server whether the payment was made, for when its response is lost. */
  hasGoneThrough: () => Promise<boolean>;
  onPaid: () => ShowOutcome | Promise<ShowOutcome>;
  onFailed: (error: unknown) => ShowOutcome | Promise<ShowOutcome>;
}

/** By bill and operation, the payment whose outcome is unknown. It outlives the screen, like the lock's mark. */
const useLostAttempts = createAuthenticatedStore<Record<string, PaymentAttempt | undefined>>()(
  () => ({}),
);

/** Takes a payment from the press to its outcome: once, through the bank's challenge if it asks. */
export function usePaymentRunner(billerAccountPublicId: string | undefined) {
  const { logEvent } = useAnalytics();
  const navigation = useNavigation();
  const [isSending, setIsSending] = useState(false);
  const current = useRef<PaymentAttempt>(undefined);
  const key = `payment:${billerAccountPublicId}`;
  const lock = usePaymentLock({
    key,
    operation: 'payment',
    readBack: async () => (await current.current?.hasGoneThrough()) ?? false,
  });

  /** Resolves to how the outcome is shown, or to nothing when a challenge has started. */
  const sendAttempt = async (attempt: PaymentAttempt, send: SendPayment, authId?: number) => {
    const isRepeat = authId !== undefined;
    const { operation, hasGoneThrough: readBack } = attempt;
    const lostKey = `${key} ${operation}`;
    const setLost = (lost?: PaymentAttempt) => useLostAttempts.setState({ [lostKey]: lost });
    let paid = attempt;
    setIsSending(true);
    try {
      const request = () => {
        setLost(undefined);
        return attempt.request(authId);
      };
      const reply = await send(request, { operation, readBack }).catch((error: unknown) => {
        if (!isResponseLost(error)) throw error;
        setLost(useLostAttempts.getState()[lostKey] ?? attempt);
        throw new UnconfirmedPaymentError(attempt.amount, error);
      });
      // An earlier payment was found done instead, and the user must hear of that amount.
      const lost = useLostAttempts.getState()[lostKey];
      if (lost && lost.amount !== attempt.amount) paid = lost;
      setLost(undefined);
      if (reply !== WENT_THROUGH && !isPaymentFinished(reply)) {
        if (!isRepeat && challenge.handle3DSResponse(reply ?? {})) return undefined;
        throw new UnfinishedPaymentError('3DS required but the challenge cannot run');
      }
    } catch (error) {
      if (isRepeat) void logEvent(ThreeDSecureCompleteAuthFailureAnalyticsEvent({ origin }));
      return attempt.onFailed(error);
    }
    const showOutcome = await paid.onPaid();
    if (isRepeat) void logEvent(ThreeDSecureCompleteAuthSuccessAnalyticsEvent({ origin }));
    return showOutcome;
  };

  const finish = (showOutcome: ShowOutcome | undefined) => {
    setIsSending(false);
    return showOutcome?.() === true;
  };

  const challenge: ReturnType<typeof useThreeDSecure<WentThrough>> = useThreeDSecure({
    lock,
    onComplete: async (authId, send) => {
      const showOutcome = current.current && (await sendAttempt(current.current, send, authId));
      return () => finish(showOutcome);
    },
  });

  const isBusy = lock.isBusy || challenge.isProcessing;
  useHardwareBack(() => {}, lock.isBusy ? lock.holdsScreen : challenge.isProcessing);

  /** `prepare` runs under the lock. Nothing is sent if it yields no attempt or the user has left. */
  const pay = (prepare: () => PaymentAttempt | undefined | Promise<PaymentAttempt | undefined>) => {
    if (challenge.isProcessing) return;
    lock
      .run(async (send) => {
        const attempt = await prepare();
        if (!attempt || !navigation.isFocused()) return false;
        current.current = attempt;
        const userId = getUserId();
        const showOutcome = await sendAttempt(attempt, send);
        // The user can sign out while a charge hangs, and the next user must not see its outcome.
        return finish(getUserId() === userId ? showOutcome : undefined);
      })
      .catch((error: unknown) => {
        setIsSending(false);
        logger.error('The payment could not be started', undefined, error);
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
