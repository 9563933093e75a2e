/*
 * Confirms the landlord's pending changes with the server, then logs the click and moves the
 * renter on. For landlord connections a refetch starts once the account is known, and its outcome
 * steers the press: a running read reports busy, a successful one lets the shown changes be
 * confirmed, and a failed one makes the press read again first. The ids sent come from the data of
 * the render in which the press happened, which ties the confirmation to what was on screen.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useCallback, useEffect, useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

import type { ConfirmedRental } from './useConfirmedRental';

const { P2pPropertyFinishedSignupGenericCtaClickedAnalyticsEvent } =
  AnalyticsV2.OnboardingP2PEvents;

/** Accepts the landlord's changes, but never ones that the renter hasn't seen. */
export function useAcceptChanges({ unconfirmed, change }: ConfirmedRental) {
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow: flow, isOnboarding } = useUserOnboardingFlow();
  const { billerAccountPublicId = '' } = useAccount();
  const { ONBOARDING_APPROVED_REMINDER } = useOnboardingScreens();
  const { completeStep } = useOnboardingNavigation();
  const { openErrorModal } = useCommonModal();
  const { isBusy, run } = useBusyUntilAway();

  const { outcome, read } = useLatestChanges(unconfirmed);

  // Turns the mutation callbacks into a promise that resolves to true or false, so a server error
  // becomes a branch in accept rather than a rejection.
  const confirm = (issueIds: string[]) =>
    new Promise<boolean>((resolve) =>
      unconfirmed.confirmUnconfirmedChanges(
        { pathParams: { billerAccountPublicId }, data: { issueIds } },
        { onSuccess: () => resolve(true), onError: () => resolve(false) },
      ),
    );

  const accept = () =>
    run(async () => {
      if (!unconfirmed.isReady) return false;
      // Taken before the read below, so it stays the data of this render. The later comparison is
      // by reference: the press goes on only if the refetch hands back the very same object.
      const { data: shown } = unconfirmed;
      if (outcome === 'failed') {
        const { data: latest, error } = await read();
        if (error) {
          openErrorModal();
          return false;
        }
        // Show the changes first. The next press accepts them.
        if (latest !== shown) return false;
      }

      // With only a rent change of id 'r1' this is [undefined, 'r1'], and the filter sends ['r1'].
      const ids = [shown?.addressChange?.id, shown?.rentAmountChange?.id];
      if (!(await confirm(ids.filter((id) => id !== undefined)))) {
        openErrorModal();
        return false;
      }
      const { screenType: screen_type } = change;
      void logEvent(
        P2pPropertyFinishedSignupGenericCtaClickedAnalyticsEvent({ screen_type, flow }),
      );
      // Replacing the route keeps this screen out of the back history.
      if (isOnboarding) router.replace(ONBOARDING_APPROVED_REMINDER);
      else await completeStep(OnboardingStepStep.P2P_PROPERTY_CONFIRMATION);
      return true;
    });

  return { isBusy: isBusy || outcome === 'reading', accept: () => void accept() };
}

/** Always refetches, because the cached response may predate the landlord's changes. */
function useLatestChanges({ refetch }: ConfirmedRental['unconfirmed']) {
  const { isFetched, billerType } = useAccount();
  // Only landlord connections have changes.
  const isRead = billerType === BillerConnectionBillerType.P2P;
  const [outcome, setOutcome] = useState<'reading' | 'done' | 'failed'>('reading');

  const read = useCallback(
    () =>
      refetch().then((response) => {
        setOutcome(response.error ? 'failed' : 'done');
        return response;
      }),
    [refetch],
  );
  useEffect(() => {
    if (isRead) void read();
  }, [isRead, read]);

  // Until the account is fetched the biller type is unknown, so the state stays 'reading'. A
  // fetched account of another type never reads and counts as 'done' at once.
  return { outcome: isFetched && !isRead ? 'done' : outcome, read };
}
