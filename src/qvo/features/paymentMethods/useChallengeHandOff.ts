/*
 * Takes a challenge through two timed stages and hands its outcome to one of two callbacks.
 * `start` marks it as running and starts the timers, which publish the URL and the stage, and
 * `end` resets the stage and calls back.
 */
import { useRef, useState } from 'react';

import { useChallengeTimers } from '@qvo/features/payments/useChallengeTimers';
import { useHoldDuringChallenge } from '@qvo/providers/api/hooks/usePaymentLock';

interface Options<Challenge> {
  onComplete: (challenge: Challenge) => void;
  onAbandon: (challenge: Challenge) => void;
}

/** Shows a bank's 3-D Secure challenge, which ends exactly once: completed or abandoned. */
export function useChallengeHandOff<Challenge extends { url?: string }>({
  onComplete,
  onAbandon,
}: Options<Challenge>) {
  const [isRunning, setIsRunning] = useState(false);
  const [stage, setStage] = useState<'authorization' | 'challenge'>();
  const [url, setUrl] = useState<string>();
  const pending = useRef<Challenge>(undefined);
  const startTimers = useChallengeTimers();
  useHoldDuringChallenge(isRunning);

  const start = (challenge: Challenge) => {
    setIsRunning(true);
    startTimers({
      onAuthorization: () => {
        pending.current = challenge;
        setUrl(challenge.url);
        setStage('authorization');
      },
      onChallenge: () => setStage('challenge'),
    });
  };

  const end = (isCompleted: boolean) => {
    const challenge = pending.current;
    // Before the authorization stage, and after a first `end`, nothing is pending and the call
    // does nothing. A ref shows this at once, where state would keep its old value until the next
    // render.
    if (!challenge) return;
    // Emptied before the callback, which may lead to another challenge with its own pending value.
    pending.current = undefined;
    setStage(undefined);
    setIsRunning(false);
    if (isCompleted) onComplete(challenge);
    else onAbandon(challenge);
  };

  return { isRunning, stage, url, start, end };
}
