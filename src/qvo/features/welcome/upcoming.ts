import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentState } from '@qvo/utils/storage/usePersistentState';

/** Whether the user came through the campaign for household bills. */
export function useBillsListingUser() {
  const [stored] = usePersistentState({ key: PersistKey.BILLS_LISTING_USER });
  return { isBillsListingUser: stored === 'true' };
}
