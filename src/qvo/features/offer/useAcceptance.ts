import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useRef } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import type { AgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import { useAcceptOffer } from '@qvo/providers/api/codegen/offers/offers';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useOfferLock, type SendAcceptance } from '@qvo/providers/api/hooks/useOfferLock';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';

import { useAccountHold } from './useAccountHold';

const { ConfirmScheduleConfirmCtaClickedAnalyticsEvent } = AnalyticsV2.ConfirmScheduleEvents;

const logger = getLogger('ConfirmSchedulePage');

/** A failing side effect must never make the acceptance look like a failure. */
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
  /** Called without an error when the agreements failed to load. */
  onFailure: (error?: unknown) => void;
}

/** Accepts the offer with the agreements on screen, once for any number of presses. */
export function useAcceptance({
  agreements,
  getAutopayOptOut,
  clickProperties,
  onAccepted,
  onFailure,
}: AcceptanceOptions) {
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow: flow, isOnboarding } = useUserOnboardingFlow();
  const { offerId } = useAccount();
  const account = useAccountHold();
  const { mutateAsync: acceptOffer } = useAcceptOffer();
  const lock = useOfferLock(offerId);
  // Once accepted, another press only repeats the navigation.
  const isAccepted = useRef(false);

  const sendAcceptance = async (send: SendAcceptance) => {
    if (!offerId) throw new Error('There is no offer to accept');
    const data = {
      agreements: agreements.resolvedAgreements.map(({ type }) => type),
      autopayOptOut: await getAutopayOptOut(),
    };
    if (isOnboarding) account.hold();
    await send(() => acceptOffer({ pathParams: { offerId }, data }));
    isAccepted.current = true;
    // A refetch that was already in flight has lifted the hold.
    if (isOnboarding) account.hold();
  };

  const submit = async (send: SendAcceptance) => {
    void logEvent(ConfirmScheduleConfirmCtaClickedAnalyticsEvent({ flow, ...clickProperties }));
    // The user must see the agreements first, so this press only loads them.
    if (agreements.isError) {
      const { isError } = await agreements.retry();
      if (isError) onFailure();
      return false;
    }
    try {
      if (!isAccepted.current) await sendAcceptance(send);
    } catch (error) {
      if (isOnboarding) account.release();
      void logEvent(Analytics.Events.ACCEPT_OFFER_FAIL, { flow });
      const { message, cause } = error instanceof Error ? error : {};
      logger.error(`AcceptOfferError - message: ${message} - reason: ${cause}`);
      onFailure(error);
      return false;
    }
    await attempt(onAccepted);
    return true;
  };

  return { accept: () => lock.run(submit), isAccepting: lock.isBusy };
}
