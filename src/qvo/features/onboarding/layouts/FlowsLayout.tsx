import { Slot } from 'expo-router';

import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { NavigationFlow } from '@qvo/navigation/types';
import {
  UserOnboardingFlow,
  UserOnboardingFlowProvider,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { isInIframe } from '@qvo/utils/embedding';

/** Guards every server-driven onboarding flow. */
export function FlowsLayout() {
  const flow = (
    <UserOnboardingFlowProvider value={UserOnboardingFlow.ONBOARDING}>
      <Slot />
    </UserOnboardingFlowProvider>
  );

  // In a partner's page the visitor arrives signed out, and the host signs them in on this route.
  if (isInIframe()) return flow;
  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={NavigationFlow.FLOWS_ONBOARDING}>
      {flow}
    </ForceRedirectContainer>
  );
}
