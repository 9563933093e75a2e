import type { ReactNode } from 'react';

import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { useFrontendPricingQ32025 } from '@qvo/providers/api/hooks/useFrontendPricingQ32025';

const INTEREST_CUTOFF_DAY = 10;

interface RescheduleNudgeProps {
  selectedDay?: number;
  children?: ReactNode;
}

/** Shows the interest tip instead of its children for a day that avoids the periodic fee. */
export function RescheduleNudge({ selectedDay, children }: RescheduleNudgeProps) {
  const { showFrontendPricingQ32025 } = useFrontendPricingQ32025();
  if (!selectedDay) return null;
  if (selectedDay >= INTEREST_CUTOFF_DAY || !showFrontendPricingQ32025) return children;
  return (
    <NudgeBanner intent={NudgeBannerIntent.TIP} testID="no-interest-nudge">
      Save on interest when you pay before the 10th.
    </NudgeBanner>
  );
}
