/*
 * Gathers the account, loan, autopay and feature flag state and turns it into ready-made props for
 * the sections of home. The nudge, header and card props are whole objects or undefined, so the
 * screen needs no conditions of its own. Two local flags track the autopay nudge: whether it may
 * still show, and whether the user has accepted it.
 */
import { useState } from 'react';

import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';
import { useGetRepaymentAutopayStatus } from '@qvo/providers/api/codegen/account/account';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionOfferState } from '@qvo/providers/api/codegen/schemas/productConnectionOfferState';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useFullyPaidStatusForStepUp } from '@qvo/providers/api/hooks/useFullyPaidStatusForStepUp';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { useViewedMonth } from '../state/useViewedMonth';

/** What home shows about a move-in loan and the step up from it. Absent props hide a section. */
export function useMoveInHome() {
  const { isFeatureFlagEnabled } = useExperimentation();
  const { categoryType } = useProduct();
  const { billerAccountPublicId, customer, customerAddress, productConnections } = useAccount();
  const { payments } = useViewedMonth();
  const autopay = useGetRepaymentAutopayStatus();
  const loan = useFullyPaidStatusForStepUp({ billerAccountPublicId, categoryType });
  const { shouldShowUpsell, userHasLoggedInPreviously, canResumeUpsellOnboarding } = loan;
  // Stays false until the loan is ready, so nothing announces a paid-off loan too early.
  const isFullyPaid = loan.isReady && loan.isFullyPaid;
  // True once the loan is known not to be paid off and at least one non-membership payment is not
  // complete.
  const isStillPaid =
    loan.isReady &&
    !loan.isFullyPaid &&
    payments.nonMembershipPayments.some(
      ({ status }) => status !== PaymentStatusFullStatus.COMPLETE,
    );

  const isAutopayEnabled = autopay.data?.status === AutopayStatusStatus.ENABLED;
  // Not simply the opposite of isAutopayEnabled: without data both are false, so the nudge doesn't
  // appear before the status is known.
  const isAutopayOff = Boolean(autopay.data) && !isAutopayEnabled;
  // Only the first render sets this. If autopay hasn't loaded by then it starts as true, and the
  // check on isAutopayOff below keeps the nudge hidden for customers who already have autopay.
  const [showAutopayNudge, setShowAutopayNudge] = useState(!isAutopayEnabled && !isFullyPaid);
  // Keeps the nudge up for its confirmation: after the refetch isAutopayOff is false, and without
  // this flag the card would vanish at once.
  const [isNudgeAccepted, setIsNudgeAccepted] = useState(false);

  const isMoveIn = categoryType === ProductConnectionCategoryType.MOVE_IN;
  const isMoveInV2FeatureFlagEnabled = isFeatureFlagEnabled(AmplitudeFeatureFlag.MoveInV2);
  const showsLoan = isMoveInV2FeatureFlagEnabled && isMoveIn;
  const isStepUpToSplitRentEnabled = isFeatureFlagEnabled(AmplitudeFeatureFlag.StepUpToSplitRent);
  // Takes precedence over the upsell: while it is true, the card gets shouldShowUpsell as false
  // and shows the loan.
  const shouldShowUpsellResumeOnboardingNudge =
    isStepUpToSplitRentEnabled && canResumeUpsellOnboarding;

  // The header is hidden in one case: a move-in customer with an upsell while the step-up flag is
  // off. Confetti needs autopay, the upsell and the flag together, and a customer who hasn't
  // logged in before.
  return {
    isAutopayStatusLoading: isMoveIn && autopay.isLoading,
    shouldShowUpsellResumeOnboardingNudge,
    // The rent keeps its months after the loan's end.
    showHeader: !isMoveIn || !shouldShowUpsell || isStepUpToSplitRentEnabled,
    showConfetti:
      isAutopayEnabled &&
      shouldShowUpsell &&
      isStepUpToSplitRentEnabled &&
      !userHasLoggedInPreviously,
    autopayNudgeProps:
      isMoveIn && showAutopayNudge && (isNudgeAccepted || (isAutopayOff && isStillPaid))
        ? {
            missedPayments: payments.pastDuePayments.length > 0,
            isTurnedOn: isNudgeAccepted,
            onTurnedOn: () => setIsNudgeAccepted(true),
            setShowAutopayNudge,
            refetchRepaymentAutopayStatus: autopay.refetch,
          }
        : undefined,
    moveInHeaderProps: showsLoan
      ? {
          streetAddress: customerAddress.streetAddress,
          customer,
          showCongrats: isAutopayEnabled,
          isFullyPaid,
          isDenied:
            productConnections.SPLIT_RENT?.offerState === ProductConnectionOfferState.DENIED,
          userHasLoggedInPreviously,
        }
      : undefined,
    moveInCardProps: showsLoan
      ? {
          billerAccountPublicId,
          shouldShowUpsell: shouldShowUpsell && !shouldShowUpsellResumeOnboardingNudge,
          isAutopayEnabled,
          isFullyPaid,
          isStepUpToSplitRentEnabled,
        }
      : undefined,
  };
}
