import { useCallback, useEffect, useRef } from 'react';

/** Calls back after the delay, then after twice as long each time. Times are in milliseconds. */
export function useGeometricInterval(
  callback: (tick: { interval: number; elapsed: number }) => void,
  initialDelay: number,
) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Total across all waits since the screen mounted. */
  const elapsed = useRef(0);
  const latestCallback = useRef(callback);
  useEffect(() => {
    latestCallback.current = callback;
  });

  const stop = useCallback(() => clearTimeout(timer.current), []);
  const start = useCallback(() => {
    const schedule = (interval: number) => {
      timer.current = setTimeout(() => {
        elapsed.current += interval;
        latestCallback.current({ interval, elapsed: elapsed.current });
        schedule(2 * interval);
      }, interval);
    };
    stop();
    schedule(initialDelay);
  }, [initialDelay, stop]);
  useEffect(() => stop, [stop]);

  return { start, stop };
}
