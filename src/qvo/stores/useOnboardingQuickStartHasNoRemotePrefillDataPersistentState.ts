/*
 * Keeps one yes-or-no answer in persistent storage as the string 'true' or 'false', and returns it
 * with its loading flag and two setters.
 */
import { useMemo } from 'react';

import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentState } from '@qvo/utils/storage/usePersistentState';

/** Persists whether the server has a resident record for the user. */
export function useOnboardingQuickStartHasNoRemotePrefillDataPersistentState() {
  const [stored, store, , isLoading] = usePersistentState({
    key: PersistKey.ONBOARDING_QUICK_START_HAS_NO_REMOTE_PREFILL_DATA,
  });
  // A value that was never stored reads as false, just like 'false'.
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
