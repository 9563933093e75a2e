import { Stack } from 'expo-router';

import { ForceRedirectContainer } from './ForceRedirectContainer';
import { NavigationFlow } from './types';

const FLOWS = [NavigationFlow.FLOWS_ONBOARDING];

/** The onboarding of every product that has a tree of its own. */
export function FlowsLayout() {
  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={FLOWS}>
      <Stack screenOptions={{ headerShown: false }} />
    </ForceRedirectContainer>
  );
}
