import { useRef } from 'react';

/** Wraps an action so that a call made while it is pending joins it instead of starting another. */
export function useSingleFlight<Args extends unknown[], Result>(
  action: (...args: Args) => Promise<Result>,
): (...args: Args) => Promise<Result> {
  const pending = useRef<Promise<Result>>(undefined);

  return (...args) => {
    pending.current ??= action(...args).finally(() => {
      pending.current = undefined;
    });
    return pending.current;
  };
}
