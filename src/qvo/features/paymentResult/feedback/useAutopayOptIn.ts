/*
 * Decides whether the result page offers autopay, holds the state of its switch and, on leaving,
 * carries out the choice in two calls. The agreement is accepted first, and the status is set to
 * ENABLED only after that has succeeded. Each call logs its own success or failure event. A failed
 * call ends the handler without a throw, so a caller can await it and go on leaving the page.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { useAcceptDocuments } from '@qvo/features/agreements/useAcceptDocuments';
import { useGetAutopayStatus } from '@qvo/providers/api/codegen/account/account';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useSaveAutopay } from '@qvo/providers/api/hooks/useSaveAutopay';

import type { PaymentFeedback } from './readPaymentFeedback';

const {
  AcceptAutopayAgreementFailureAnalyticsEvent,
  AcceptAutopayAgreementSuccessAnalyticsEvent,
  SetAutopayStatusFailureAnalyticsEvent,
  SetAutopayStatusSuccessAnalyticsEvent,
} = AnalyticsV2.RentAutopayEvents;

export const AUTOPAY_SOURCE = { source: 'make-payment-payment-success' };

/** The offer to turn on rent autopay after a first payment that was made by hand. */
export function useAutopayOptIn({ errorCode, isDownPayment, isMultiBill }: PaymentFeedback) {
  const { logEvent } = useAnalytics();
  const { billerAccountPublicId = '' } = useAccount();
  const account = { billerAccountPublicId };
  const { accept, isAccepting } = useAcceptDocuments();
  const { saveAutopay } = useSaveAutopay();
  const [isOn, setIsOn] = useState(false);

  // The same test gates the status query and the offer, so a failed, later or multi-bill payment
  // neither asks for the status nor shows the switch.
  const applies = !errorCode && isDownPayment && !isMultiBill;
  const autopay = useGetAutopayStatus(account, {
    query: { enabled: applies && Boolean(billerAccountPublicId) },
  });

  // Awaited rather than handed callbacks, which would not run once the page is gone.
  const handleAutopayOptIn = async () => {
    if (!isOn) return;
    try {
      // The switch is there only once the authorization shows, and no failure may stop the exit.
      await accept([{ type: AgreementType.AUTOPAY_AUTHORIZATION }], { terms: [] });
    } catch {
      // Stops here, so autopay is not enabled without an accepted agreement.
      return void logEvent(AcceptAutopayAgreementFailureAnalyticsEvent(AUTOPAY_SOURCE));
    }
    void logEvent(AcceptAutopayAgreementSuccessAnalyticsEvent(AUTOPAY_SOURCE));
    try {
      await saveAutopay(billerAccountPublicId, AutopayStatusStatus.ENABLED);
    } catch {
      return void logEvent(SetAutopayStatusFailureAnalyticsEvent(AUTOPAY_SOURCE));
    }
    void logEvent(SetAutopayStatusSuccessAnalyticsEvent(AUTOPAY_SOURCE));
  };

  // Until a status has arrived `data` is undefined, and nothing is offered: the offer needs an
  // explicit DISABLED.
  return {
    isOffered: applies && autopay.data?.status === AutopayStatusStatus.DISABLED,
    isOn,
    setIsOn,
    isAccepting,
    handleAutopayOptIn,
  };
}
