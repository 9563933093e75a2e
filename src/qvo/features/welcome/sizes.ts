import { useBreakpoint } from '@qvo/design-system/theme/styleSheet';
import type { Breakpoint } from '@qvo/design-system/theme/theme';

interface WelcomeSizes {
  /** Of a slide's picture, in px. */
  pictureSide: number;
  scissorsWidth: number;
  /** Between the parts of the first page, in units of 4 px. */
  gap: number;
  hasTrustBadges: boolean;
}

const sizes: Record<Breakpoint, WelcomeSizes> = {
  xs: { pictureSide: 80, scissorsWidth: 230, gap: 1, hasTrustBadges: false },
  xxs: { pictureSide: 85, scissorsWidth: 250, gap: 3, hasTrustBadges: true },
  xxxs: { pictureSide: 95, scissorsWidth: 280, gap: 4, hasTrustBadges: true },
  xxxxs: { pictureSide: 100, scissorsWidth: 300, gap: 6, hasTrustBadges: true },
  sm: { pictureSide: 130, scissorsWidth: 320, gap: 8, hasTrustBadges: true },
  md: { pictureSide: 150, scissorsWidth: 350, gap: 6, hasTrustBadges: true },
};

export const useWelcomeSizes = () => sizes[useBreakpoint()];
