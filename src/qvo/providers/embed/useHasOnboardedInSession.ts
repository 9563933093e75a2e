import { PersistKey, PersistStorageType } from '@qvo/utils/storage/persistKeys';
import { usePersistentState } from '@qvo/utils/storage/usePersistentState';

/** Whether the user finished the embedded onboarding in this visit, and so is still owed the survey. */
export function useHasOnboardedInSession() {
  const [value, setValue, clearHasOnboardedInSession] = usePersistentState({
    key: PersistKey.EMBED_ONBOARDED_IN_CURRENT_SESSION,
    storageType: PersistStorageType.SESSION,
  });
  return {
    hasOnboardedInSession: value === 'true',
    setHasOnboardedInSession: () => setValue('true'),
    clearHasOnboardedInSession,
  };
}
