/*
 * Remembers in persistent storage whether the current customer has joined, and mirrors that in
 * component state.
 */
import { useEffect, useState } from 'react';

import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

const getWaitlistKey = (publicId: string) => `${PersistKey.SPLIT_RENT_WAITLIST}${publicId}`;

/** The waitlist lives only on this device, per customer, and survives a sign-out. */
export function useSplitRentWaitlist() {
  const publicId = useAccount().customer?.publicId;
  // Kept together with its customer id, so an answer read for one customer is not shown for
  // another.
  const [stored, setStored] = useState<{ publicId: string; hasJoined: boolean }>();

  // A failed read counts as not joined.
  useEffect(() => {
    if (!publicId) return;
    void persistentStorage
      .getItem(getWaitlistKey(publicId))
      .catch(() => null)
      .then((value) => setStored({ publicId, hasJoined: value === 'true' }));
  }, [publicId]);

  const joinWaitlist = async () => {
    if (!publicId) return;
    try {
      // Written first, so the state does not claim a join that was not stored.
      await persistentStorage.setItem(getWaitlistKey(publicId), 'true');
      setStored({ publicId, hasJoined: true });
    } catch {
      // The button keeps offering to join.
    }
  };

  // Without a customer nothing is loading and the user is not on the list.
  const current = stored?.publicId === publicId ? stored : undefined;
  return {
    isOnWaitlist: current?.hasJoined ?? false,
    joinWaitlist,
    isLoading: Boolean(publicId) && !current,
  };
}
