import { Slot } from 'expo-router';

import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { NavigationFlow } from '@qvo/navigation/types';
import {
  UserOnboardingFlow,
  UserOnboardingFlowProvider,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';

/** The gate of every application that the server leads. */
export const FlowsLayout = () => (
  <ForceRedirectContainer ifUserShouldNotBeIn={NavigationFlow.FLOWS_ONBOARDING}>
    <UserOnboardingFlowProvider value={UserOnboardingFlow.ONBOARDING}>
      <Slot />
    </UserOnboardingFlowProvider>
  </ForceRedirectContainer>
);
