/*
 * Builds Continue and error handlers for renters outside first-time onboarding. The flow name
 * comes from the renter's current flow and the tech issue route from a hook, so the same code
 * serves several route trees.
 */
import { router } from '@qvo/navigation/router';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';

import { useTechIssueScreen } from '../useTechIssueScreen';
import { ApproveConfirmationEvent, useApprovedHandlers } from './useApprovedHandlers';

/** The approved page's handlers in reapply, step-up and relink. */
export function useCustomerApprovedHandlers(
  loggerName: string,
  isP2P: boolean,
  navigate: () => void,
) {
  const { userOnboardingFlow } = useUserOnboardingFlow();
  const techIssueScreen = useTechIssueScreen();
  const { run } = useBusyUntilAway();
  // No onTrackContinue is passed, so here Continue logs the press but does not track an accepted
  // loan.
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
  // navigate is synchronous, so there is nothing to wait for before reporting true.
  const press = async () => {
    onContinue();
    return true;
  };
  return { onError, onContinue: () => void run(press) };
}
