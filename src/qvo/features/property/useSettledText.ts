import { useEffect, useEffectEvent, useState } from 'react';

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

interface Search {
  isError: boolean;
  refetch: () => Promise<unknown>;
}

/** Repeats a failed search for `settled` once the user has typed the same text again. */
export function useSearchAgain(typed: string, settled: string, { isError, refetch }: Search) {
  const searchAgain = useEffectEvent(() => {
    if (isError && typed.toLowerCase() === settled) void refetch();
  });
  useEffect(() => searchAgain(), [typed]);
}
