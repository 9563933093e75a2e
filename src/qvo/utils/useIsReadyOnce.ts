import { useState } from 'react';

/** Stays true once it has been true, so a refetch never unmounts what the user is working on. */
export function useIsReadyOnce(isReady: boolean): boolean {
  const [wasReady, setWasReady] = useState(isReady);
  if (isReady && !wasReady) setWasReady(true);
  return wasReady || isReady;
}
