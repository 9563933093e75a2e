/*
 * Puts the manual entry page to its two uses: during onboarding a saved amount completes the
 * costs, while from the payment it leads to the review screen and completes no step.
 */
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';

import { PaymentManualEntryPage } from './PaymentManualEntryPage';
import { useCompleteCosts } from './useCompleteCosts';

export const OnboardingPaymentManualEntryContainer = () => (
  <PaymentManualEntryPage onDone={useCompleteCosts()} />
);

/** The same form, opened from the payment to correct the amount. */
export function OnboardingPaymentManualEntryEditContainer() {
  const { ONBOARDING_REVIEW_AND_PAY } = useOnboardingScreens();
  return <PaymentManualEntryPage onDone={() => router.push(ONBOARDING_REVIEW_AND_PAY)} />;
}
