import { useGetWalletPaymentsInfo } from '@qvo/providers/api/codegen/wallet/wallet';

import { useCards } from './useCards';

const DEFAULT_CARD_LIMIT = 4;

/** Whether the wallet has room for one more card. */
export function useCanAddCard() {
  const { cards, isFetched } = useCards();
  const info = useGetWalletPaymentsInfo();

  const totalCards = cards?.cards?.length ?? 0;
  return {
    canAddCard: totalCards < (info.data?.maxNumberOfCards ?? DEFAULT_CARD_LIMIT),
    totalCards,
    /** Whether both the cards and their limit have answered or failed once. */
    isSettled: isFetched && info.isFetched,
  };
}
