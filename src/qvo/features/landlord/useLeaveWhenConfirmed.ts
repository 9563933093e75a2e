/*
 * Watches for the landlord's confirmation and then replaces the waiting screen with the accept
 * screen of the current flow. Onboarding reads the confirmation from the onboarding steps, the
 * other flows from the connection status, and only one of the two queries is enabled at a time.
 */
import { useEffect, useEffectEvent } from 'react';

import { router } from '@qvo/navigation/router';
import { useGetP2PConnectionStatus } from '@qvo/providers/api/codegen/billers/billers';
import { OnboardingStepStatus } from '@qvo/providers/api/codegen/schemas/onboardingStepStatus';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { P2PConnectionStatusStep } from '@qvo/providers/api/codegen/schemas/p2PConnectionStatusStep';
import { useOnboardingStatus } from '@qvo/providers/api/hooks/useOnboardingStatus';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { useLandlordScreens } from './useLandlordScreens';

const POLL_MS = 5_000;

/** Polls while the screen is focused, and navigates once the landlord has confirmed. */
export function useLeaveWhenConfirmed(billerAccountPublicId: string | undefined) {
  const isFocused = useIsFocused();
  const screens = useLandlordScreens();
  const hasConfirmed = useHasLandlordConfirmed(billerAccountPublicId, isFocused);

  // An effect event reads the latest screens without being a dependency, so a new screens object
  // does not navigate again.
  const leave = useEffectEvent(() => router.replace(screens.accept));
  useEffect(() => {
    // Focus is checked here too, since a query that is no longer enabled can still hold data that
    // says confirmed.
    if (isFocused && hasConfirmed) leave();
  }, [isFocused, hasConfirmed]);
}

function useHasLandlordConfirmed(billerAccountPublicId: string | undefined, isFocused: boolean) {
  const { isOnboarding } = useUserOnboardingFlow();
  const { data: onboarding } = useOnboardingStatus({
    enabled: isFocused && isOnboarding,
    queryOptions: { refetchInterval: POLL_MS },
  });
  const { data: connection } = useGetP2PConnectionStatus(
    { billerAccountPublicId },
    {
      query: {
        enabled: isFocused && !isOnboarding && Boolean(billerAccountPublicId),
        // The cached status is older than the invite, and still offers a way home.
        staleTime: 0,
        refetchInterval: POLL_MS,
      },
    },
  );
  if (!isOnboarding) return connection?.step === P2PConnectionStatusStep.WAITING_FOR_ACCEPT_OFFER;
  // Undefined while the steps are not loaded, which the caller treats as not confirmed.
  return onboarding?.steps?.some(
    ({ step, status }) =>
      step === OnboardingStepStep.P2P_PROPERTY_CONFIRMATION &&
      status === OnboardingStepStatus.COMPLETE,
  );
}
