import type { UserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

/** Finds out whether a new user may be judged by bank data; the way in waits for the answer. */
export const useOrvaVozezareCfuEligibility = ({ isNewUser }: { isNewUser: boolean }) => ({
  isReady: isNewUser,
});

/** Whether and how the credit check can go by bank data. */
export const useOnboardingOrvaVozezareCFUExperiment = (_: {
  userOnboardingFlow: UserOnboardingFlow;
}) => ({ enabled: false, routeToCFUIntro: false });
