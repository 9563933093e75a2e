import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useLayoutEffect, useRef } from 'react';

import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';

import { afterCacheRenders } from '../afterCacheRenders';
import { readQuietly } from '../failedReads';
import { getUnread, type Answer, type Read } from '../reads';

type Wanted = Pick<Read, 'data' | 'queryKey'>;
type DataOf<Reads extends Wanted[]> = { [Index in keyof Reads]: NonNullable<Reads[Index]['data']> };

/**
 * For a press that needs values which may not have been read. Resolves to them, read now where they
 * are missing. If that fails, it opens the error sheet and resolves to undefined.
 */
export function useReadNow() {
  const client = useQueryClient();
  const { openErrorModal } = useCommonModal();

  return useCallback(
    async <Reads extends Wanted[]>(...reads: Reads): Promise<DataOf<Reads> | undefined> => {
      try {
        const data = reads.map((read) => read.data ?? readQuietly(client, read.queryKey));
        return (await Promise.all(data)) as DataOf<Reads>;
      } catch {
        openErrorModal();
        return undefined;
      }
    },
    [client, openErrorModal],
  );
}

/**
 * For a press that commits to its page's terms: an amount, a date, a card, an agreement. Rereads
 * those that are missing or whose last refetch failed. Resolves to whether all are as shown. If
 * not, the press ends: a read failed again, or the page now shows what the next press commits to.
 */
export function useAreAsShown() {
  const client = useQueryClient();
  const readNow = useReadNow();

  return useCallback(
    async (terms: Read[], { onlyMissing = false } = {}): Promise<boolean> => {
      // A read that is off here may have failed on another screen, which this press does not need.
      const hasLostRefetch = ({ queryKey, isEnabled }: Read) =>
        !onlyMissing && isEnabled !== false && client.getQueryState(queryKey)?.status === 'error';
      const unsure = terms.filter((read) => getUnread(read).length > 0 || hasLostRefetch(read));
      const shown = unsure.map(({ data }) => data);
      const keys = unsure.map(({ queryKey }) => queryKey);
      if (!(await readNow(...keys.map((queryKey) => ({ queryKey }))))) return false;
      // The cache keeps the object if a refetch brings nothing new.
      return keys.every((queryKey, index) => client.getQueryData(queryKey) === shown[index]);
    },
    [client, readNow],
  );
}

/**
 * The same for a press that needs an `Answer`. What has been read can ask for more, such as the
 * offer after the account.
 */
export function useAnswerNow<Fields>(answer: Answer<Fields>) {
  const readNow = useReadNow();
  const latest = useRef(answer);
  useLayoutEffect(() => {
    latest.current = answer;
  });

  return async () => {
    while (!latest.current.isReady) {
      const { reads } = latest.current;
      if (reads.length === 0 || !(await readNow(...reads))) return undefined;
      await afterCacheRenders();
    }
    return latest.current;
  };
}
