import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import type { ThreeDSecureChallenge } from '@qvo/providers/api/codegen/models';

const AUTHORIZATION_FROM_MS = 200;
const CHALLENGE_FROM_MS = 2000;
const CONTINUATION_DELAY_MS = 1000;

type Continuation = () => void;

interface ThreeDSecureOptions {
  /**
   * Finishes the payment after the challenge and gives what then shows the outcome. It turns a
   * failed request into such a function, too.
   */
  onComplete: (authId: number) => Promise<Continuation>;
  /** A full-screen page that the caller draws, or a bottom sheet of the caller. */
  authorizationVariant?: 'screen' | 'modal';
  enabled?: boolean;
}

/** Leads a payment through the challenge of the card's bank. */
export function useThreeDSecure({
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
  const [continuation, setContinuation] = useState<{ run: Continuation }>();

  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  useEffect(() => () => timers.current.forEach(clearTimeout), []);
  const after = (ms: number, run: () => void) => timers.current.push(setTimeout(run, ms));

  const handle3DSResponse = ({
    stripe3dsRequired,
    stripeChallengeUrl,
    stripe3dsAuthId,
  }: ThreeDSecureChallenge): boolean => {
    if (!enabled || !stripe3dsRequired || !stripeChallengeUrl || !stripe3dsAuthId) return false;

    setChallenge({ url: stripeChallengeUrl, authId: stripe3dsAuthId });
    setIsWaiting(true);
    if (isModalVariant) openModal();
    else after(AUTHORIZATION_FROM_MS, () => setIsAuthorizationShown(true));
    after(CHALLENGE_FROM_MS, () => {
      if (isModalVariant) closeModal();
      setIsAuthorizationShown(false);
      setIsWaiting(false);
      setShowWebview(true);
    });
    return true;
  };

  const isCompleting = enabled && isWebviewComplete && !showWebview && challenge !== undefined;
  const complete = useEffectEvent(async () => onComplete(challenge?.authId ?? 0));
  useEffect(() => {
    if (!isCompleting) return;
    complete().then(
      (run) => setContinuation({ run }),
      () => setIs3DSWebviewComplete(false),
    );
  }, [isCompleting]);

  useEffect(() => {
    if (!enabled || !continuation) return;
    const timer = setTimeout(() => {
      continuation.run();
      setContinuation(undefined);
      setIs3DSWebviewComplete(false);
    }, CONTINUATION_DELAY_MS);
    return () => clearTimeout(timer);
  }, [enabled, continuation]);

  const isModalVisible = isAuthorizationShown || showWebview;
  return {
    handle3DSResponse,
    isModalVisible,
    /** Whether the caller has to keep its pay button back. */
    isProcessing: isModalVisible || isWaiting || isCompleting || continuation !== undefined,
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
