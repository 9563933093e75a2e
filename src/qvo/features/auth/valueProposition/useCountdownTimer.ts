import { useCallback, useEffect, useState } from 'react';

/** How long a code is valid, in seconds. */
const CODE_VALIDITY = 600;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The time until the code expires, formatted like "09:59". */
export function useCountdownTimer() {
  const [seconds, setSeconds] = useState(CODE_VALIDITY);
  useEffect(() => {
    if (seconds === 0) return;
    const timer = setTimeout(() => setSeconds(seconds - 1), 1000);
    return () => clearTimeout(timer);
  }, [seconds]);

  return {
    formatted: `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`,
    reset: useCallback(() => setSeconds(CODE_VALIDITY), []),
  };
}
