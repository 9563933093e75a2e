import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { LogoutOption } from '@qvo/features/help/LogoutOption';
import { useCallMeMenuOption } from '@qvo/features/help/useCallMeMenuOption';
import usePreviousCompleteProductConnection from '@qvo/providers/api/hooks/usePreviousCompleteProductConnection';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';

import { RestartOnboardingOption } from '../RestartOnboardingOption';

/** The rows of the help menus of a sign-up. */
export function useSignUpMenuOptions() {
  const { callMeMenuOption, callMeContainer } = useCallMeMenuOption();
  const hasFinishedAnotherProduct = Boolean(usePreviousCompleteProductConnection());
  const { productConnection, isLoading } = useProductConnection();

  const help = [HelpCenterOption, callMeMenuOption] as const;
  const mayRestartAfterDenial =
    !isLoading && !productConnection?.isOfferBlockingDenial && !hasFinishedAnotherProduct;
  return {
    /** Who has finished another product keeps the account, so there is nothing to start over. */
    standard: [...help, hasFinishedAnotherProduct ? LogoutOption : RestartOnboardingOption],
    denied: [...help, mayRestartAfterDenial && RestartOnboardingOption, LogoutOption],
    waiting: help,
    threeDSecure: [...help, LogoutOption],
    callMeContainer,
  };
}
