/*
 * Combines what the user entered, the account and the remote matches into one object in which each
 * value names its source. Names and email go through pickText, with the account ranking between
 * the user's entry and the remote value, while rent and property go through pickOwn, which has no
 * account source. The result also carries the setters of the persistent state, so a consumer can
 * read and save through the same object.
 */
import { useMemo } from 'react';

import { useAccount } from '@qvo/providers/api/hooks/useAccount';

import {
  mapAddressMatchToGetResidentPrefillMultiAddressMatch,
  type GetResidentPrefillMultiAddressMatch,
} from '../addressMatch';
import { useDirectIntegrationUtil } from '../useDirectIntegrationUtil';
import type {
  QuickStartProperty,
  useOnboardingQuickStartPersistentState,
} from '../useOnboardingQuickStartPersistentState';
import type { ResidentPrefillMatches } from './useRemotePrefillsData';

/**
 * With the default of never, a text value cannot carry a remoteValue.
 */
interface SourcedValue<Value, RemoteValue = never> {
  source: 'persisted' | 'account' | 'remote-prefilled';
  value: Value;
  remoteValue?: RemoteValue;
}

type PersistedState = ReturnType<typeof useOnboardingQuickStartPersistentState>;

/**
 * The tests are for truthiness, so an empty string falls through to the next source. A persisted
 * "" with the account name Ann gives Ann with source account.
 */
const pickText = (
  persisted: string | undefined,
  account: string | undefined,
  remote: string | undefined,
): SourcedValue<string> | undefined => {
  if (persisted) return { source: 'persisted', value: persisted };
  if (account) return { source: 'account', value: account };
  return remote ? { source: 'remote-prefilled', value: remote } : undefined;
};

/** Each value from its best source; undefined when there are none. */
export function useSourcedPrefills(
  persisted: PersistedState,
  remote: ResidentPrefillMatches | undefined,
) {
  const customer = useAccount().accountData?.customer;
  const { shouldUseUnitAddress } = useDirectIntegrationUtil();

  return useMemo(() => {
    const resident = remote?.resident;
    const pick = (field: 'firstName' | 'lastName' | 'email') =>
      pickText(persisted[field], customer?.[field], resident?.[field]);
    const texts = {
      firstName: pick('firstName'),
      lastName: pick('lastName'),
      email: pick('email'),
    };

    // A remote rent of 0 is not offered as a value, but it is still kept for comparison. With an
    // own entry of 120000 the result is 120000 with remoteValue 0; without an entry it is
    // undefined.
    const remoteRent = resident?.estimatedRentAmountCent;
    const estimatedRentAmountCent = pickOwn(
      persisted.estimatedRentAmountCent,
      remoteRent || undefined,
      remoteRent,
    );
    // Missing addresses stay undefined, whereas an empty list is a defined value and so counts as
    // remote-prefilled.
    const remoteProperties = remote?.addresses?.map((match) =>
      mapAddressMatchToGetResidentPrefillMultiAddressMatch(shouldUseUnitAddress, match),
    );
    const property = pickOwn<QuickStartProperty, GetResidentPrefillMultiAddressMatch[]>(
      persisted.property,
      remoteProperties,
      remoteProperties,
    );

    const values = { ...texts, estimatedRentAmountCent, property };
    // The entries are wrapper objects, so this tests whether a source was found, not whether the
    // value inside is truthy.
    if (!Object.values(values).some(Boolean)) return undefined;
    return {
      ...values,
      clearAllOnboardingQuickStartPersistentState: persisted.clear,
      setFirstLastNames: persisted.setFirstLastNames,
      setEmail: persisted.setEmail,
      setDirectIntegrationProperty: persisted.setDirectIntegrationProperty,
      setNonDirectIntegrationProperty: persisted.setNonDirectIntegrationProperty,
      setEstimatedRentAmountCents: persisted.setEstimatedRentAmountCents,
      // A match without a connect request, such as one lacking its unit, makes the promise reject
      // before anything is stored. Putting the checked request back into the copy gives the setter
      // a type in which it is defined.
      setPropertyAsAMultiAddressMatch: async (match: GetResidentPrefillMultiAddressMatch) => {
        const { connectBillerRequest } = match;
        if (!connectBillerRequest) {
          throw new Error(
            'Unable to persist a multi-address match property where ConnectBillerRequest is undefined',
          );
        }
        await persisted.setMultiAddressMatchProperty({ ...match, connectBillerRequest });
      },
    };
  }, [persisted, customer, remote, shouldUseUnitAddress]);
}

/** The user's entry wins; the server's value is kept as `remoteValue`. */
function pickOwn<Own, Remote>(
  own: Own | undefined,
  remote: Remote | undefined,
  remoteValue: Remote | undefined,
): SourcedValue<Own | Remote, Remote> | undefined {
  // Compares with undefined instead of testing truthiness, so an own rent of 0 still beats the
  // remote amount.
  if (own !== undefined) return { source: 'persisted', value: own, remoteValue };
  return remote === undefined ? undefined : { source: 'remote-prefilled', value: remote };
}
