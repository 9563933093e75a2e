import { focusManager, type Query, type QueryClient, type QueryKey } from '@tanstack/react-query';

import { ResponseErrorCode } from './codegen/schemas/responseErrorCode';
import { HttpError, OrvaError } from './errors';

const FIRST_DELAY_MS = 2_000;
const LONGEST_DELAY_MS = 60_000;
/** "Something went wrong" and "too many attempts" say nothing about the request itself. */
const NO_ANSWERS: readonly string[] = [ResponseErrorCode.G20000, ResponseErrorCode.G20002];

/** Whether the server has decided on a request, so that asking again would get the same response. */
export function isAnswer(error: unknown): boolean {
  if (error instanceof OrvaError) return !NO_ANSWERS.includes(error.code);
  return error instanceof HttpError && error.status === 401;
}

/**
 * Resolves when it is time to read again: after 2, 4, 8 seconds and so on, up to a minute, while
 * the app is in front, and right away when the user returns to it.
 */
export function untilNextTry(failures: number): Promise<void> {
  const delay = Math.min(FIRST_DELAY_MS * 2 ** (failures - 1), LONGEST_DELAY_MS);
  return new Promise((resolve) => {
    const finish = () => {
      clearTimeout(timer);
      unsubscribe();
      resolve();
    };
    const timer = setTimeout(() => focusManager.isFocused() && finish(), delay);
    const unsubscribe = focusManager.subscribe((isFocused) => isFocused && finish());
  });
}

/** Whether `repeatFailedReads` takes care of this query while a screen uses it. */
export const isRepeated = ({ state, meta }: Query): boolean =>
  state.status === 'error' && !meta?.isWrite && !isAnswer(state.error);

/**
 * Reads a query that has failed. If that fails too, it simply stays as it is: a refetch would turn
 * one without data back to loading, and take away the page that the user is on.
 */
export async function readQuietly(client: QueryClient, queryKey: QueryKey): Promise<unknown> {
  const query = client.getQueryCache().find({ queryKey, exact: true });
  const queryFn = query?.options.queryFn;
  if (!query || typeof queryFn !== 'function') {
    throw new Error('Nothing on the screen uses this query');
  }
  const isFetching = () => query.state.fetchStatus === 'fetching';
  if (isFetching()) return query.fetch();
  const before = query.state;
  const { signal } = new AbortController();
  try {
    const data = await queryFn({ client, queryKey, meta: query.meta, signal });
    if (query.state === before) return client.setQueryData(queryKey, data);
  } catch (error) {
    if (query.state === before && isAnswer(error)) query.setState({ error: error as Error });
    throw error;
  }
  // It was read or renewed meanwhile, as after a payment, so this response may be out of date.
  const newer = query.state.data;
  return newer === undefined || isFetching() ? readQuietly(client, queryKey) : newer;
}

/** Reads again what failed, for as long as a screen uses it. */
export function repeatFailedReads(client: QueryClient): void {
  const cache = client.getQueryCache();
  const repeating = new WeakSet<Query>();

  const needsRepeat = (query: Query) =>
    isRepeated(query) && query.isActive() && cache.get(query.queryHash) === query;

  const repeat = async (query: Query) => {
    if (repeating.has(query) || !needsRepeat(query)) return;
    repeating.add(query);
    for (let failures = 1; needsRepeat(query); failures += 1) {
      await untilNextTry(failures);
      if (!needsRepeat(query)) break;
      await readQuietly(client, query.queryKey).catch(() => undefined);
    }
    repeating.delete(query);
  };

  cache.subscribe(({ type, query }) => {
    if (type === 'updated' || type === 'observerAdded') void repeat(query);
  });
}
