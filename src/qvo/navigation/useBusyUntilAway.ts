import { useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState } from 'react';

/** The next screen has appeared by then, or does not come. */
const LEAVING_MS = 2_000;

/**
 * Marks a screen busy while an action runs that leads on to another screen. A second press does
 * nothing. Whoever comes back, or is never taken away, finds the screen usable again.
 */
export function useBusyUntilAway() {
  const [isBusy, setIsBusy] = useState(false);
  const isLocked = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const release = useCallback(() => {
    clearTimeout(timer.current);
    isLocked.current = false;
    setIsBusy(false);
  }, []);
  useFocusEffect(
    useCallback(() => {
      release();
      return () => clearTimeout(timer.current);
    }, [release]),
  );

  /** The action tells whether it leads on. */
  const run = async (action: () => Promise<boolean>) => {
    if (isLocked.current) return;
    isLocked.current = true;
    setIsBusy(true);
    let leadsOn = false;
    try {
      leadsOn = await action();
    } finally {
      if (leadsOn) timer.current = setTimeout(release, LEAVING_MS);
      else release();
    }
  };

  return { isBusy, run };
}
