import type { QueryOptionsOf } from '@qvo/providers/api/codegen/hooks';
import { useGetFunds } from '@qvo/providers/api/codegen/wallet/wallet';
import { getUnread } from '@qvo/providers/api/reads';

import { useCards } from './useCards';

interface PaymentMethodsOptions {
  /** Applies to both queries. */
  query?: QueryOptionsOf<'getCards'> & QueryOptionsOf<'getFunds'>;
  /** Everything else is sent as a query parameter of the cards request. */
  [parameter: string]: unknown;
}

/** Everything the user can pay with: the cards and Orva Funds. */
export function usePaymentMethods(options: PaymentMethodsOptions = {}) {
  const cards = useCards(options);
  const funds = useGetFunds({ query: options.query });

  return {
    cards: cards.data,
    funds: funds.data,
    defaultCard: cards.defaultCard,
    isLoading: cards.isLoading || funds.isLoading,
    unread: getUnread(cards, funds),
    refetchCards: cards.refetchCards,
  };
}
