import type { QueryKey } from '@tanstack/react-query';

import { isAnswer } from './failedReads';

/** The result of an endpoint's query hook, as far as it matters whether it could be read. */
export interface Read<Data = unknown> {
  data?: Data;
  isLoading: boolean;
  isError: boolean;
  error: unknown;
  queryKey: QueryKey;
}

/** The reads that are still missing. One that is switched off is not waited for. */
export const getUnread = (...reads: Read[]): Read[] =>
  reads.filter(({ data, isLoading, isError }) => data === undefined && (isLoading || isError));

/** The same, where an error code from the server means that there is nothing to read. */
export const getUnanswered = (...reads: Read[]): Read[] =>
  getUnread(...reads).filter(({ error }) => !isAnswer(error));

/** Whether some of the unread have failed, where a page shows its own spinner while they load. */
export const hasFailed = (unread: Read[]): boolean => unread.some(({ isError }) => isError);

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
  isError: hasFailed(reads),
  reads,
});
