/*
 * Keeps the current moment in state and derives the date from it; each timer stores a new moment,
 * which reruns the effect and sets the next timer.
 */
import { useEffect, useState } from 'react';

import { DateTime } from '@qvo/utils/dates';

/** Today's local date as "yyyy-MM-dd". It changes at midnight. */
export function useCurrentDay(): string {
  const [now, setNow] = useState(() => DateTime.now());

  useEffect(() => {
    // At 23:30 this is 00:00 of the next day, so the timer waits 30 minutes. Taking the start of
    // the day after adding one keeps it right on days of 23 or 25 hours.
    const midnight = now.plus({ days: 1 }).startOf('day');
    const timer = setTimeout(() => setNow(DateTime.now()), midnight.diffNow().toMillis());
    return () => clearTimeout(timer);
  }, [now]);

  return now.toISODate();
}
