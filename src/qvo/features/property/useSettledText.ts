import { useEffect, useState } from 'react';

interface Options {
  delayMs: number;
  /** Shorter text is ignored. */
  minLength?: number;
}

/** The text in lower case, debounced. */
export function useSettledText(text: string, { delayMs, minLength = 0 }: Options) {
  const [settled, setSettled] = useState('');
  useEffect(() => {
    if (text.length < minLength) return undefined;
    const timer = setTimeout(() => setSettled(text.toLowerCase()), delayMs);
    return () => clearTimeout(timer);
  }, [text, delayMs, minLength]);
  return [settled, setSettled] as const;
}
