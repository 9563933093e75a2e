import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { LaunchDarklyFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useThreeDSecure } from '@qvo/features/payments/useThreeDSecure';
import type { ThreeDSecureChallenge } from '@qvo/providers/api/codegen/models';
import { useIsFocused } from '@qvo/utils/useIsFocused';

const CHALLENGE_FROM_MS = 2000;

interface Options {
  /** Finishes the payment and gives what then shows the outcome. It never fails. */
  onComplete: (authId: number) => Promise<() => void>;
}

/** Leads the payment through the challenge of the card's bank, in the shared way or in the screen's own. */
export function useReviewChallenge({ onComplete }: Options) {
  const isShared = useFeatureFlag(LaunchDarklyFeatureFlag.ThreeDSecureHookConsolidation);
  const shared = useThreeDSecure({
    onComplete,
    authorizationVariant: 'modal',
    enabled: isShared,
  });
  const own = useOwnChallenge({ onComplete });
  return isShared ? shared : own;
}

function useOwnChallenge({ onComplete }: Options) {
  const { modalRef, openModal, closeModal } = useModalRef();
  const isFocused = useIsFocused();
  const [challenge, setChallenge] = useState<{ url: string; authId: number }>();
  const [showWebview, setShowWebview] = useState(false);
  const [isComplete, setIsComplete] = useState(false);
  const [isWaiting, setIsWaiting] = useState(false);

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const handle3DSResponse = (reply: ThreeDSecureChallenge): boolean => {
    const { stripeChallengeUrl: url, stripe3dsAuthId: authId } = reply;
    if (!url || !authId) return false;
    setChallenge({ url, authId });
    setIsWaiting(true);
    openModal();
    timer.current = setTimeout(() => {
      closeModal();
      setIsWaiting(false);
      setShowWebview(true);
    }, CHALLENGE_FROM_MS);
    return true;
  };

  const isContinuing = isFocused && isComplete && !showWebview && challenge !== undefined;
  const complete = useEffectEvent(() => onComplete(challenge?.authId ?? 0));
  useEffect(() => {
    if (!isContinuing) return;
    void complete().then((showOutcome) => {
      // Only another challenge can lead to another payment.
      setIsComplete(false);
      showOutcome();
    });
  }, [isContinuing]);

  return {
    handle3DSResponse,
    isProcessing: isWaiting || showWebview || isContinuing,
    showWebview,
    threeDSUrl: challenge?.url,
    setIs3DSWebviewComplete: setIsComplete,
    setShowWebview,
    authorizationModalRef: modalRef,
  };
}
