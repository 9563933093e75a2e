import { useEffect, useState } from 'react';

interface Options {
  delayMs: number;
  /** A shorter text changes nothing. Default 0. */
  minLength?: number;
}

/** A typed text in lower case, once the typing has paused. */
export function useSettledText(text: string, { delayMs, minLength = 0 }: Options) {
  const [settled, setSettled] = useState('');
  useEffect(() => {
    if (text.length < minLength) return undefined;
    const timer = setTimeout(() => setSettled(text.toLowerCase()), delayMs);
    return () => clearTimeout(timer);
  }, [text, delayMs, minLength]);
  return [settled, setSettled] as const;
}
