/*
 * Maps a card's payment rank to the translated label and the style of its badge.
 */
import type { TFunction } from 'i18next';

import { isBackupCard, isDefaultCard } from './cardRank';

export type BadgeVariant = 'success' | 'subtle';

/** Empty for a card without a badge. */
export interface CardBadge {
  badgeLabel?: string;
  badgeVariant?: BadgeVariant;
}

/**
 * A rank that is neither default nor backup gives an empty object, so both fields read as
 * undefined.
 */
export function getCardBadge(
  paymentRank: number | null | undefined,
  t: TFunction<'cardSelection'>,
): CardBadge {
  if (isDefaultCard({ paymentRank })) {
    return { badgeLabel: t('defaultBadge'), badgeVariant: 'success' };
  }
  if (isBackupCard({ paymentRank })) {
    return { badgeLabel: t('backupBadge'), badgeVariant: 'subtle' };
  }
  return {};
}
