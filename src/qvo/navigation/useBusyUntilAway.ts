import { useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState } from 'react';

/** By then the next screen has appeared, or it is not coming. */
const NAVIGATION_GRACE_MS = 2_000;

/**
 * Keeps a screen busy while an action runs and, if the action navigates, until the screen is gone.
 * A second press does nothing, even after leaving and coming back while the action is pending.
 */
export function useBusyUntilAway() {
  const [isBusy, setIsBusy] = useState(false);
  const phase = useRef<'idle' | 'running' | 'navigating'>('idle');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const release = useCallback(() => {
    clearTimeout(timer.current);
    phase.current = 'idle';
    setIsBusy(false);
  }, []);
  useFocusEffect(
    useCallback(() => {
      if (phase.current === 'navigating') release();
      return () => clearTimeout(timer.current);
    }, [release]),
  );

  /** The action resolves to true if it navigated away. */
  const run = async (action: () => Promise<boolean>) => {
    if (phase.current !== 'idle') return;
    phase.current = 'running';
    setIsBusy(true);
    let didNavigate = false;
    try {
      didNavigate = await action();
    } finally {
      if (didNavigate) {
        phase.current = 'navigating';
        timer.current = setTimeout(release, NAVIGATION_GRACE_MS);
      } else {
        release();
      }
    }
  };

  return { isBusy, run };
}
