/*
 * Turns the outcome of loading the prefills into the analytics events that describe it. The checks
 * run in order of priority: timeout, resident not found, failed request, nothing loaded, and then
 * success. When data has arrived, the account, the rent and the address are judged separately, so
 * partly filled data gives a mix of events. Nothing is logged here; the caller gets the list.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { AnalyticsEvent } from '@varno/analytics/newAnalyticsEvent';

import { getAccountPrefillEvent, getRentPrefillEvent } from '../prefills/getPrefillOutcomeEvents';
import { QuickStartPrefillsPropertyDataType, type QuickStartData } from './quickStartData';

const {
  OnboardingQuickStartPrefillsErrorAnalyticsEvent,
  OnboardingQuickStartPrefillsSuccAnalyticsEvent,
  PrefillsResidentAddressFailAnalyticsEvent,
  PrefillsResidentAddressSuccessAnalyticsEvent,
} = AnalyticsV2.OnboardingQuickStartEvents;
const { PrefillsResidentAccountCreateFailAnalyticsEvent } =
  AnalyticsV2.OnboardingCreateAccountPrefillEvents;
const { PrefillsEstRentInnFallbackAnalyticsEvent } = AnalyticsV2.PrefillsEvents;

/**
 * When the whole load fails, the account, the rent and the address are all reported as failed. The
 * rent event describes its reason with other fields, hence the second argument.
 */
const failAll = (error_reason: string, rentFallback: Record<string, string>) => [
  PrefillsResidentAccountCreateFailAnalyticsEvent({ error_reason }),
  PrefillsEstRentInnFallbackAnalyticsEvent(rentFallback),
  PrefillsResidentAddressFailAnalyticsEvent({ error_reason }),
];

interface Outcome {
  isEnabled: boolean;
  hasQuickStartPrefillsTimedOut: boolean;
  error: {
    isRemoteResidentPrefillErrorResidentNotFound: boolean;
    prefillsData?: Error;
    /**
     * Concerns the property alone, so it does not stop the other events and merely decides the
     * reason given for a missing address.
     */
    propertyData?: unknown;
  };
  data?: QuickStartData;
}

export function getQuickStartOutcomeEvents({
  isEnabled,
  hasQuickStartPrefillsTimedOut,
  error,
  data,
}: Outcome): AnalyticsEvent[] {
  // Comes first, so after a timeout any error or data that is also present is ignored.
  if (hasQuickStartPrefillsTimedOut) {
    return failAll('timed_out', { fallback_reason: 'timeout', error_code: 'TIMEOUT' });
  }
  // An unknown resident is an answer and not a breakdown, so it gives a single event.
  if (error.isRemoteResidentPrefillErrorResidentNotFound) {
    return [OnboardingQuickStartPrefillsErrorAnalyticsEvent()];
  }
  if (error.prefillsData) {
    return failAll('network_error', {
      fallback_reason: 'api_error',
      error_message: error.prefillsData.message || 'Unknown error',
      error_code: error.prefillsData.name || 'API_ERROR',
    });
  }
  // Neither an error nor data means there is no outcome to report.
  if (!data) return [];

  const { resident, property } = data;
  // Compared with undefined below, so a rent of 0 still counts as an amount.
  const rent = resident.estimatedRentAmountCent;
  return [
    OnboardingQuickStartPrefillsSuccAnalyticsEvent({
      hasFirstName: Boolean(resident.firstName),
      hasLastName: Boolean(resident.lastName),
      hasEmail: Boolean(resident.email),
      hasAddress: Boolean(property?.request),
      hasRentAmount: rent !== undefined,
      isQualified: isEnabled,
    }),
    getAccountPrefillEvent(resident),
    getRentPrefillEvent(rent),
    getAddressEvent(property?.type, Boolean(error.propertyData)),
  ];
}

function getAddressEvent(
  type: QuickStartPrefillsPropertyDataType | undefined,
  hasFailed: boolean,
): AnalyticsEvent {
  // Without a property, a failed lookup is told apart from a resident who simply has none. Once
  // there is a type, hasFailed no longer matters.
  if (type === undefined) {
    const error_reason = hasFailed ? 'network_error' : 'no_data';
    return PrefillsResidentAddressFailAnalyticsEvent({ error_reason });
  }
  // A property without its unit counts as a failure, because the user still has to choose the
  // unit.
  return type === QuickStartPrefillsPropertyDataType.RemotePrefillsDataWithoutUnit
    ? PrefillsResidentAddressFailAnalyticsEvent({ error_reason: 'missing_unit_info' })
    : PrefillsResidentAddressSuccessAnalyticsEvent();
}
