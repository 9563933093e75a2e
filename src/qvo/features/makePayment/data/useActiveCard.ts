import { useState } from 'react';

import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { useGetCards } from '@qvo/providers/api/codegen/wallet/wallet';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

/** The card that pays: the one picked in the selector under the redesign, else the default card. */
export function useActiveCard(isRedesignEnabled: boolean) {
  const { billerAccountPublicId } = useAccount();
  const cardsRead = useGetCards(undefined, {
    query: { enabled: Boolean(billerAccountPublicId) },
  });
  const { data: getCardsData, isLoading } = cardsRead;
  const [selectedCard, setSelectedCard] = useState<WalletCard>();

  return {
    getCardsData,
    cardsRead,
    isCardsLoading: isLoading,
    selectedCard,
    setSelectedCard,
    activeCard: isRedesignEnabled ? selectedCard : getCardsData?.default,
    showCardSelector: isRedesignEnabled,
  };
}
