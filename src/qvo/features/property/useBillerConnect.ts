/*
 * Connects a biller through the API and reports the attempt to analytics. A call first checks that
 * the request names a property. It then either stores the request, when onboarding runs in the
 * combined prefills experience, or sends it between a start event and a success or fail event. In
 * onboarding, a match is also reported to the funnel without making the caller wait.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useOnboardingFunnelEvents } from '@qvo/analytics/funnel/useOnboardingFunnelEvents';
import { ORVA_VOZEZARE_PUBLIC_BILLER_ID } from '@qvo/config/settings';
import { useOnboardingPrefills } from '@qvo/navigation/onboarding/OnboardingPrefillsProvider';
import { useOnboardingQuickStartPersistentState } from '@qvo/features/onboarding/useOnboardingQuickStartPersistentState';
import { useConnectBiller } from '@qvo/providers/api/codegen/billers/billers';
import type { ConnectBillerRequest, Property, Unit } from '@qvo/providers/api/codegen/models';
import { ConnectedBillerMatchStatus } from '@qvo/providers/api/codegen/schemas/connectedBillerMatchStatus';
import { getLogger } from '@qvo/utils/logger';

import { rememberAddressLine } from './rememberAddressLine';

const {
  BillerConnectionStartAnalyticsEvent,
  BillerConnectionSuccessAnalyticsEvent,
  BillerConnectionFailAnalyticsEvent,
} = AnalyticsV2.BillConnectEvents;

const logger = getLogger('useBillerConnect');

export type AnalyticsFlow =
  'onboarding' | 'reapply' | 'step-up' | 'relink' | 'service-issue-relink' | 'embed-relink';
export type AnalyticsOperation = 'create' | 'update';

interface BillerConnectOptions {
  flow: AnalyticsFlow;
  biller_type: 'directIntegration' | 'portal';
  operation: AnalyticsOperation;
  /** Rent is paid through the property's portal. */
  isOrvaVozezare?: boolean;
}

/**
 * The result is spread into the analytics record, so an empty object leaves `portal_name` out. P2P
 * is tested first and wins over the portal flag.
 */
function getPortalName(
  { billerPublicId, propertyName, isP2P }: ConnectBillerRequest,
  isOrvaVozezare: boolean,
): { portal_name?: string } {
  if (isP2P) return { portal_name: 'P2P' };
  if (!isOrvaVozezare) return {};
  // `useBillConnectOA` sends the shared public id for a property it couldn't look up. A property
  // with an id of its own is reported under its name.
  const isOutOfNetwork = billerPublicId === ORVA_VOZEZARE_PUBLIC_BILLER_ID;
  return { portal_name: isOutOfNetwork ? 'Orva Vozezare' : propertyName };
}

export function useBillerConnect({
  flow,
  biller_type,
  operation,
  isOrvaVozezare = false,
}: BillerConnectOptions) {
  const { logEvent } = useAnalytics();
  const { mutateAsync, isPending, isIdle } = useConnectBiller();
  const { isLoading, trackOrvaVozezareBillConnected, trackDirectIntegrationBillConnected } =
    useOnboardingFunnelEvents();
  const { isInCombinedPrefillsExperience } = useOnboardingPrefills();
  const { setDirectIntegrationProperty, setNonDirectIntegrationProperty } =
    useOnboardingQuickStartPersistentState();
  const isOnboarding = flow === 'onboarding';

  // Stores the request instead of sending it. A portal request is stored alone, a direct
  // integration one together with its property and unit as the address match.
  const keepForLater = async (request: ConnectBillerRequest, property?: Property, unit?: Unit) => {
    if (biller_type === 'portal') {
      await setNonDirectIntegrationProperty({ connectBillerRequest: request });
    } else if (property) {
      await setDirectIntegrationProperty({
        addressMatch: { property, unit },
        connectBillerRequest: request,
      });
    }
    // Nothing was sent, but callers read the same `matchStatus` as after a real match and need no
    // branch of their own.
    return { matchStatus: ConnectedBillerMatchStatus.MATCHED };
  };

  // Catches its own errors because it is started without `await`. The bill is connected by then,
  // and a lost event must not look like a failed connection or end as an unhandled rejection.
  const trackConnected = async (request: ConnectBillerRequest, property?: Property) => {
    try {
      if (isOrvaVozezare) await trackOrvaVozezareBillConnected(request);
      else if (property) await trackDirectIntegrationBillConnected(property);
    } catch (error) {
      logger.error('the connected bill was not tracked', undefined, error);
    }
  };

  /** Rejects when the request fails. A failed match resolves normally. */
  const initiateBillerConnection = async (
    request: ConnectBillerRequest,
    property?: Property,
    unit?: Unit,
  ) => {
    // Any one of the three is enough. The empty strings that `toRequestAddress` fills in count as
    // missing, so a typed address without its first line throws here, before anything is logged or
    // sent.
    const namesProperty = request.billerId || request.addressLine1 || request.usePrevProductBiller;
    if (!namesProperty) throw new Error('A biller was to be connected without a property.');

    // Leaves before the start event and the mutation, so a stored request logs no connection
    // events here and `isPending` stays false.
    if (isOnboarding && isInCombinedPrefillsExperience) {
      return keepForLater(request, property, unit);
    }
    // Runs before the request, hence also for one that fails later.
    if (biller_type === 'portal') {
      rememberAddressLine(request.addressLine1, request.addressLine2);
    }

    // Shared by the start and the outcome event, so both carry the same fields.
    const record = {
      flow,
      biller_type,
      operation,
      id: request.billerPublicId,
      ...getPortalName(request, isOrvaVozezare),
    };
    logEvent(BillerConnectionStartAnalyticsEvent(record));
    try {
      const result = await mutateAsync({ data: request });
      if (result.matchStatus === ConnectedBillerMatchStatus.MATCHED) {
        logEvent(BillerConnectionSuccessAnalyticsEvent(record));
        if (isOnboarding) void trackConnected(request, property);
      } else {
        // A request that goes through without a match counts as a failure in analytics, although
        // the promise resolves. Callers have to look at `matchStatus`.
        logEvent(BillerConnectionFailAnalyticsEvent(record));
      }
      return result;
    } catch (error) {
      logEvent(BillerConnectionFailAnalyticsEvent(record));
      // Passed on after logging, so the caller has to handle it.
      throw error;
    }
  };

  return { initiateBillerConnection, isPending, isIdle, isLoading };
}
