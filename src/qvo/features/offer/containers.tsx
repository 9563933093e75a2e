/*
 * Connects the offer pages to the onboarding flow: each container collects the account, product or
 * route data that its page needs and decides what follows. Moving on happens in two ways, by
 * completing an onboarding step or by sending the router to a named screen. The approval screens
 * share one hook, which adds error handling and guards the continue button while a press is being
 * handled.
 */
import { Analytics } from '@varno/analytics';
import { useState } from 'react';

import { useOnboardingFunnelEvents } from '@qvo/analytics/funnel/useOnboardingFunnelEvents';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { AddCardPage } from '@qvo/features/paymentMethods/AddCardPage';
import { AddCardContentVariant } from '@qvo/features/paymentMethods/contentVariants';
import { useAddCardSchema } from '@qvo/features/paymentMethods/useAddCardSchema';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import { useBusyUntilAway } from '@qvo/features/property/useBusyUntilAway';
import { useTextParams } from '@qvo/features/property/useTextParams';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { UserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';

import { ApprovedPage } from './approved/ApprovedPage';
import { OnboardingApprovedContainer } from './approved/OnboardingApprovedContainer';
import {
  ApproveConfirmationEvent,
  useApprovedBillerType,
  useApprovedHandlers,
} from './approved/useApprovedHandlers';
import { ConfirmSchedulePageContainer } from './confirm/ConfirmSchedulePageContainer';
import { RentAmountPage, type RentAmountPageProps } from './rentAmount/RentAmountPage';
import { useEstimatedRentPrefillAmount } from './rentAmount/useEstimatedRentPrefillAmount';
import { CustomizeYourSchedulePage } from './schedule/CustomizeYourSchedulePage';

const approvedLogger = getLogger('OnboardingApprovedScreen');

// The components that route files mount. One serves all trees that show its screen.

export function RentAmountPageContainer(props: Partial<RentAmountPageProps>) {
  const { completeStep } = useOnboardingNavigation();
  // The props are spread last, so a caller can replace `onNext`. Passing it explicitly as
  // undefined would remove the default too.
  return (
    <RentAmountPage onNext={() => completeStep(OnboardingStepStep.ESTIMATE_RENT)} {...props} />
  );
}

/**
 * The amount goes in as the form's starting value and as the page's prefilled amount. Without one,
 * both are undefined and nothing is proposed.
 */
function OnboardingRentAmountPageContainer({ prefill }: { prefill?: number }) {
  const isSplitRent = useProduct().categoryType === ProductConnectionCategoryType.SPLIT_RENT;
  return (
    <RentAmountPageContainer
      autoFocusFirstFormField={isSplitRent}
      enableFrictionlessClarityIterations={isSplitRent}
      initialPrefilledAmount={prefill}
      initialFormValues={{ rentAmountInCents: prefill }}
    />
  );
}

/**
 * Holds the page back until the estimate is in, because the amount is passed as an initial value
 * and would be undefined in a page mounted earlier.
 */
export function OnboardingAutoPrefilledRentAmountPageContainer() {
  const { isLoading, prefilledRentAmount } = useEstimatedRentPrefillAmount();
  if (isLoading) return <FullScreenLoadingSpinner />;
  return <OnboardingRentAmountPageContainer prefill={prefilledRentAmount} />;
}

/** Proposes the amount that the link to it names. */
export function OnboardingPrefilledRentAmountPageContainer() {
  const { rentAmountInCents } = useTextParams();
  // Parsed once, in the state initializer, so the proposed amount stays the same if the route's
  // parameters change while the page is open.
  const [prefill] = useState(() => {
    // `parseInt` reads leading digits and ignores the rest: "125000" and "125000x" both give
    // 125000. A missing or non-numeric text gives NaN, which becomes undefined, so that NaN never
    // reaches the form.
    const amount = parseInt(rentAmountInCents ?? '', 10);
    return Number.isNaN(amount) ? undefined : amount;
  });
  return <OnboardingRentAmountPageContainer prefill={prefill} />;
}

/**
 * Prepares the handlers for an approval page. The caller supplies just the move to the next
 * screen; tracking, the error screen and the busy state are the same for the screens that use
 * this.
 */
function useApprovedProps(isP2P: boolean, onContinue: () => Promise<void> | void) {
  const { ONBOARDING_TECH_ISSUE } = useOnboardingScreens();
  const { trackCustomerAcceptedLoan } = useOnboardingFunnelEvents({ resolveBillAmount: true });
  const { run } = useBusyUntilAway();
  const handlers = useApprovedHandlers({
    flow: UserOnboardingFlow.ONBOARDING,
    approveConfirmationType: ApproveConfirmationEvent[isP2P ? 'P2P' : 'DEFAULT'],
    onTrackContinue: trackCustomerAcceptedLoan,
    onContinue,
    // Replaces the screen instead of pushing, so that going back doesn't return to the approval
    // that failed.
    onError: (error: Error) => {
      approvedLogger.error(
        'usePaymentStatus error, redirecting to Tech Issue screen',
        undefined,
        error,
      );
      router.replace(ONBOARDING_TECH_ISSUE);
    },
  });
  // Gives `run` its true only after the continue handler has finished; if the handler rejects, so
  // does this.
  const press = async () => {
    await handlers.onContinue();
    return true;
  };
  // `void` drops the promise, as the page expects a press handler without a result.
  return { onError: handlers.onError, onContinue: () => void run(press) };
}

export function OnboardingApprovedScreen() {
  const { isP2P, isOA } = useApprovedBillerType();
  const screens = useOnboardingScreens();
  // A P2P renter's approval is replaced, so going back from the property set-up doesn't lead to
  // it. Other renters get a new screen on top and can return to the approval.
  const props = useApprovedProps(isP2P, () =>
    isP2P
      ? router.replace(screens.ONBOARDING_INVITE_PROPERTY_SET_UP)
      : router.push(screens.ONBOARDING_CUSTOMIZE_YOUR_SCHEDULE),
  );
  return <OnboardingApprovedContainer {...props} isP2P={isP2P} isOA={isOA} />;
}

/** The same once more, after the landlord has confirmed. */
export function OnboardingApprovedReminderContainer() {
  const { completeStep } = useOnboardingNavigation();
  const { ONBOARDING_CUSTOMIZE_YOUR_SCHEDULE } = useOnboardingScreens();
  // If completing the step fails, the line after it isn't reached and the renter isn't moved to
  // the schedule.
  const props = useApprovedProps(true, async () => {
    // Moves on by itself, to the approval that has just been seen; so this screen's own move comes last.
    await completeStep(OnboardingStepStep.P2P_PROPERTY_CONFIRMATION);
    router.replace(ONBOARDING_CUSTOMIZE_YOUR_SCHEDULE);
  });
  return <ApprovedPage {...props} isP2P isOA={false} p2pReminder />;
}

export function OnboardingCustomizeYourScheduleContainer() {
  const { completeStep } = useOnboardingNavigation();
  return (
    <CustomizeYourSchedulePage
      onNext={() => completeStep(OnboardingStepStep.SCHEDULE_REPAYMENT)}
      analyticsEventCTAClicked={Analytics.Events.CUSTOMIZE_YOUR_SCHEDULE_CONFIRM_CLICKED}
    />
  );
}

/** Replaces the card on file on the way to the acceptance. */
export function OnboardingChangeCardContainer() {
  const { categoryType } = useProduct();
  const { customerName } = useAccount();
  const { defaultCard } = useCards();
  const { addCardSchema } = useAddCardSchema();
  const { ONBOARDING_CONFIRM_SCHEDULE, ONBOARDING_REVIEW_AND_PAY } = useOnboardingScreens();
  // Decides where the renter continues after changing the card: a move-in goes to review and pay,
  // any other product to the confirm-schedule page.
  const isMoveIn = categoryType === ProductConnectionCategoryType.MOVE_IN;
  return (
    <AddCardPage
      variant={AddCardContentVariant.ONBOARDING_CHANGE_CARD}
      customerName={customerName}
      defaultCard={defaultCard}
      addCardSchema={addCardSchema}
      categoryType={categoryType}
      onNext={() => router.push(isMoveIn ? ONBOARDING_REVIEW_AND_PAY : ONBOARDING_CONFIRM_SCHEDULE)}
    />
  );
}

export function OnboardingConfirmScheduleContainer() {
  const { completeOnboarding } = useOnboardingNavigation();
  const screens = useOnboardingScreens();
  const proceed = (billerType: BillerConnectionBillerType | undefined) => {
    // Replaces the page, so that going back doesn't lead to an offer that is already accepted.
    router.replace(
      billerType === BillerConnectionBillerType.ORVA_VOZEZARE
        ? screens.ONBOARDING_ORVA_VOZEZARE_HOW_IT_WORKS
        : screens.ONBOARDING_READY_TO_GO,
    );
    // Comes after the move, and its result isn't returned, so the code that follows an acceptance
    // doesn't wait for it.
    completeOnboarding();
  };
  // Changing the card pushes a screen, unlike the move after the acceptance, so the renter can
  // come back here without choosing a new card.
  return (
    <ConfirmSchedulePageContainer
      onAcceptOfferSuccess={proceed}
      onChangeCardClicked={() => router.push(screens.ONBOARDING_CHANGE_CARD)}
    />
  );
}
