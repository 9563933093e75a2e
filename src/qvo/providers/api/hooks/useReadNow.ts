import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useLayoutEffect, useRef } from 'react';

import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';

import { afterCacheRenders } from '../afterCacheRenders';
import { readQuietly } from '../failedReads';
import type { Answer, Read } from '../reads';

type DataOf<Reads extends Read[]> = { [Index in keyof Reads]: NonNullable<Reads[Index]['data']> };

/**
 * For a press that needs values which may not have been read. Resolves to them, read now where they
 * are missing. If that fails, it opens the error sheet and resolves to undefined.
 */
export function useReadNow() {
  const client = useQueryClient();
  const { openErrorModal } = useCommonModal();

  return useCallback(
    async <Reads extends Read[]>(...reads: Reads): Promise<DataOf<Reads> | undefined> => {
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
