import { useEffect, useEffectEvent, useState } from 'react';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import type { ThreeDSecureChallenge } from '@qvo/providers/api/codegen/models';
import {
  useHoldDuringChallenge,
  type PaymentLock,
  type SendPayment,
} from '@qvo/providers/api/hooks/usePaymentLock';

import { useChallengeTimers } from './useChallengeTimers';

const OUTCOME_DELAY_MS = 1000;

/** Shows the outcome of a payment. Returns true if it navigated away. */
export type ShowOutcome = () => boolean | void;

export interface ChallengedPayment {
  /** The lock of the first attempt. It is held again from the repeat until the outcome shows. */
  lock: PaymentLock;
  /** Repeats the payment through `send`. A failed request resolves to an outcome too. */
  onComplete: (authId: number, send: SendPayment) => Promise<ShowOutcome>;
}

interface ThreeDSecureOptions extends ChallengedPayment {
  /** A full-screen page that the caller renders, or a bottom sheet of the caller. */
  authorizationVariant?: 'screen' | 'modal';
  enabled?: boolean;
}

/** Takes a payment through the 3-D Secure challenge of the card's bank. */
export function useThreeDSecure({
  lock,
  onComplete,
  authorizationVariant = 'screen',
  enabled = true,
}: ThreeDSecureOptions) {
  const isModalVariant = authorizationVariant === 'modal';
  const { modalRef, openModal, closeModal } = useModalRef();
  const [challenge, setChallenge] = useState<{ url: string; authId: number }>();
  const [isWaiting, setIsWaiting] = useState(false);
  const [isAuthorizationShown, setIsAuthorizationShown] = useState(false);
  const [showWebview, setShowWebview] = useState(false);
  const [isWebviewComplete, setIs3DSWebviewComplete] = useState(false);
  const startTimers = useChallengeTimers();

  const handle3DSResponse = ({
    stripe3dsRequired,
    stripeChallengeUrl,
    stripe3dsAuthId,
  }: ThreeDSecureChallenge): boolean => {
    if (!enabled || !stripe3dsRequired || !stripeChallengeUrl || !stripe3dsAuthId) return false;

    setChallenge({ url: stripeChallengeUrl, authId: stripe3dsAuthId });
    setIsWaiting(true);
    if (isModalVariant) openModal();
    startTimers({
      onAuthorization: () => setIsAuthorizationShown(!isModalVariant),
      onChallenge: () => {
        if (isModalVariant) closeModal();
        setIsAuthorizationShown(false);
        setIsWaiting(false);
        setShowWebview(true);
      },
    });
    return true;
  };

  const isCompleting = enabled && isWebviewComplete && !showWebview && challenge !== undefined;
  const complete = useEffectEvent(() =>
    lock.run(
      async (send) => {
        const showOutcome = await onComplete(challenge?.authId ?? 0, send);
        // Not one of the screen's timers: the card is charged even if the user has left.
        await new Promise((resolve) => setTimeout(resolve, OUTCOME_DELAY_MS));
        return showOutcome() === true;
      },
      { isRepeat: true },
    ),
  );
  useEffect(() => {
    if (!isCompleting) return;
    const end = () => setIs3DSWebviewComplete(false);
    complete().then(end, end);
  }, [isCompleting]);

  const isModalVisible = isAuthorizationShown || showWebview;
  const isProcessing = isModalVisible || isWaiting || isCompleting;
  useHoldDuringChallenge(isProcessing);
  return {
    handle3DSResponse,
    isModalVisible,
    /** The pay button stays disabled meanwhile. */
    isProcessing,
    showAuthorizationNeededScreen: isAuthorizationShown,
    canShowAuthorizationScreen: isAuthorizationShown,
    showWebview,
    threeDSUrl: challenge?.url,
    setIs3DSWebviewComplete,
    setShowWebview,
    closeWebview: () => setShowWebview(false),
    ...(isModalVariant && {
      authorizationModalRef: modalRef,
      openAuthorizationModal: openModal,
      closeAuthorizationModal: closeModal,
    }),
  };
}
