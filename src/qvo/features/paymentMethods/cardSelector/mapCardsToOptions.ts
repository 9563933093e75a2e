/*
 * Turns wallet cards into the flat options that the selection list shows, in the same order.
 */
import type { WalletCard } from '@qvo/providers/api/codegen/models';

import type { CardBadge } from '../getCardBadge';

export interface CardOption extends CardBadge, Pick<WalletCard, 'brand' | 'cardType'> {
  /** The card's `stripePaymentMethodId`. */
  id: string;
  lastFourDigits?: string;
  /**
   * Goes by the id of the default card passed in, not by the card's rank.
   */
  isDefault: boolean;
}

/**
 * Options, disabled ids and lookups must all use this function, so that they compare equal for the
 * same card.
 */
export const getCardId = (card: WalletCard) => card.stripePaymentMethodId ?? '';

/**
 * Badges come from the caller, which lets it replace the stored ranks.
 */
export const mapCardsToOptions = (
  cards: WalletCard[],
  defaultCard: WalletCard | undefined,
  getBadge: (card: WalletCard) => CardBadge,
): CardOption[] =>
  cards.map((card) => ({
    id: getCardId(card),
    brand: card.brand,
    cardType: card.cardType,
    lastFourDigits: card.cardMask,
    isDefault: getCardId(card) === defaultCard?.stripePaymentMethodId,
    ...getBadge(card),
  }));
