import { useState } from 'react';

import { useMultipleFundingInstruments } from '@qvo/experimentation/eligibility/fundingInstruments';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import type { WalletCard } from '@qvo/providers/api/codegen/models';

/** The card that money comes from or goes to: the user's pick where there is a choice. */
export function useTransferCard() {
  const { defaultCard } = useCards();
  const { isMultipleFundingInstrumentsEnabled: isSelectable } = useMultipleFundingInstruments();
  const [selectedCard, selectCard] = useState<WalletCard>();
  return {
    card: isSelectable ? selectedCard : defaultCard,
    isSelectable,
    selectCard,
    /** Without an id, the server takes the default card. */
    paymentMethodId: isSelectable ? selectedCard?.paymentMethodId : undefined,
  };
}

export type TransferCard = ReturnType<typeof useTransferCard>;
