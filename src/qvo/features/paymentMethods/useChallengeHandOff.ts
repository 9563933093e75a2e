import { useEffect, useRef, useState } from 'react';

const AUTHORIZATION_FROM_MS = 200;
const CHALLENGE_FROM_MS = 2000;

interface Options<Challenge> {
  onComplete: (challenge: Challenge) => void;
  onAbandon: (challenge: Challenge) => void;
}

/** Shows a bank's 3-D Secure challenge, which ends exactly once: completed or abandoned. */
export function useChallengeHandOff<Challenge extends { url?: string }>({
  onComplete,
  onAbandon,
}: Options<Challenge>) {
  const [stage, setStage] = useState<'authorization' | 'challenge'>();
  const [url, setUrl] = useState<string>();
  const pending = useRef<Challenge>(undefined);
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  useEffect(() => () => timers.current.forEach(clearTimeout), []);

  const start = (challenge: Challenge) => {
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
