/*
 * Turns a card's badge into a coloured pill, or into nothing when its label or variant is missing.
 */
import { Pill } from '@qvo/design-system/cards/Pill';

import type { CardBadge } from './getCardBadge';
import { useBadgeColors } from './useBadgeColors';

export function CardBadgePill({ badgeLabel, badgeVariant }: CardBadge) {
  const colors = useBadgeColors(badgeVariant);
  return badgeLabel && badgeVariant ? <Pill label={badgeLabel} {...colors} /> : null;
}
