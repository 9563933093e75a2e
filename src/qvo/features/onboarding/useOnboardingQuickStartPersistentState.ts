/*
 * Keeps the name, email, chosen property and rent estimate of the quick start in one stored
 * record, and exposes them as flat fields with a setter for each part. Setters don't write from
 * the rendered copy: they read the record from storage again, change their own part and save the
 * whole. That keeps what another screen has stored in the meantime. Reads for display come from
 * the hook's state.
 */
import { useMemo } from 'react';

import type { ConnectBillerRequest } from '@qvo/providers/api/codegen/models';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';
import { usePersistentObjectState } from '@qvo/utils/storage/usePersistentState';

import type { AddressMatch, GetResidentPrefillMultiAddressMatch } from './addressMatch';

/** The bill of a property that is paid through its rent portal. */
interface NonDirectIntegrationProperty {
  connectBillerRequest: ConnectBillerRequest;
}

interface DirectIntegrationProperty extends NonDirectIntegrationProperty {
  addressMatch: AddressMatch;
}

/**
 * A union without a tag field: code that needs addressMatch has to test for its presence. Each
 * form carries connectBillerRequest.
 */
export type QuickStartProperty =
  | NonDirectIntegrationProperty
  | DirectIntegrationProperty
  | (GetResidentPrefillMultiAddressMatch & NonDirectIntegrationProperty);

interface OnboardingQuickStartPersistentData {
  resident?: { firstName?: string; lastName?: string; email?: string };
  /** Written by earlier versions. */
  property?: unknown;
  propertyV2?: QuickStartProperty;
  rent?: { estimatedBillAmountCent: number };
}

const key = PersistKey.ONBOARDING_QUICK_START_PERSISTENT_DATA;
/**
 * One shared object, so the fallback keeps the same identity between renders and does not defeat
 * the memo below.
 */
const EMPTY: OnboardingQuickStartPersistentData = {};

/** Another screen may have changed the record since this one read it. */
async function readLatest(
  known: OnboardingQuickStartPersistentData,
): Promise<OnboardingQuickStartPersistentData> {
  try {
    // Covers two empty cases: no stored item becomes an empty object, and a stored JSON null
    // becomes EMPTY.
    return JSON.parse((await persistentStorage.getItem(key)) ?? '{}') ?? EMPTY;
  } catch {
    // A failed read or malformed JSON falls back to the state the caller already holds, so the
    // edit can still go ahead.
    return known;
  }
}

/** Quick-start edits, kept on the device until they are submitted. */
export function useOnboardingQuickStartPersistentState() {
  const [data = EMPTY, setData, clear, isLoading] =
    usePersistentObjectState<OnboardingQuickStartPersistentData>({ key, defaultValue: EMPTY });

  return useMemo(() => {
    const update = async (
      change: (latest: OnboardingQuickStartPersistentData) => OnboardingQuickStartPersistentData,
    ) => setData(change(await readLatest(data)));

    // Drops the older property key on each save and replaces propertyV2 as a whole, so nothing of
    // the former choice is mixed into the new one. The three property setters below share it and
    // differ only in name.
    const setProperty = (propertyV2: QuickStartProperty) =>
      update(({ property: _outdated, ...latest }) => ({ ...latest, propertyV2 }));

    return {
      isLoading,
      firstName: data.resident?.firstName,
      lastName: data.resident?.lastName,
      email: data.resident?.email,
      property: data.propertyV2,
      estimatedRentAmountCent: data.rent?.estimatedBillAmountCent,
      // Spreads the stored resident first, so the email survives a change of name; setEmail keeps
      // the names in the same way.
      setFirstLastNames: (firstName: string, lastName: string) =>
        update((latest) => ({ ...latest, resident: { ...latest.resident, firstName, lastName } })),
      setEmail: (email: string) =>
        update((latest) => ({ ...latest, resident: { ...latest.resident, email } })),
      setMultiAddressMatchProperty: setProperty,
      setDirectIntegrationProperty: setProperty,
      setNonDirectIntegrationProperty: setProperty,
      // Zero and undefined both remove the estimate: rent is taken out first and put back only for
      // a truthy amount. So 185000 stores $1,850.00, while 0 leaves no rent key.
      setEstimatedRentAmountCents: (amount: number | undefined) =>
        update(({ rent: _replaced, ...latest }) =>
          amount ? { ...latest, rent: { estimatedBillAmountCent: amount } } : latest,
        ),
      clear,
    };
  }, [data, setData, clear, isLoading]);
}
