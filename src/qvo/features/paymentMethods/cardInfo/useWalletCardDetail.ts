/*
 * Finds one card of the wallet by its payment method id and says whether it is the default or the
 * backup; both flags are false without a card.
 */
import { useGetCards } from '@qvo/providers/api/codegen/wallet/wallet';

import { isBackupCard, isDefaultCard } from '../cardRank';

export function useWalletCardDetail(paymentMethodId: string | undefined) {
  const { data, isLoading, isError } = useGetCards();
  // The id arrives as text but is stored as a number, so "12" has to become 12 before the strict
  // comparison.
  const card = paymentMethodId
    ? data?.cards?.find((entry) => entry.paymentMethodId === Number(paymentMethodId))
    : undefined;
  return {
    card,
    isLoading,
    isError,
    isDefault: card !== undefined && isDefaultCard(card),
    isBackupCard: card !== undefined && isBackupCard(card),
  };
}
