/*
 * Supplies the household bills variant of the onboarding funnel. A constant describes its events,
 * storage key and field names, and the shared tracker hook does the sending, storing and logging.
 * This hook then swaps the generic bill-connected tracker for two that accept the same arguments
 * as those of the rent funnel, so callers can use either funnel alike.
 */
import { MartechBillsOnboardingFunnelEvents } from '@varno/analytics/events/MartechBillsOnboardingFunnelEvents';
import { useMemo } from 'react';

import { getLogger } from '@qvo/utils/logger';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import { getBillIntegrationType } from './integrationType';
import { type FunnelFamily, PORTAL_INTEGRATION, useFunnelTrackers } from './useFunnelTrackers';
import type {
  ConnectedProperty,
  PortalConnectionRequest,
} from './useSplitRentOnboardingFunnelEvents';

/**
 * Kept outside the hook because the shared trackers are memoized on this object.
 */
const family: FunnelFamily = {
  logger: getLogger('useBillsOnboardingFunnelEvents'),
  label: 'bills onboarding funnel event',
  events: {
    phoneVerified: MartechBillsOnboardingFunnelEvents.BillsPhoneVerifiedAnalyticsEvent,
    accountCreated: MartechBillsOnboardingFunnelEvents.BillsCustomerAccountCreatedAnalyticsEvent,
    billConnected: MartechBillsOnboardingFunnelEvents.BillsBillConnectedAnalyticsEvent,
    underwritingRequested:
      MartechBillsOnboardingFunnelEvents.BillsUnderwritingRequestedAnalyticsEvent,
    customerAcceptedLoan:
      MartechBillsOnboardingFunnelEvents.BillsCustomerAcceptedLoanAnalyticsEvent,
    paymentConnected: MartechBillsOnboardingFunnelEvents.BillsPaymentConnectedAnalyticsEvent,
    signUpCompleted: MartechBillsOnboardingFunnelEvents.BillsSignupCompletedAnalyticsEvent,
  },
  detailsKey: PersistKey.BILLS_ONBOARDING_BILLER_CONNECTION_DETAILS,
  amountKey: 'billAmount',
  isAmountRequired: false,
  // Returns an object even without a biller connection, with empty texts in it, so a missing
  // biller does not by itself stop the later events of this funnel.
  describeConnection: ({ billerConnection = {} }) => ({
    billerName: billerConnection.billerName ?? billerConnection.propertyName ?? '',
    integrationType: getBillIntegrationType(billerConnection),
  }),
};

interface Options {
  resolveBillAmount?: boolean;
  resolvePaymentMethod?: boolean;
}

export function useBillsOnboardingFunnelEvents({
  resolveBillAmount,
  resolvePaymentMethod,
}: Options = {}) {
  const trackers = useFunnelTrackers(family, {
    resolveAmount: resolveBillAmount,
    resolvePaymentMethod,
  });

  return useMemo(() => {
    // The generic tracker is held back from callers, who would otherwise have to know the field
    // names of this funnel.
    const { trackBillConnected, ...others } = trackers;
    return {
      ...others,
      // Missing texts are sent as empty strings here, not left out.
      trackDirectIntegrationBillConnected: ({ name, integrationType }: ConnectedProperty) =>
        trackBillConnected({ billerName: name ?? '', integrationType: integrationType ?? '' }),
      trackOrvaVozezareBillConnected: ({ propertyName }: PortalConnectionRequest) =>
        trackBillConnected({ billerName: propertyName ?? '', integrationType: PORTAL_INTEGRATION }),
    };
  }, [trackers]);
}
