import { useCallback } from 'react';

import type { QueryOptionsOf } from '@qvo/providers/api/codegen/hooks';
import { useGetCards } from '@qvo/providers/api/codegen/wallet/wallet';
import { extendResult } from '@qvo/providers/api/extendResult';

interface CardsOptions {
  query?: QueryOptionsOf<'getCards'>;
  /** Everything else goes to the server as a query parameter. */
  [parameter: string]: unknown;
}

/** The cards in the customer's wallet. All screens read one copy of the list. */
export function useCards({ query, ...params }: CardsOptions = {}) {
  const hasParams = Object.keys(params).length > 0;
  const list = useGetCards(hasParams ? params : undefined, { query });
  const { data, refetch } = list;

  const refetchCards = useCallback(async () => (await refetch()).data, [refetch]);

  return extendResult(list, {
    cards: data,
    defaultCard: data?.default ?? data?.cards?.[0],
    refetchCards,
  });
}
