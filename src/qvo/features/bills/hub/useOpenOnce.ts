import { useEffect, useEffectEvent } from 'react';

import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';
import { createPersistedStore, type PersistedState } from '@qvo/stores/createPersistedStore';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { useIsFocused } from '@qvo/utils/useIsFocused';

interface OpenedBillsState extends PersistedState {
  /** The biller accounts whose confirmation has opened by itself. */
  opened: string[];
}

const useOpenedBillsStore = createAuthenticatedStore<OpenedBillsState>()(
  createPersistedStore(PersistKey.OPENED_BILL_CONFIRMATIONS, () => ({ opened: [] })),
);

/** Opens a bill by itself when the user sees the page, and never the same one again. */
export function useOpenOnce(billerAccountPublicId: string | undefined, open: () => void) {
  const isFocused = useIsFocused();
  const { hasHydrated, opened } = useOpenedBillsStore();
  const isDue =
    isFocused &&
    hasHydrated &&
    billerAccountPublicId !== undefined &&
    !opened.includes(billerAccountPublicId);

  const openDue = useEffectEvent(() => {
    if (!billerAccountPublicId) return;
    useOpenedBillsStore.setState({ opened: [...opened, billerAccountPublicId] });
    open();
  });
  useEffect(() => {
    if (isDue) openDue();
  }, [isDue]);
}
