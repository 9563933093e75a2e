/*
 * Provides the layouts around the end screens, each deciding who may stay and what the header
 * offers. They share one frame that puts a single index screen inside ForceRedirectContainer, and
 * differ in the flows they admit and in their header options. The peer-to-peer layout also asks
 * the server for the onboarding status first, because its list of admitted flows depends on the
 * answer.
 */
import { Stack } from 'expo-router';
import type { ReactNode } from 'react';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { LogoutOption } from '@qvo/features/help/LogoutOption';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { useForcedNavigationFlow } from '@qvo/navigation/ForcedNavigationFlowProvider';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { renderOrvaLogoHeader } from '@qvo/navigation/headers/renderOrvaLogoHeader';
import {
  BACK_DISABLED_SCREEN_OPTIONS,
  useDefaultScreenOptions,
  type ScreenOptions,
} from '@qvo/navigation/screenOptions';
import { NavigationFlow } from '@qvo/navigation/types';
import { useGetOnboardingFlowStatus } from '@qvo/providers/api/codegen/account/account';
import { OnboardingFlowStatusNavigateTo } from '@qvo/providers/api/codegen/schemas/onboardingFlowStatusNavigateTo';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';

/**
 * Kept at module level, so the three layouts that use it pass the same array on each render.
 */
const helpOptions = [HelpCenterOption, LogoutOption];

interface EndScreenLayoutProps {
  /**
   * Flows in which the user may stay on the screen. An empty list admits none of them, as in
   * CongratsLayout.
   */
  admittedFlows: readonly NavigationFlow[];
  screenOptions: ScreenOptions;
  /**
   * Rendered beside the Stack, not inside it. It comes from the same useHelpMenu call as
   * headerRight, and a layout that uses one has to place both.
   */
  helpMenu?: ReactNode;
}

/** One screen that only users of the given flows may see. */
const EndScreenLayout = ({ admittedFlows, screenOptions, helpMenu }: EndScreenLayoutProps) => (
  <ForceRedirectContainer ifUserShouldNotBeIn={admittedFlows}>
    <Stack screenOptions={screenOptions}>
      <Stack.Screen name="index" />
    </Stack>
    {helpMenu}
  </ForceRedirectContainer>
);

/** Renders only while the navigation flow is undecided. */
export function CongratsLayout() {
  const { headerRight, helpMenu } = useHelpMenu(helpOptions);
  const screenOptions = useDefaultScreenOptions({
    headerTitle: renderOrvaLogoHeader(),
    headerTitleAlign: 'center',
    headerRight,
  });
  return <EndScreenLayout admittedFlows={[]} screenOptions={screenOptions} helpMenu={helpMenu} />;
}

export function NotAvailableLayout() {
  const { headerRight, helpMenu } = useHelpMenu(helpOptions);
  // The shared options are spread first so that the keys after them win. The title is an empty
  // string because React Navigation falls back to the route name when it is undefined.
  const screenOptions = useDefaultScreenOptions({
    ...BACK_DISABLED_SCREEN_OPTIONS,
    title: '',
    headerRight,
  });
  return (
    <EndScreenLayout
      admittedFlows={[NavigationFlow.NOT_AVAILABLE]}
      screenOptions={screenOptions}
      helpMenu={helpMenu}
    />
  );
}

export function NotEligibleLayout() {
  const { headerRight, helpMenu } = useHelpMenu(helpOptions);
  const screenOptions = useDefaultScreenOptions({
    ...BACK_DISABLED_SCREEN_OPTIONS,
    headerTitle: renderOrvaLogoHeader(),
    headerRight,
  });
  return (
    <EndScreenLayout
      admittedFlows={[NavigationFlow.NOT_ELIGIBLE]}
      screenOptions={screenOptions}
      helpMenu={helpMenu}
    />
  );
}

export function P2PNotAvailableLayout() {
  const screenOptions = useDefaultScreenOptions({ ...BACK_DISABLED_SCREEN_OPTIONS, title: '' });
  const { isLoading, isSentByServer } = useIsSentByServer();

  // Waits for the answer before the frame mounts. Rendering earlier would leave FLOWS_ONBOARDING
  // out of the list and redirect a user whom the server has just sent here.
  if (isLoading) return <FullScreenLoadingSpinner />;
  return (
    <EndScreenLayout
      admittedFlows={[
        NavigationFlow.P2P_NOT_AVAILABLE,
        ...(isSentByServer ? [NavigationFlow.FLOWS_ONBOARDING] : []),
      ]}
      screenOptions={screenOptions}
    />
  );
}

/** Server-driven onboarding navigates here while the flow is still FLOWS_ONBOARDING. */
function useIsSentByServer() {
  const isLedByServer = useForcedNavigationFlow() === NavigationFlow.FLOWS_ONBOARDING;
  // Asks about SPLIT_RENT whatever the current product is, and only in the server-led flow.
  const { data, isLoading } = useGetOnboardingFlowStatus(
    { categoryType: ProductConnectionCategoryType.SPLIT_RENT },
    { query: { enabled: isLedByServer } },
  );
  // Both results are tied to isLedByServer, so in another flow neither a pending query nor a
  // cached status has an effect. If the request fails, data is undefined and the server-led flow
  // is not admitted.
  return {
    isLoading: isLedByServer && isLoading,
    isSentByServer:
      isLedByServer && data?.navigateTo === OnboardingFlowStatusNavigateTo.P2P_NOT_AVAILABLE,
  };
}
