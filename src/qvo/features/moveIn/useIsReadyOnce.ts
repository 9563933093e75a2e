import { useState } from 'react';

/** Stays true from the first time on: a later load must not take away what the user is working on. */
export function useIsReadyOnce(isReady: boolean): boolean {
  const [wasReady, setWasReady] = useState(isReady);
  if (isReady && !wasReady) setWasReady(true);
  return wasReady || isReady;
}
