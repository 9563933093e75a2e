/*
 * Works out what the account form starts with and reports how the resident lookup went. In an
 * embed the values come from the embed's prefill; elsewhere the account's own details win over the
 * resident record. One hook returns the values together with a lookup state, and the other turns
 * that state into an analytics event. Sources are never mixed: the chosen one fills all three
 * fields, with empty texts for what it lacks.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useFocusEffect } from 'expo-router';
import { useCallback, useMemo } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useEmbedGetPrefill } from '@qvo/providers/embed/useEmbedGetPrefill';
import { useGetResidentPrefill } from '@qvo/providers/api/codegen/billers/billers';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import useQueryTimeout from '@qvo/utils/useQueryTimeout';

import {
  getAccountPrefillEvent,
  isResidentNotFoundError,
} from '../prefills/getPrefillOutcomeEvents';

const { PrefillsResidentAccountCreateFailAnalyticsEvent } =
  AnalyticsV2.OnboardingCreateAccountPrefillEvents;

/** The form opens empty if the lookup takes longer. */
const TIMEOUT_MS = 2000;

/** The outcome of the resident lookup. */
export enum CreateAccountFormValuesResidentPrefillState {
  /** The account itself has the details. */
  NotApplicable,
  Loading,
  /** With or without a record. */
  Success,
  Error,
  TimedOut,
}
const State = CreateAccountFormValuesResidentPrefillState;

interface Details {
  firstName?: string;
  lastName?: string;
  email?: string;
}

/**
 * The state is absent in an embed, where the lookup does not run, and the flag is true only if the
 * resident record supplied a value.
 */
interface CreateAccountFormValues extends Required<Details> {
  hasResidentPrefillData: boolean;
  residentPrefillState?: CreateAccountFormValuesResidentPrefillState;
}

/**
 * Makes each field a text, so inputs never receive undefined. The default covers a source that has
 * not loaded yet.
 */
const toTexts = ({ firstName, lastName, email }: Details = {}) => ({
  firstName: firstName || '',
  lastName: lastName || '',
  email: email || '',
});

const hasAny = (details: Details | undefined) => Object.values(toTexts(details)).some(Boolean);

/**
 * Uses isFetching, so a refetch counts as loading too, not just the first request. When disabled,
 * the query sends nothing by itself.
 */
function useResidentPrefillData(isEnabled: boolean) {
  const { categoryType } = useProduct();
  const query = useGetResidentPrefill({ categoryType }, { query: { enabled: isEnabled } });
  const { hasBeenCancelled } = useQueryTimeout(query, { millis: TIMEOUT_MS });
  return {
    data: query.data?.resident,
    error: query.error,
    isLoading: query.isFetching,
    hasTimedOut: hasBeenCancelled,
  };
}

/** Initial values: the account's own details, otherwise the resident records. */
export function useCreateAccountFormValues(): CreateAccountFormValues {
  const { isEmbed } = useEmbed();
  const customer = useAccount().accountData?.customer;
  // The lookup depends only on the embed check, so it also runs for an account that has details;
  // its result is then ignored below.
  const { data: resident, error, isLoading, hasTimedOut } = useResidentPrefillData(!isEmbed);
  const embedResident = useEmbedGetPrefill().data?.resident;

  // Returns the same object until one of the inputs changes, so re-renders alone do not look like
  // new initial values.
  return useMemo(() => {
    if (isEmbed) return { ...toTexts(embedResident), hasResidentPrefillData: false };
    if (hasAny(customer)) {
      return {
        ...toTexts(customer),
        hasResidentPrefillData: false,
        residentPrefillState: State.NotApplicable,
      };
    }
    return {
      ...toTexts(resident),
      hasResidentPrefillData: hasAny(resident),
      residentPrefillState: getState({ isLoading, hasTimedOut, error }),
    };
  }, [isEmbed, embedResident, customer, resident, error, isLoading, hasTimedOut]);
}

/**
 * The order decides: a running request hides any earlier outcome, and a timeout is reported ahead
 * of an error. A not-found error counts as Success, since the lookup worked and simply had no
 * record.
 */
function getState(lookUp: { isLoading: boolean; hasTimedOut: boolean; error: Error | null }) {
  if (lookUp.isLoading) return State.Loading;
  if (lookUp.hasTimedOut) return State.TimedOut;
  return lookUp.error && !isResidentNotFoundError(lookUp.error) ? State.Error : State.Success;
}

type Outcome = Pick<CreateAccountFormValues, 'residentPrefillState'> & Details;

const fail = (error_reason: string) =>
  PrefillsResidentAccountCreateFailAnalyticsEvent({ error_reason });

function getOutcomeEvent({ residentPrefillState, ...details }: Outcome) {
  switch (residentPrefillState) {
    case State.TimedOut:
      return fail('timed_out');
    case State.Error:
      return fail('network_error');
    case State.Success:
      return getAccountPrefillEvent(details);
    // Loading, NotApplicable and an absent state have nothing to report.
    default:
      return undefined;
  }
}

/** Logs the lookup's outcome on every focus. */
export function useCreateAccountFormValuesResidentPrefillAnalytics({
  residentPrefillState,
  firstName,
  lastName,
  email,
}: Outcome) {
  const { logEvent } = useAnalytics();
  // The effect runs again when its callback changes, so an outcome that arrives while the screen
  // is focused is logged too. The callback has to be memoized, or each render would log again.
  useFocusEffect(
    useCallback(() => {
      const event = getOutcomeEvent({ residentPrefillState, firstName, lastName, email });
      if (event) void logEvent(event);
    }, [logEvent, residentPrefillState, firstName, lastName, email]),
  );
}
