/*
 * Keeps a stored flag that says whether a P2P renter has seen the approval. The first approval
 * sets it to 'true' and the reminder resets it to the default.
 */
import { useEffect, useEffectEvent } from 'react';

import { useIsFocused } from '@qvo/utils/useIsFocused';
import { getLogger } from '@qvo/utils/logger';
import { PersistKey, usePersistentState } from '@qvo/utils/storage/usePersistentState';

const logger = getLogger('ApprovedPage');

export const useHasSeenApproval = () =>
  usePersistentState({
    key: PersistKey.P2P_HAS_SEEN_INITIAL_APPROVED_SCREEN,
    defaultValue: 'false',
  });

interface Options {
  isP2P: boolean;
  p2pReminder: boolean;
}

/** Records that a P2P renter saw the approval. Needs focus: the page can flash by during a redirect. */
export function useRememberApproval({ isP2P, p2pReminder }: Options) {
  const isFocused = useIsFocused();
  const [, setHasSeen, resetHasSeen] = useHasSeenApproval();

  // An effect event reads the latest setters without being a dependency, so a new setter does not
  // write the flag again.
  const remember = useEffectEvent(() => {
    const change = p2pReminder ? resetHasSeen() : setHasSeen('true');
    change.catch((error) => logger.warn('The approval was not remembered', undefined, error));
  });
  // Runs again when isP2P turns true, which can be after the page has gained focus, because the
  // biller type is loaded.
  useEffect(() => {
    if (isFocused && (isP2P || p2pReminder)) remember();
  }, [isFocused, isP2P, p2pReminder]);
}
