/*
 * Connects the approved page to the onboarding routes. The first approval and the later P2P
 * reminder both get their handlers from useApprovedProps, which adds the analytics, the busy guard
 * and the way out on a failed schedule. What differs is the step after Continue, which each
 * component passes in as a callback.
 */
import { useOnboardingFunnelEvents } from '@qvo/analytics/funnel/useOnboardingFunnelEvents';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { UserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';

import { ApprovedPage } from './ApprovedPage';
import { OnboardingApprovedContainer } from './OnboardingApprovedContainer';
import {
  ApproveConfirmationEvent,
  useApprovedBillerType,
  useApprovedHandlers,
} from './useApprovedHandlers';

/**
 * The logger name says which route failed. onContinue may return a promise, and the press lasts
 * until that has settled.
 */
function useApprovedProps(
  loggerName: string,
  isP2P: boolean,
  onContinue: () => Promise<void> | void,
) {
  const { ONBOARDING_TECH_ISSUE } = useOnboardingScreens();
  const { trackCustomerAcceptedLoan } = useOnboardingFunnelEvents({ resolveBillAmount: true });
  const { run } = useBusyUntilAway();
  const handlers = useApprovedHandlers({
    flow: UserOnboardingFlow.ONBOARDING,
    approveConfirmationType: ApproveConfirmationEvent[isP2P ? 'P2P' : 'DEFAULT'],
    onTrackContinue: trackCustomerAcceptedLoan,
    onContinue,
    // Replaces the approval, which has no figures to show without the schedule.
    onError: (error: Error) => {
      const message = 'usePaymentStatus error, redirecting to Tech Issue screen';
      getLogger(loggerName).error(message, undefined, error);
      router.replace(ONBOARDING_TECH_ISSUE);
    },
  });
  // Waits for the navigation callback, so for the reminder both completing the step and the
  // replace happen inside the guarded run.
  const press = async () => {
    await handlers.onContinue();
    return true;
  };
  return { onError: handlers.onError, onContinue: () => void run(press) };
}

function ApprovedScreen({ loggerName }: { loggerName: string }) {
  const { isP2P, isOA } = useApprovedBillerType();
  const screens = useOnboardingScreens();
  // A P2P renter has to invite the landlord before choosing a schedule. That route replaces the
  // approval, while the other is pushed on top of it and leaves it in the history.
  const props = useApprovedProps(loggerName, isP2P, () =>
    isP2P
      ? router.replace(screens.ONBOARDING_INVITE_PROPERTY_SET_UP)
      : router.push(screens.ONBOARDING_CUSTOMIZE_YOUR_SCHEDULE),
  );
  return <OnboardingApprovedContainer {...props} isP2P={isP2P} isOA={isOA} />;
}

export const OnboardingApprovedScreen = () => (
  <ApprovedScreen loggerName="OnboardingApprovedScreen" />
);

export const ScheduleRepaymentApprovedScreen = () => (
  <ApprovedScreen loggerName="ScheduleRepaymentApprovedScreen" />
);

/**
 * Shown to a P2P renter after the landlord's part. Continue completes the property confirmation
 * step and then opens the schedule that other renters reach straight from the approval.
 */
export function OnboardingApprovedReminderContainer() {
  const { completeStep } = useOnboardingNavigation();
  const { ONBOARDING_CUSTOMIZE_YOUR_SCHEDULE } = useOnboardingScreens();
  const props = useApprovedProps('OnboardingApprovedReminderContainer', true, async () => {
    // This navigates to the approved page, so the replace has to come after it.
    await completeStep(OnboardingStepStep.P2P_PROPERTY_CONFIRMATION);
    router.replace(ONBOARDING_CUSTOMIZE_YOUR_SCHEDULE);
  });
  return <ApprovedPage {...props} isP2P isOA={false} p2pReminder />;
}

/**
 * The same component under a second name, so its errors are also logged as
 * OnboardingApprovedReminderContainer.
 */
export const FlowsApprovedReminderContainer = OnboardingApprovedReminderContainer;
