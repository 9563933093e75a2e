/*
 * Remembers whether the user came from the bills-listing campaign, in React state for the running
 * app and in persistent storage for later starts. Storage fills the state once, after it has
 * loaded; from then on consumers read only the state, and the setter writes to both.
 */
import { createContext, useCallback, useContext, useMemo, useState, type ReactNode } from 'react';

import { getLogger } from '@qvo/utils/logger';
import { PersistKey, usePersistentState } from '@qvo/utils/storage/usePersistentState';

const logger = getLogger('BillsListingUserProvider');

interface BillsListingUser {
  /** Whether the user came from the campaign that lists the bills. */
  isBillsListingUser: boolean;
  setBillsListingUser: (isBillsListingUser: boolean) => void;
}

const BillsListingUserContext = createContext<BillsListingUser | null>(null);

export function useBillsListingUser(): BillsListingUser {
  const value = useContext(BillsListingUserContext);
  if (!value) {
    throw new Error('useBillsListingUser must be used within a BillsListingUserProvider');
  }
  return value;
}

export function BillsListingUserProvider({ children }: { children: ReactNode }) {
  const [stored, store, , isLoading] = usePersistentState({
    key: PersistKey.BILLS_LISTING_USER,
    defaultValue: 'false',
  });
  // Sign-out empties the storage; whoever came from the campaign stays so while the app runs.
  const [known, setKnown] = useState<boolean>();
  // Sets state during render, which React allows a component to do for itself. The `undefined`
  // check stops it from repeating, and keeps a value that was set while storage was loading from
  // being replaced by the stored one.
  if (known === undefined && !isLoading) setKnown(stored === 'true');

  const setBillsListingUser = useCallback(
    (isBillsListingUser: boolean) => {
      setKnown(isBillsListingUser);
      // Stored as the text 'true' or 'false', which the comparison above relies on.
      void store(String(isBillsListingUser));
      logger.info(`BillsListingUserProvider setBillsListingUser to ${isBillsListingUser}`);
    },
    [store],
  );

  // Reads as false until storage has loaded, so false can also mean not known yet.
  const value = useMemo(
    () => ({ isBillsListingUser: known ?? false, setBillsListingUser }),
    [known, setBillsListingUser],
  );
  return (
    <BillsListingUserContext.Provider value={value}>{children}</BillsListingUserContext.Provider>
  );
}
