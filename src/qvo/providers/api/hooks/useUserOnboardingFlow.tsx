import { createContext, useContext } from 'react';

/** Why the user is applying. The values also name the flow in analytics. */
export const UserOnboardingFlow = Object.freeze({
  ONBOARDING: 'onboarding',
  REAPPLY: 'reapply',
  RELINK: 'relink',
  STEP_UP: 'step-up',
  NONE: 'none',
});
export type UserOnboardingFlow = (typeof UserOnboardingFlow)[keyof typeof UserOnboardingFlow];

const UserOnboardingFlowContext = createContext<UserOnboardingFlow | undefined>(undefined);

/** Names the flow of all screens below it. */
export const UserOnboardingFlowProvider = UserOnboardingFlowContext.Provider;

export function useUserOnboardingFlow() {
  const flow = useContext(UserOnboardingFlowContext);
  return {
    userOnboardingFlow: flow ?? UserOnboardingFlow.NONE,
    isOnboarding: flow === UserOnboardingFlow.ONBOARDING,
    isReapply: flow === UserOnboardingFlow.REAPPLY,
    isRelink: flow === UserOnboardingFlow.RELINK,
    isStepUp: flow === UserOnboardingFlow.STEP_UP,
    isNone: flow === UserOnboardingFlow.NONE,
  };
}
