import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';

import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';

import { readQuietly } from '../failedReads';
import type { Read } from '../reads';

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
