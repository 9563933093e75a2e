/*
 * Takes a payment through the bank's 3-D Secure step and then repeats it. A reply with a challenge
 * address and id opens a modal, a timer callback swaps the modal for the webview, and an effect
 * sends the payment again once the webview is complete and hidden and the screen has the focus.
 * The repeat runs under the caller's lock with the id kept from the reply.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { LaunchDarklyFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useChallengeTimers } from '@qvo/features/payments/useChallengeTimers';
import { useThreeDSecure, type ChallengedPayment } from '@qvo/features/payments/useThreeDSecure';
import type { ThreeDSecureChallenge } from '@qvo/providers/api/codegen/models';
import { useHoldDuringChallenge } from '@qvo/providers/api/hooks/usePaymentLock';
import { useIsFocused } from '@qvo/utils/useIsFocused';

/** Runs the bank's challenge with the shared hook or, without the flag, with this screen's own. */
export function useReviewChallenge(payment: ChallengedPayment) {
  const isShared = useFeatureFlag(LaunchDarklyFeatureFlag.ThreeDSecureHookConsolidation);
  // Hooks can't be called conditionally, so both versions run on every render. The shared one is
  // told through `enabled` whether it is in charge; the own one stays idle as long as nobody calls
  // its `handle3DSResponse`.
  const shared = useThreeDSecure({
    ...payment,
    authorizationVariant: 'modal',
    enabled: isShared,
  });
  const own = useOwnChallenge(payment);
  return isShared ? shared : own;
}

function useOwnChallenge({ lock, onComplete }: ChallengedPayment) {
  const { modalRef, openModal, closeModal } = useModalRef();
  const isFocused = useIsFocused();
  const [challenge, setChallenge] = useState<{ url: string; authId: number }>();
  const [showWebview, setShowWebview] = useState(false);
  const [isComplete, setIsComplete] = useState(false);
  const [isWaiting, setIsWaiting] = useState(false);
  const startTimers = useChallengeTimers();

  const handle3DSResponse = (reply: ThreeDSecureChallenge): boolean => {
    const { stripeChallengeUrl: url, stripe3dsAuthId: authId } = reply;
    // False tells the caller that there is no challenge to wait for; no state has changed by then.
    // An id of 0 counts as missing too.
    if (!url || !authId) return false;
    setChallenge({ url, authId });
    setIsWaiting(true);
    openModal();
    startTimers({
      onChallenge: () => {
        closeModal();
        setIsWaiting(false);
        setShowWebview(true);
      },
    });
    return true;
  };

  const isContinuing = isFocused && isComplete && !showWebview && challenge !== undefined;
  // An effect event sees the latest `lock`, `onComplete` and `challenge` without making them
  // dependencies, so new callbacks from a re-render can't send the payment a second time.
  const continueAfterThreeDSecure = useEffectEvent(() =>
    lock.run(
      async (send) => {
        const showOutcome = await onComplete(challenge?.authId ?? 0, send);
        return showOutcome() === true;
      },
      { isRepeat: true },
    ),
  );
  useEffect(() => {
    // The reset in `finally` also runs after a failure, so `isContinuing` ends either way.
    if (!isContinuing) return;
    // Only another challenge can start another repeat.
    void continueAfterThreeDSecure().finally(() => setIsComplete(false));
  }, [isContinuing]);

  const isProcessing = isWaiting || showWebview || isContinuing;
  useHoldDuringChallenge(isProcessing);
  return {
    handle3DSResponse,
    isProcessing,
    showWebview,
    threeDSUrl: challenge?.url,
    setIs3DSWebviewComplete: setIsComplete,
    setShowWebview,
    authorizationModalRef: modalRef,
  };
}
