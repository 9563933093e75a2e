/*
 * Keeps track of which card is chosen and supplies what a selector row and its selection sheet
 * need. The choice is derived on each render from the caller's card, a newly added card, the
 * user's pick and the default, in that order. Picks are reported by the handler, while first
 * choices and added cards appear with loaded data and are reported by an effect.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import type { CardCardType } from '@qvo/providers/api/codegen/schemas/cardCardType';

import { getCardBadge } from '../getCardBadge';
import { useCards } from '../useCards';
import { getCardId, mapCardsToOptions } from './mapCardsToOptions';

export interface CardSelectionOptions {
  /**
   * Takes precedence while its type is allowed; null or a disallowed card leaves the choice to the
   * hook.
   */
  selectedCard?: WalletCard | null;
  /** Called with the first choice as soon as the cards load, then with each pick or new card. */
  onCardChange?: (card: WalletCard) => void;
  /** Ranks for the badges by card id. A card that is missing gets no badge. */
  cardRankOverrides?: Readonly<Record<string, number>>;
  /** Cards of other types are listed but disabled. */
  allowedCardTypes?: readonly CardCardType[];
}

export function useCardSelection({
  selectedCard: givenCard,
  onCardChange,
  cardRankOverrides,
  allowedCardTypes,
}: CardSelectionOptions = {}) {
  const { t } = useTranslation('cardSelection');
  const { cards: response, defaultCard, isLoading } = useCards();
  const { modalRef, openModal, closeModal } = useModalRef();
  const [pickedCard, setPickedCard] = useState<WalletCard>();
  // The ids present when the user went to add a card; undefined means that no new card is awaited.
  const [idsBeforeAdding, setIdsBeforeAdding] = useState<string[]>();

  const cards = response?.cards ?? [];
  const isAllowed = ({ cardType }: WalletCard) =>
    !allowedCardTypes || allowedCardTypes.some((type) => type === cardType);
  const allowedCards = cards.filter(isAllowed);
  // A default of a disallowed type is skipped for the first allowed card, which may be undefined.
  const firstChoice = defaultCard && isAllowed(defaultCard) ? defaultCard : allowedCards[0];
  // Whoever adds a card from here wants to use it.
  const addedCard =
    idsBeforeAdding && allowedCards.find((card) => !idsBeforeAdding.includes(getCardId(card)));
  const selectedCard =
    givenCard && isAllowed(givenCard) ? givenCard : (addedCard ?? pickedCard ?? firstChoice);

  // An added card is reported even when the caller already gives one, so that the caller can
  // switch to it. A first choice is reported only while nothing is given or picked.
  const unreportedChoice = addedCard ?? (givenCard || pickedCard ? undefined : firstChoice);
  // Lets the effect call the latest `onCardChange` without running again when the caller passes a
  // new function.
  const report = useEffectEvent((card: WalletCard) => onCardChange?.(card));
  useEffect(() => {
    if (unreportedChoice) report(unreportedChoice);
  }, [unreportedChoice]);

  const getBadge = (card: WalletCard) =>
    getCardBadge(cardRankOverrides ? cardRankOverrides[getCardId(card)] : card.paymentRank, t);

  const handleSelect = (id: string) => {
    const card = allowedCards.find((allowed) => getCardId(allowed) === id);
    if (!card) return;
    // Without this, the added card would keep outranking the pick in `selectedCard`.
    setIdsBeforeAdding(undefined);
    setPickedCard(card);
    onCardChange?.(card);
  };

  const handleAddCard = () => {
    // Covers disallowed cards too, so that none of the old ones passes for new. With "a" and "b"
    // stored, a later list of "a", "b", "c" selects "c".
    setIdsBeforeAdding(cards.map(getCardId));
    closeModal();
    router.push({ pathname: Screens.CHANGE_CARD, params: { useCase: 'addCard' } });
  };

  // The options include disallowed cards, but `hasCards` counts the allowed ones, so it can be
  // false while the list has rows.
  return {
    selectedCard,
    selectedCardId: selectedCard?.stripePaymentMethodId,
    selectedCardBadge: selectedCard ? getBadge(selectedCard) : {},
    cardOptions: mapCardsToOptions(cards, defaultCard, getBadge),
    disabledCardIds: cards.filter((card) => !isAllowed(card)).map(getCardId),
    hasCards: allowedCards.length > 0,
    isLoading,
    modalRef,
    openModal,
    handleSelect,
    handleAddCard,
  };
}
