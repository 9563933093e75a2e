/*
 * Supplies the rent variant of the onboarding funnel on top of the shared trackers. Its constant
 * requires an amount from loan acceptance onwards and adds a second sign-up event for rent paid
 * through the portal. The hook replaces the generic bill-connected tracker with one for directly
 * integrated properties and one for portal or P2P connections. What these two pass on is also what
 * gets stored, so their field names must match those that `describeConnection` returns.
 */
import { MartechOnboardingFunnelEvents } from '@varno/analytics/events/MartechOnboardingFunnelEvents';
import { useMemo } from 'react';

import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { getLogger } from '@qvo/utils/logger';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import { getBillIntegrationType, withIntegrationPrefix } from './integrationType';
import {
  dropEmpty,
  type FunnelFamily,
  PORTAL_INTEGRATION,
  useFunnelTrackers,
} from './useFunnelTrackers';

const family: FunnelFamily = {
  logger: getLogger('useSplitRentOnboardingFunnelEvents'),
  label: 'onboarding funnel event',
  logNames: { signUpCompleted: 'sign_up_completed' },
  events: {
    phoneVerified: MartechOnboardingFunnelEvents.PhoneVerifiedAnalyticsEvent,
    accountCreated: MartechOnboardingFunnelEvents.CustomerAccountCreatedAnalyticsEvent,
    billConnected: MartechOnboardingFunnelEvents.BillConnectedAnalyticsEvent,
    underwritingRequested: MartechOnboardingFunnelEvents.UnderwritingRequestedAnalyticsEvent,
    customerAcceptedLoan: MartechOnboardingFunnelEvents.CustomerAcceptedLoanAnalyticsEvent,
    paymentConnected: MartechOnboardingFunnelEvents.PaymentConnectedAnalyticsEvent,
    signUpCompleted: MartechOnboardingFunnelEvents.SignupCompletedAnalyticsEvent,
  },
  portalSignUpEvent: MartechOnboardingFunnelEvents.SignupCompletedOonAnalyticsEvent,
  detailsKey: PersistKey.ONBOARDING_BILLER_CONNECTION_DETAILS,
  amountKey: 'rentAmount',
  isAmountRequired: true,
  // Without a biller connection the result is undefined, and the later events are skipped. A
  // pending P2P connection overrides the biller type, but not a known billing system:
  // ORVA_VOZEZARE becomes P2P, while DIRECT_INTEGRATION with the system `grid` stays
  // DIRECT_INTEGRATION_GRID.
  describeConnection: ({ billerConnection }, pendingConnection) =>
    billerConnection && {
      propName: billerConnection.propertyName ?? '',
      integrationType: getBillIntegrationType(
        billerConnection,
        pendingConnection?.billerConnection?.billerType === BillerConnectionBillerType.P2P
          ? BillerConnectionBillerType.P2P
          : billerConnection.billerType,
      ),
    },
};

interface Options {
  resolveRentAmount?: boolean;
  resolvePaymentMethod?: boolean;
}

type OptionalText = string | null;

export interface ConnectedProperty {
  name?: OptionalText;
  pmcName?: OptionalText;
  integrationType?: OptionalText;
  billingIntegrationType?: OptionalText;
  currentTier?: OptionalText;
  qualifiedTier?: OptionalText;
}

export interface PortalConnectionRequest {
  propertyName?: OptionalText;
  isP2P?: boolean;
}

export function useSplitRentOnboardingFunnelEvents({
  resolveRentAmount,
  resolvePaymentMethod,
}: Options = {}) {
  const trackers = useFunnelTrackers(family, {
    resolveAmount: resolveRentAmount,
    resolvePaymentMethod,
  });

  return useMemo(() => {
    const { trackBillConnected, ...others } = trackers;
    return {
      ...others,
      trackDirectIntegrationBillConnected: (property: ConnectedProperty) => {
        const { name, pmcName, currentTier, qualifiedTier } = property;
        const integrationType = getPropertyIntegrationType(property);
        // The property name is sent even when empty, whereas the other fields are left out when
        // they have no value.
        return trackBillConnected({
          propName: name ?? '',
          ...dropEmpty({ pmcName, integrationType, currentTier, qualifiedTier }),
        });
      },
      // A P2P connection is not marked with the portal constant, so its sign-up sends just the one
      // event. An omitted `isP2P` counts as portal.
      trackOrvaVozezareBillConnected: ({ propertyName, isP2P }: PortalConnectionRequest) =>
        trackBillConnected({
          propName: propertyName ?? '',
          pmcName: isP2P ? 'P2P' : 'Orva Vozezare',
          integrationType: isP2P ? 'P2P' : PORTAL_INTEGRATION,
        }),
    };
  }, [trackers]);
}

function getPropertyIntegrationType({
  integrationType,
  billingIntegrationType,
}: ConnectedProperty) {
  // These two arrive as the integration type itself, so REALPAGE becomes
  // DIRECT_INTEGRATION_REALPAGE without a look at the billing type.
  if (integrationType === 'YARDI' || integrationType === 'REALPAGE') {
    return withIntegrationPrefix(integrationType);
  }
  // For a direct integration, the billing type `entrata` gives DIRECT_INTEGRATION_ENTRATA. Without
  // one, the type is returned as it came, possibly null or undefined, which the caller's
  // `dropEmpty` then removes.
  return integrationType === BillerConnectionBillerType.DIRECT_INTEGRATION && billingIntegrationType
    ? withIntegrationPrefix(billingIntegrationType)
    : integrationType;
}
