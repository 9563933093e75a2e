/*
 * Decides from the caller's payment data whether the pricing survey is due and hands it to Sprig
 * through useWhenFocused. The condition is worked out on each render, and a ref remembers that the
 * survey was already requested.
 */
import { useRef } from 'react';

import { usePricingOnboardingUxGA } from '@qvo/experimentation/eligibility/usePricingOnboardingUxGA';
import { SprigEvent, useSprig } from '@qvo/features/messaging/useSprig';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { getIsBeforeNDays } from '@qvo/utils/dates';

import { useWhenFocused } from '../state/useWhenFocused';

/** By then the next month's rent is on people's minds. */
const QUIET_DAYS_AT_MONTH_END = 4;

interface Options {
  categoryType?: ProductConnectionCategoryType;
  /**
   * While a status is still undefined it cannot equal COMPLETE, so the survey waits for both
   * payments to load.
   */
  downPaymentStatus?: PaymentStatusFullStatus;
  repaymentStatus?: PaymentStatusFullStatus;
  isViewingCurrentPeriod: boolean;
}

/** Offers the pricing survey once both payments of the current month are made, once per mount. */
export function usePostBpSurvey(options: Options) {
  const { trackAndPresentSurvey } = useSprig();
  const { isPricingOnboardingUxGAEnabled } = usePricingOnboardingUxGA();
  const hasFired = useRef(false);

  const isDue =
    options.isViewingCurrentPeriod &&
    options.categoryType === ProductConnectionCategoryType.SPLIT_RENT &&
    options.downPaymentStatus === PaymentStatusFullStatus.COMPLETE &&
    options.repaymentStatus === PaymentStatusFullStatus.COMPLETE &&
    isPricingOnboardingUxGAEnabled &&
    getIsBeforeNDays(QUIET_DAYS_AT_MONTH_END);

  useWhenFocused(isDue, () => {
    if (hasFired.current) return;
    // Set before the call, which is not awaited, so a second run in the meantime returns early.
    hasFired.current = true;
    void trackAndPresentSurvey({ event: SprigEvent.POST_BP_PRICING_COMPREHENSION });
  });
}
