/*
 * Keeps a yes/no answer in persistent storage as the text 'true' or 'false', and hands out two
 * setters that overwrite it.
 */
import { useMemo } from 'react';

import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentState } from '@qvo/utils/storage/usePersistentState';

/** Remembers on the device whether the service knew the renter. */
export function useOnboardingQuickStartHasNoRemotePrefillDataPersistentState() {
  const [stored, store, , isLoading] = usePersistentState({
    key: PersistKey.ONBOARDING_QUICK_START_HAS_NO_REMOTE_PREFILL_DATA,
  });
  // A key that was never written also reads as false, so false doesn't prove that the renter is
  // known.
  return useMemo(
    () => ({
      isLoading,
      hasNoRemotePrefillData: stored === 'true',
      setHasRemotePrefillData: () => store('false'),
      setHasNoRemotePrefillData: () => store('true'),
    }),
    [isLoading, stored, store],
  );
}
