import { useEffect, useRef, useState } from 'react';

import type { CardChallenge } from './useHandleAddCard';

const AUTHORIZATION_FROM_MS = 200;
const CHALLENGE_FROM_MS = 2000;

interface Options {
  onComplete: (challenge: CardChallenge) => void;
  onAbandon: (challenge: CardChallenge) => void;
}

/** Shows the challenge that the bank asks for while a card is added; it ends once, in either way. */
export function useChallengeHandOff({ onComplete, onAbandon }: Options) {
  const [stage, setStage] = useState<'authorization' | 'challenge'>();
  const [url, setUrl] = useState<string>();
  const pending = useRef<CardChallenge>(undefined);
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  useEffect(() => () => timers.current.forEach(clearTimeout), []);

  const start = (challenge: CardChallenge) => {
    timers.current = [
      setTimeout(() => {
        pending.current = challenge;
        setUrl(challenge.url);
        setStage('authorization');
      }, AUTHORIZATION_FROM_MS),
      setTimeout(() => setStage('challenge'), CHALLENGE_FROM_MS),
    ];
  };

  const end = (isCompleted: boolean) => {
    const challenge = pending.current;
    if (!challenge) return;
    pending.current = undefined;
    setStage(undefined);
    if (isCompleted) onComplete(challenge);
    else onAbandon(challenge);
  };

  return { stage, url, start, end };
}
