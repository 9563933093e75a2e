/*
 * Decides which help menu rows a user sees at each point of the sign-up, from the state of the
 * current product and of earlier ones. Callers must also render callMeContainer, which belongs to
 * the call-me row.
 */
import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { LogoutOption } from '@qvo/features/help/LogoutOption';
import { useCallMeMenuOption } from '@qvo/features/help/useCallMeMenuOption';
import usePreviousCompleteProductConnection from '@qvo/providers/api/hooks/usePreviousCompleteProductConnection';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';

import { RestartOnboardingOption } from '../RestartOnboardingOption';

export function useSignUpMenuOptions() {
  const { callMeMenuOption, callMeContainer } = useCallMeMenuOption();
  const hasFinishedAnotherProduct = Boolean(usePreviousCompleteProductConnection());
  const { productConnection, isLoading } = useProductConnection();

  const help = [HelpCenterOption, callMeMenuOption] as const;
  // Stays false while the connection loads, so the row cannot appear and then vanish. Once loaded,
  // a missing connection counts as not blocked. When this is false, the denied list holds false in
  // that place, which useHelpMenu filters out.
  const mayRestartAfterDenial =
    !isLoading && !productConnection?.isOfferBlockingDenial && !hasFinishedAnotherProduct;
  return {
    /** A user who completed another product keeps the account, so gets no restart. */
    standard: [...help, hasFinishedAnotherProduct ? LogoutOption : RestartOnboardingOption],
    denied: [...help, mayRestartAfterDenial && RestartOnboardingOption, LogoutOption],
    waiting: help,
    threeDSecure: [...help, LogoutOption],
    callMeContainer,
  };
}
