/*
 * Decides between an interest tip and whatever nudge the caller passed as children. The tip needs
 * an early enough day, a category that is not a first payment, and the pricing flag; if one is
 * missing, the children are shown.
 */
import type { ReactNode } from 'react';

import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import type { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { useFrontendPricingQ32025 } from '@qvo/providers/api/hooks/useFrontendPricingQ32025';
import { getIsFirstPayment } from '@qvo/utils/payments';

/**
 * The limit itself is excluded: day 9 can bring up the tip, day 10 cannot.
 */
const INTEREST_CUTOFF_DAY = 10;

interface RescheduleNudgeProps {
  selectedDay?: number;
  category?: PaymentStatusFullCategory;
  children?: ReactNode;
}

/**
 * Shows the interest tip instead of its children for a day that avoids the periodic fee. A first
 * payment has none.
 */
export function RescheduleNudge({ selectedDay, category, children }: RescheduleNudgeProps) {
  const { showFrontendPricingQ32025 } = useFrontendPricingQ32025();
  // With no day selected even the children are hidden.
  if (!selectedDay) return null;
  const canAvoidInterest = selectedDay < INTEREST_CUTOFF_DAY && !getIsFirstPayment(category);
  if (!canAvoidInterest || !showFrontendPricingQ32025) return children;
  return (
    <NudgeBanner intent={NudgeBannerIntent.TIP} testID="no-interest-nudge">
      Save on interest when you pay before the 10th.
    </NudgeBanner>
  );
}
