import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useRef } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import type { AgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import { useAcceptOffer, useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { RiskOfferOfferState } from '@qvo/providers/api/codegen/schemas/riskOfferOfferState';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentLock, type SendPayment } from '@qvo/providers/api/hooks/usePaymentLock';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';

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
  const { offerId } = useAccount();
  const { mutateAsync: acceptOffer } = useAcceptOffer();
  const { refetch: refetchOffer } = useGetOffer({ offerId }, { query: { enabled: false } });
  const lock = usePaymentLock({
    key: `offer:${offerId}`,
    readBack: async () => {
      const { data: offer } = await refetchOffer({ throwOnError: true });
      return offer?.offerState === RiskOfferOfferState.ACTIVE;
    },
  });
  // A press after the acceptance only repeats what follows it.
  const isAccepted = useRef(false);

  const sendAcceptance = async (send: SendPayment) => {
    if (!offerId) throw new Error('There is no offer to accept');
    const data = {
      agreements: agreements.resolvedAgreements.map(({ type }) => type),
      autopayOptOut: await getAutopayOptOut(),
    };
    await send(() => acceptOffer({ pathParams: { offerId }, data }));
    isAccepted.current = true;
  };

  const submit = async (send: SendPayment) => {
    void logEvent(ConfirmScheduleConfirmCtaClickedAnalyticsEvent({ flow, ...clickProperties }));
    // Nobody agrees to what could not be shown: once it shows, the next press accepts.
    if (agreements.isError) {
      const { isError } = await agreements.retry();
      if (isError) onFailure();
      return false;
    }
    try {
      if (!isAccepted.current) await sendAcceptance(send);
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

  return { accept: () => lock.run(submit), isAccepting: lock.isBusy };
}
