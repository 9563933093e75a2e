import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useRef } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';

import type { AgreementsContent } from './upcoming/useGetAgreementsContent';
import { useAcceptOfferOnce } from './useAcceptOfferOnce';

const { ConfirmScheduleConfirmCtaClickedAnalyticsEvent } = AnalyticsV2.ConfirmScheduleEvents;

const logger = getLogger('ConfirmSchedulePage');

/** What is done beside an acceptance must never make it look like a failure. */
export async function attempt(action: () => unknown): Promise<void> {
  try {
    await action();
  } catch (error) {
    logger.error('Something beside the acceptance has failed', undefined, error);
  }
}

interface AcceptanceOptions {
  agreements: AgreementsContent;
  getAutopayOptOut: () => Promise<boolean> | boolean;
  clickProperties?: Record<string, unknown>;
  onAccepted: () => Promise<void> | void;
  /** Without an error where the agreements could not be shown. */
  onFailure: (error?: unknown) => void;
}

/** Accepts the offer with the agreements that are on the screen, once for any number of presses. */
export function useAcceptance({
  agreements,
  getAutopayOptOut,
  clickProperties,
  onAccepted,
  onFailure,
}: AcceptanceOptions) {
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow: flow } = useUserOnboardingFlow();
  const acceptOffer = useAcceptOfferOnce(useAccount().offerId);
  const { isBusy: isAccepting, run } = useBusyUntilAway();
  const isRunning = useRef(false);

  /** Tells whether the offer is accepted. */
  const send = async () => {
    void logEvent(ConfirmScheduleConfirmCtaClickedAnalyticsEvent({ flow, ...clickProperties }));
    // Nobody agrees to what could not be shown: once it shows, the next press accepts.
    if (agreements.isError) {
      const { isError } = await agreements.refetchAgreements();
      if (isError) onFailure();
      return false;
    }
    try {
      await acceptOffer({
        agreements: agreements.resolvedAgreements.map(({ type }) => type),
        autopayOptOut: await getAutopayOptOut(),
      });
    } catch (error) {
      void logEvent(Analytics.Events.ACCEPT_OFFER_FAIL, { flow });
      const { message, cause } = error instanceof Error ? error : {};
      logger.error(`AcceptOfferError - message: ${message} - reason: ${cause}`);
      onFailure(error);
      return false;
    }
    await attempt(onAccepted);
    return true;
  };

  const accept = () =>
    run(async () => {
      // Whoever has been away meanwhile, to read an agreement, finds the button free again.
      if (isRunning.current) return false;
      isRunning.current = true;
      try {
        return await send();
      } finally {
        isRunning.current = false;
      }
    });
  return { accept, isAccepting };
}
