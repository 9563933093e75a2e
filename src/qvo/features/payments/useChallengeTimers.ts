import { useEffect, useRef } from 'react';

const AUTHORIZATION_FROM_MS = 200;
const CHALLENGE_FROM_MS = 2000;

interface Stages {
  /** Shows the note that the bank needs an authorization. */
  onAuthorization?: () => void;
  /** Shows the bank's page. */
  onChallenge: () => void;
}

/** Returns a function that starts the lead-in to a 3-D Secure challenge. It stops on unmount. */
export function useChallengeTimers() {
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  useEffect(() => () => timers.current.forEach(clearTimeout), []);

  return ({ onAuthorization, onChallenge }: Stages) => {
    if (onAuthorization) timers.current.push(setTimeout(onAuthorization, AUTHORIZATION_FROM_MS));
    timers.current.push(setTimeout(onChallenge, CHALLENGE_FROM_MS));
  };
}
