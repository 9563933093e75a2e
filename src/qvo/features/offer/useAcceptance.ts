import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useRef } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import type { AgreementContent } from '@qvo/features/agreements/agreementContent';
import { useAcceptOffer } from '@qvo/providers/api/codegen/offers/offers';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useOfferLock, type SendAcceptance } from '@qvo/providers/api/hooks/useOfferLock';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { areTermsLoading, type Read } from '@qvo/providers/api/reads';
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
  agreements: AgreementContent[];
  autopayOptOut: boolean;
  /** The reads behind what the page shows of the offer. */
  terms: Read[];
  clickProperties?: Record<string, unknown>;
  onAccepted: () => Promise<void> | void;
  onFailure: (error: unknown) => void;
}

/** Accepts the offer with the agreements on screen, once for any number of presses. */
export function useAcceptance({
  agreements,
  autopayOptOut,
  terms,
  clickProperties,
  onAccepted,
  onFailure,
}: AcceptanceOptions) {
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow: flow, isOnboarding } = useUserOnboardingFlow();
  const { offerId } = useAccount();
  const account = useAccountHold();
  const { mutateAsync: acceptOffer } = useAcceptOffer();
  const lock = useOfferLock(offerId, terms);
  // Once accepted, another press only repeats the navigation.
  const isAccepted = useRef(false);

  const sendAcceptance = async (send: SendAcceptance) => {
    if (!offerId) throw new Error('There is no offer to accept');
    const data = {
      agreements: agreements.map(({ type }) => type),
      autopayOptOut,
    };
    if (isOnboarding) account.hold();
    await send(() => acceptOffer({ pathParams: { offerId }, data }));
    isAccepted.current = true;
    // A refetch that was already in flight has lifted the hold.
    if (isOnboarding) account.hold();
  };

  const submit = async (send: SendAcceptance) => {
    void logEvent(ConfirmScheduleConfirmCtaClickedAnalyticsEvent({ flow, ...clickProperties }));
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

  return {
    accept: () => lock.run(submit, { isRepeat: isAccepted.current }),
    /** Show the button as loading. */
    isBusy: lock.isBusy || areTermsLoading(terms),
  };
}
