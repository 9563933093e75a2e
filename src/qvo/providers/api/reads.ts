import type { QueryKey } from '@tanstack/react-query';

/** The result of an endpoint's query hook, as far as it matters whether it could be read. */
export interface Read<Data = unknown> {
  data?: Data;
  isError: boolean;
  queryKey: QueryKey;
}

interface NotReady {
  isReady: false;
  /** Some of `reads` have failed; without it they are still loading. */
  isError: boolean;
  /** What the answer waits for: for `NotLoaded`, and for `useReadNow` when a press needs it. */
  reads: Read[];
}

/**
 * What a hook concludes from reads, such as a yes or no about the customer. Callers have to check
 * `isReady` first, since a missing response is no "no".
 */
export type Answer<Fields> = ({ isReady: true } & Fields) | NotReady;

export const notReady = (...reads: Read[]): NotReady => ({
  isReady: false,
  isError: reads.some(({ isError }) => isError),
  reads,
});
