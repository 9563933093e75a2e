import { extendResult } from '../extendResult';
import { useMultiBillStatuses } from './useMultiBillStatuses';

interface Options {
  /** Requests only this bill. A bill that is still being connected may not be in the full list. */
  alone?: boolean;
}

/** The status of one household bill. */
export function useMultiBillStatus(
  billerAccountPublicId: string | undefined,
  { alone = false }: Options = {},
) {
  const query = useMultiBillStatuses(
    alone
      ? {
          params: { billerAccountPublicId },
          enabled: Boolean(billerAccountPublicId),
          retryOnMount: true,
        }
      : {},
  );
  const bill = query.billStatuses.find(
    (status) => status.billerAccountPublicId === billerAccountPublicId,
  );
  return extendResult(query, { bill });
}
