import type { QueryKey } from '@tanstack/react-query';

import { isAnswer } from './failedReads';

/** The result of an endpoint's query hook, as far as it matters whether it could be read. */
export interface Read<Data = unknown> {
  data?: Data;
  isLoading: boolean;
  isError: boolean;
  error: unknown;
  queryKey: QueryKey;
  isEnabled?: boolean;
  isFetching?: boolean;
}

/**
 * - `here`: there is data, even if it is old
 * - `off`: nothing asks for it, so nothing waits for it
 * - `refused`: the server has decided, and would give the same response again
 * - `lost`: anything else went wrong, and it is read again
 */
type ReadState = 'here' | 'off' | 'loading' | 'refused' | 'lost';

export function getReadState({ data, isLoading, isError, error, isEnabled }: Read): ReadState {
  if (data !== undefined) return 'here';
  // Another screen's query of the same key may have failed.
  if (isEnabled === false && !isLoading) return 'off';
  if (isError) return isAnswer(error) ? 'refused' : 'lost';
  return isLoading ? 'loading' : 'off';
}

const inState =
  (...states: ReadState[]) =>
  (read: Read): boolean =>
    states.includes(getReadState(read));

/** The reads that are still missing. */
export const getUnread = (...reads: Read[]): Read[] =>
  reads.filter(inState('loading', 'refused', 'lost'));

/** The same, where an error code from the server means that there is nothing to read. */
export const getUnanswered = (...reads: Read[]): Read[] => reads.filter(inState('loading', 'lost'));

/** For terms that not everybody has, such as prices: if the server refuses them, there are none. */
export const unlessRefused = (...reads: Read[]): Read[] =>
  reads.filter((read) => getReadState(read) !== 'refused');

/**
 * For a button whose lock checks these `terms`: it waits for them, or the first press would only end
 * with them. It doesn't wait for one that has failed, since the press reads that again.
 */
export const areTermsLoading = (terms: Read[]): boolean => terms.some(inState('loading'));

export const getFailed = (reads: Read[]): Read[] => reads.filter(inState('refused', 'lost'));

/** Whether some of the unread have failed, where a page shows its own spinner while they load. */
export const hasFailed = (reads: Read[]): boolean => getFailed(reads).length > 0;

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
