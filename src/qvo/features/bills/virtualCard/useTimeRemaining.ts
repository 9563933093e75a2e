/*
 * Turns a remaining time into a fixed end time, then works out what is left from the clock once a
 * second and whenever the app changes state.
 */
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

const TICK_MS = 1000;
const EXPIRING_BELOW_MS = 60_000;

interface Options {
  timeToExpiryMs?: number;
  /** When `timeToExpiryMs` was true; by default now. */
  dataUpdatedAt?: number;
}

/**
 * Counts down from the first `timeToExpiryMs` it is given. Phones suspend timers in the
 * background, so it reads the clock instead of counting ticks.
 */
export function useTimeRemaining({ timeToExpiryMs, dataUpdatedAt }: Options) {
  const [countdown, setCountdown] = useState<{ endsAt: number; remaining: number }>();
  // Setting state during render is allowed here because it happens once: afterwards a countdown
  // exists, and later values are ignored.
  if (!countdown && timeToExpiryMs) setCountdown(startCountdown(timeToExpiryMs, dataUpdatedAt));

  const endsAt = countdown?.endsAt ?? 0;
  const timeToUse = Math.max(countdown?.remaining ?? 0, 0);
  const isRunning = timeToUse > 0;

  // At zero isRunning turns false, and the cleanup stops both the timer and the listener.
  useEffect(() => {
    if (!isRunning) return;
    const update = () => setCountdown({ endsAt, remaining: endsAt - Date.now() });
    const interval = setInterval(update, TICK_MS);
    const subscription = AppState.addEventListener('change', update);
    return () => {
      clearInterval(interval);
      subscription.remove();
    };
  }, [isRunning, endsAt]);

  // With 3,725,000 ms left, 3,725 seconds become 1 hour, 2 minutes and 5 seconds.
  const totalSeconds = Math.floor(timeToUse / 1000);
  return {
    timeToUse,
    isValidTimeToExpiry: isRunning,
    isExpiring: isRunning && timeToUse < EXPIRING_BELOW_MS,
    hours: Math.floor(totalSeconds / 3600),
    minutes: Math.floor((totalSeconds % 3600) / 60),
    seconds: totalSeconds % 60,
  };
}

function startCountdown(timeToExpiryMs: number, dataUpdatedAt?: number) {
  const now = Date.now();
  // With 60,000 ms reported 10 seconds ago, 50,000 remain.
  const endsAt = (dataUpdatedAt || now) + timeToExpiryMs;
  return { endsAt, remaining: endsAt - now };
}
