import { getTheme } from '@qvo/design-system/theme/theme';
import type { ColorPath } from '@qvo/design-system/theme/themeOptions';

import type { BadgeVariant } from './getCardBadge';

const { tokens } = getTheme().colors;

/** The color props of a `Pill` that shows a card's badge. */
export function useBadgeColors(variant?: BadgeVariant): {
  backgroundColor: string;
  color: ColorPath;
} {
  return variant === 'subtle'
    ? { backgroundColor: tokens['decorative.surface.5'], color: 'tokens.decorative.text.5' }
    : { backgroundColor: tokens['surface.success'], color: 'tokens.text.success' };
}
