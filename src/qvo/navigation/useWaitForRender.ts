import { notifyManager } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';

/** Resolves once React has rendered the query results and state changes so far, or has unmounted. */
export function useWaitForRender() {
  const [waiting, setWaiting] = useState<{ resolve: () => void }>();
  const pending = useRef<() => void>(undefined);
  const isMounted = useRef(false);

  useEffect(() => waiting?.resolve(), [waiting]);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
      pending.current?.();
    };
  }, []);

  return () =>
    new Promise<void>((resolve) => {
      pending.current = resolve;
      // Queued behind the cache's own notifications.
      notifyManager.schedule(() => (isMounted.current ? setWaiting({ resolve }) : resolve()));
    });
}
