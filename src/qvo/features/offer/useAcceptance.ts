import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useRef, useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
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
  const isRunning = useRef(false);
  const [isAccepting, setIsAccepting] = useState(false);

  const send = async () => {
    void logEvent(ConfirmScheduleConfirmCtaClickedAnalyticsEvent({ flow, ...clickProperties }));
    // Nobody agrees to what could not be shown: once it shows, the next press accepts.
    if (agreements.isError) {
      const { isError } = await agreements.refetchAgreements();
      if (isError) onFailure();
      return;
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
      return;
    }
    await attempt(onAccepted);
  };

  const accept = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsAccepting(true);
    try {
      await send();
    } finally {
      isRunning.current = false;
      setIsAccepting(false);
    }
  };
  return { accept, isAccepting };
}
