/*
 * Translates the outcome of a prefill request into analytics events and returns them as a list,
 * leaving the sending to the caller. A timeout or an error gives a single failure event, while
 * data gives a general success event followed by whatever getStepEvents adds for the current step.
 * The account and rent builders are exported and take plain values, so they can also be used
 * without a whole response.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { AnalyticsEvent } from '@varno/analytics/newAnalyticsEvent';

import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { OrvaError } from '@qvo/providers/api/errors';

import type { AddressMatch } from '../addressMatch';
import { RESIDENT_NOT_FOUND, type ResidentPrefillMatches } from './useRemotePrefillsData';

const {
  OnboardingMultiAddressMatchPrefillsFailAnalyticsEvent,
  OnboardingMultiAddressMatchPrefillsSuccessAnalyticsEvent,
} = AnalyticsV2.OnboardingMultiAddressMatchPrefillEvents;
const {
  PrefillsResidentAccountCreateFailAnalyticsEvent,
  PrefillsResidentAccountCreateSuccAnalyticsEvent,
} = AnalyticsV2.OnboardingCreateAccountPrefillEvents;
const { PrefillsResidentAddressFailAnalyticsEvent, PrefillsResidentAddressSuccessAnalyticsEvent } =
  AnalyticsV2.OnboardingQuickStartEvents;
const { PrefillsEstRentInnFallbackAnalyticsEvent, PrefillsEstRentInnSuccessAnalyticsEvent } =
  AnalyticsV2.PrefillsEvents;

interface Outcome {
  step: OnboardingStepStep;
  hasTimedOut: boolean;
  error: Error | undefined;
  data: ResidentPrefillMatches | undefined;
  /** False for cached data, which an earlier screen has already logged. */
  isFresh: boolean;
}

/**
 * The instanceof check narrows the unknown value before its code is read. Errors of another class
 * count as network errors in the events below.
 */
export const isResidentNotFoundError = (error: unknown) =>
  error instanceof OrvaError && error.code === RESIDENT_NOT_FOUND;

export function getPrefillOutcomeEvents(outcome: Outcome): AnalyticsEvent[] {
  const { step, error, data } = outcome;
  const fail = (errorReason: string) => [
    OnboardingMultiAddressMatchPrefillsFailAnalyticsEvent({ errorReason }),
  ];
  // The timeout is tested first, so a cancelled request that also carries an error is still
  // reported as timed_out.
  if (outcome.hasTimedOut) return fail('timed_out');
  if (error) {
    return fail(isResidentNotFoundError(error) ? 'no_resident_data_found' : 'network_error');
  }
  // Neither data nor an error means there is no outcome to report yet.
  if (!data) return [];

  const { resident, addresses = [] } = data;
  // The rent flag tests the type, not the size, so an amount of 0 counts as present here even
  // though the rent step then reports a fallback.
  const success = OnboardingMultiAddressMatchPrefillsSuccessAnalyticsEvent({
    hasFirstName: Boolean(resident?.firstName),
    hasLastName: Boolean(resident?.lastName),
    hasEmail: Boolean(resident?.email),
    hasRentAmount: typeof resident?.estimatedRentAmountCent === 'number',
    addressMatchesReceived: addresses.length,
  });
  // Only the general event depends on freshness. The step event is returned for cached data as
  // well, since it belongs to the step now on screen.
  return [...(outcome.isFresh ? [success] : []), ...getStepEvents(step, data, addresses)];
}

function getStepEvents(
  step: OnboardingStepStep,
  { resident }: ResidentPrefillMatches,
  addresses: readonly AddressMatch[],
): AnalyticsEvent[] {
  switch (step) {
    case OnboardingStepStep.CREATE_ACCOUNT:
      return [getAccountPrefillEvent(resident)];
    case OnboardingStepStep.ESTIMATE_RENT:
      return [getRentPrefillEvent(resident?.estimatedRentAmountCent)];
    case OnboardingStepStep.SELECT_PROPERTY:
      // With no match or several there is no single address to judge, so the step adds nothing.
      if (addresses.length !== 1) return [];
      return [
        addresses[0]?.unit
          ? PrefillsResidentAddressSuccessAnalyticsEvent()
          : PrefillsResidentAddressFailAnalyticsEvent({ error_reason: 'missing_unit_info' }),
      ];
    default:
      return [];
  }
}

interface Names {
  firstName?: string;
  lastName?: string;
  email?: string;
}

/**
 * The default covers a response without a resident, which then reports no_data like a record whose
 * three fields are all empty.
 */
export function getAccountPrefillEvent({ firstName, lastName, email }: Names = {}) {
  if (!firstName && !lastName && !email) {
    return PrefillsResidentAccountCreateFailAnalyticsEvent({ error_reason: 'no_data' });
  }
  return PrefillsResidentAccountCreateSuccAnalyticsEvent({
    has_first_name: Boolean(firstName),
    has_last_name: Boolean(lastName),
    has_email: Boolean(email),
  });
}

export function getRentPrefillEvent(amount: number | null | undefined) {
  // For example, 120000 is a success, 0 falls back with zero_amount, and null or undefined falls
  // back with no_data.
  if (amount && amount > 0) {
    return PrefillsEstRentInnSuccessAnalyticsEvent({ prefilled_amount: amount });
  }
  return PrefillsEstRentInnFallbackAnalyticsEvent({
    fallback_reason: amount === 0 ? 'zero_amount' : 'no_data',
  });
}
