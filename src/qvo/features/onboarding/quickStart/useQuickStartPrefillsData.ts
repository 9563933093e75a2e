/*
 * Assembles the resident and property details for the quick start from saved edits, the account
 * and a remote prefill. The remote query runs under a time limit, and its answer is also written
 * to a persistent flag. describeProperty chooses the source of the property, and the property hook
 * turns that choice into a connect request. The data is withheld until the saved state, the
 * prefill and the property have finished loading. The last hook adds a single report to analytics.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useMemo, useRef } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useOnboardingCombinedPrefillUxExperiment } from '@qvo/experimentation';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useGetResidentPrefill } from '@qvo/providers/api/codegen/billers/billers';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useOnboardingQuickStartHasNoRemotePrefillDataPersistentState } from '@qvo/stores/useOnboardingQuickStartHasNoRemotePrefillDataPersistentState';
import useQueryTimeout from '@qvo/utils/useQueryTimeout';

import { isResidentNotFoundError } from '../prefills/getPrefillOutcomeEvents';
import { useOnboardingQuickStartPersistentState } from '../useOnboardingQuickStartPersistentState';
import { getQuickStartOutcomeEvents } from './getQuickStartOutcomeEvents';
import { QuickStartPrefillsPropertyDataType, type QuickStartData } from './quickStartData';
import {
  useRemoteQuickStartPrefillsPropertyData,
  type PropertyDescriptor,
} from './usePropertyData';

const TIMEOUT_MS = 5000;

/**
 * All three conditions are needed: the experiment, an app that isn't embedded and the SPLIT_RENT
 * category. Otherwise the prefill query stays disabled and no data is handed out.
 */
export function useIsOnboardingQuickStartPrefillsEnabled(): boolean {
  const { isCombinedPrefillUxEnabled } = useOnboardingCombinedPrefillUxExperiment();
  const { isEmbed } = useEmbed();
  const { categoryType } = useProduct();
  return (
    isCombinedPrefillUxEnabled &&
    !isEmbed &&
    categoryType === ProductConnectionCategoryType.SPLIT_RENT
  );
}

function useRemoteQuickStartPrefillsData() {
  const isEnabled = useIsOnboardingQuickStartPrefillsEnabled();
  const { categoryType } = useProduct();
  const query = useGetResidentPrefill({ categoryType }, { query: { enabled: isEnabled } });
  const { hasBeenCancelled: hasTimedOut } = useQueryTimeout(query, { millis: TIMEOUT_MS });
  // isFetching is also true in a background refetch, so the data is withheld again while one runs.
  const { data, error, isFetching: isLoading } = query;
  const isNotFound = isResidentNotFoundError(error);

  const { setHasRemotePrefillData, setHasNoRemotePrefillData } =
    useOnboardingQuickStartHasNoRemotePrefillDataPersistentState();
  const isAnswered = isEnabled && !hasTimedOut;
  // After a timeout the flag keeps its old value, as it does after an error other than not-found
  // when there is no data. A not-found error wins over data that is still present.
  useEffect(() => {
    if (isAnswered && isNotFound) void setHasNoRemotePrefillData();
    else if (isAnswered && data) void setHasRemotePrefillData();
  }, [isAnswered, isNotFound, data, setHasNoRemotePrefillData, setHasRemotePrefillData]);

  return { isEnabled, data, error: error ?? undefined, isLoading, hasTimedOut, isNotFound };
}

/** The user's edits win over the account, and the account over the resident record. */
export function useOnboardingQuickStartPrefillsData() {
  const stored = useOnboardingQuickStartPersistentState();
  const customer = useAccount().accountData?.customer;
  const remote = useRemoteQuickStartPrefillsData();
  const { data: remoteData } = remote;

  // Memoised because the property hook rebuilds its result whenever the descriptor's reference
  // changes.
  const { type, descriptor } = useMemo(
    () => describeProperty(stored.property, remoteData),
    [stored.property, remoteData],
  );
  const property = useRemoteQuickStartPrefillsPropertyData(descriptor);
  const isLoading = stored.isLoading || remote.isLoading || property.isLoading;

  // Uses || so that an empty text falls through: a stored '' with 'Ann' in the account gives
  // 'Ann'. If all sources are empty, the result is undefined.
  const pick = (field: 'firstName' | 'lastName' | 'email') =>
    stored[field] || customer?.[field] || remoteData?.resident?.[field] || undefined;
  // A stored 0 is kept by ?? below, whereas a remote 0 becomes undefined.
  const rent = stored.estimatedRentAmountCent;
  const data: QuickStartData = {
    resident: {
      firstName: pick('firstName'),
      lastName: pick('lastName'),
      email: pick('email'),
      estimatedRentAmountCent: rent ?? (remoteData?.resident?.estimatedRentAmountCent || undefined),
      isPersistentRentAmountCent: rent !== undefined,
    },
    property: property.data && type !== undefined ? { ...property.data, type } : undefined,
  };

  const { clear, ...state } = stored;
  return {
    isEnabled: remote.isEnabled,
    isLoading,
    hasQuickStartPrefillsTimedOut: remote.hasTimedOut,
    error: {
      isRemoteResidentPrefillErrorResidentNotFound: remote.isNotFound,
      prefillsData: remote.error,
      propertyData: property.error,
    },
    // Saved edits and account details still show when the prefill request fails.
    data: remote.isEnabled && !isLoading ? data : undefined,
    clearAllOnboardingQuickStartPersistentState: clear,
    setFirstLastNames: state.setFirstLastNames,
    setEmail: state.setEmail,
    setMultiAddressMatchProperty: state.setMultiAddressMatchProperty,
    setDirectIntegrationProperty: state.setDirectIntegrationProperty,
    setNonDirectIntegrationProperty: state.setNonDirectIntegrationProperty,
    setEstimatedRentAmountCents: state.setEstimatedRentAmountCents,
  };
}

type Stored = ReturnType<typeof useOnboardingQuickStartPersistentState>['property'];
type Remote = ReturnType<typeof useRemoteQuickStartPrefillsData>['data'];

/**
 * A saved property hides the remote one completely. A remote answer without a propertyId still
 * gets a type and a descriptor, but no lookup runs for it, so no property is shown.
 */
function describeProperty(
  stored: Stored,
  remote: Remote,
): { type?: QuickStartPrefillsPropertyDataType; descriptor?: PropertyDescriptor } {
  if (stored) {
    const { connectBillerRequest } = stored;
    return {
      type: QuickStartPrefillsPropertyDataType.Persisted,
      descriptor: { connectBillerRequest },
    };
  }
  if (!remote) return {};
  const { propertyId, propertyName, unit } = remote;
  // An empty unit text counts as no unit, which leaves the address card incomplete.
  return {
    type: unit
      ? QuickStartPrefillsPropertyDataType.RemotePrefillsDataWithUnit
      : QuickStartPrefillsPropertyDataType.RemotePrefillsDataWithoutUnit,
    descriptor: { isDirectIntegration: true, propertyId, propertyName, unit },
  };
}

export type QuickStartPrefills = ReturnType<typeof useOnboardingQuickStartPrefillsData>;

/** Also logs the prefill outcome, once per mount. */
export function useAnalyticsWrappedOnboardingQuickStartPrefillsData(): QuickStartPrefills {
  const { logEvent } = useAnalytics();
  const prefills = useOnboardingQuickStartPrefillsData();
  // The prefills object is new on each render, so the focus effect keeps running again. This ref
  // holds the report to one, also when the page regains focus.
  const isReported = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (prefills.isLoading || isReported.current) return;
      isReported.current = true;
      getQuickStartOutcomeEvents(prefills).forEach((event) => void logEvent(event));
    }, [prefills, logEvent]),
  );
  return prefills;
}
