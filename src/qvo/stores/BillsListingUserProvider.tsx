/*
 * Shares one yes-or-no flag with the components below the provider and keeps it on the device as
 * the text 'true' or 'false'. The stored text is copied into memory when it has loaded, and the
 * setter then changes memory first and the device after it.
 */
import { createContext, useContext, useMemo, useState, type ReactNode } from 'react';

import { getLogger } from '@qvo/utils/logger';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentState } from '@qvo/utils/storage/usePersistentState';

interface BillsListingUser {
  /** Whether the user came through the bills listing campaign. */
  isBillsListingUser: boolean;
  setBillsListingUser: (isBillsListingUser: boolean) => void;
}

const logger = getLogger('BillsListingUserProvider');

const BillsListingUserContext = createContext<BillsListingUser | undefined>(undefined);

export function useBillsListingUser(): BillsListingUser {
  const value = useContext(BillsListingUserContext);
  if (!value) {
    throw new Error('useBillsListingUser must be used within a BillsListingUserProvider');
  }
  return value;
}

export function BillsListingUserProvider({ children }: { children: ReactNode }) {
  const [stored, setStored, , isLoading] = usePersistentState({
    key: PersistKey.BILLS_LISTING_USER,
    defaultValue: 'false',
  });
  // Undefined means that the flag has been neither loaded nor set. A call of the setter during
  // loading fills it, so the stored value that arrives later does not replace the choice.
  const [flag, setFlag] = useState<boolean>();
  // The stored value is read once; after that the in-memory flag wins, even after a sign-out.
  if (!isLoading && flag === undefined) setFlag(stored === 'true');

  // The comparison binds tighter than ??, so a flag of false wins even over a stored 'true'.
  const isBillsListingUser = flag ?? stored === 'true';
  const value = useMemo(
    () => ({
      isBillsListingUser,
      setBillsListingUser: (isUser: boolean) => {
        setFlag(isUser);
        void setStored(String(isUser));
        logger.info(`BillsListingUserProvider setBillsListingUser to ${isUser}`);
      },
    }),
    [isBillsListingUser, setStored],
  );
  return <BillsListingUserContext value={value}>{children}</BillsListingUserContext>;
}
