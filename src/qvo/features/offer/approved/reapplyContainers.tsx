import { useReapplyScreens } from '@qvo/navigation/onboarding/useReapplyScreens';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';

import { useTechIssueScreen } from '../useTechIssueScreen';
import { ApprovedPage } from './ApprovedPage';
import { ApproveConfirmationEvent, useApprovedHandlers } from './useApprovedHandlers';

// The approval screens of customers who already have an account: reapply, step-up and relink.

function useHandlers(loggerName: string, isP2P: boolean, navigate: () => void) {
  const { userOnboardingFlow } = useUserOnboardingFlow();
  const techIssueScreen = useTechIssueScreen();
  const { run } = useBusyUntilAway();
  const { onContinue, onError } = useApprovedHandlers({
    flow: userOnboardingFlow,
    approveConfirmationType: ApproveConfirmationEvent[isP2P ? 'P2P' : 'DEFAULT'],
    onContinue: navigate,
    onError: (error) => {
      const message = 'usePaymentStatus error, redirecting to Tech Issue screen';
      getLogger(loggerName).error(message, undefined, error);
      router.replace(techIssueScreen);
    },
  });
  const press = async () => {
    onContinue();
    return true;
  };
  return { onError, onContinue: () => void run(press) };
}

export function ReapplyApprovedScreen() {
  const screens = useReapplyScreens();
  const { billerType, isOrvaVozezare } = useAccount();
  const isP2P = billerType === BillerConnectionBillerType.P2P;
  const handlers = useHandlers('ReapplyApprovedScreen', isP2P, () =>
    isP2P
      ? router.replace(screens.PROPERTY_CONFIRMATION)
      : router.push(screens.CUSTOMIZE_YOUR_SCHEDULE),
  );
  return <ApprovedPage {...handlers} isP2P={isP2P} isOA={isOrvaVozezare} />;
}

export function ReapplyApprovedReminderScreen() {
  const screens = useReapplyScreens();
  const handlers = useHandlers('ReapplyApprovedReminderScreen', true, () =>
    router.replace(screens.CUSTOMIZE_YOUR_SCHEDULE),
  );
  return <ApprovedPage {...handlers} isP2P isOA={false} p2pReminder />;
}

export function RelinkApprovedReminderScreen() {
  const handlers = useHandlers('RelinkApprovedReminderScreen', true, () =>
    router.replace(Screens.RELINK_CONFIRM_SCHEDULE),
  );
  return <ApprovedPage {...handlers} isP2P isOA={false} p2pReminder />;
}
