import { useCallback } from 'react';

import type { QueryOptionsOf } from '@qvo/providers/api/codegen/hooks';
import { useGetCards } from '@qvo/providers/api/codegen/wallet/wallet';

interface CardsOptions {
  query?: QueryOptionsOf<'getCards'>;
  /** Everything else goes to the server as a query parameter. */
  [parameter: string]: unknown;
}

/** The cards in the customer's wallet. All screens read one copy of the list. */
export function useCards({ query, ...params }: CardsOptions = {}) {
  const hasParams = Object.keys(params).length > 0;
  const { data, isLoading, isFetched, isError, refetch } = useGetCards(
    hasParams ? params : undefined,
    {
      query,
    },
  );

  const refetchCards = useCallback(async () => (await refetch()).data, [refetch]);

  return {
    cards: data,
    defaultCard: data?.default ?? data?.cards?.[0],
    isLoading,
    /** Whether the list has been asked for once, successfully or not. */
    isFetched,
    /** The request failed and there is no earlier list to fall back on. */
    hasFailed: isError && !data,
    refetchCards,
  };
}
