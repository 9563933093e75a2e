/*
 * Decides whether the bills tab carries a dot, from two flags kept in a persisted store. Either
 * flag hides it: one is set when a caller marks the tab as seen, the other when a caller or the
 * effect here reports bills. The effect feeds the loaded bill statuses into the store.
 */
import { useEffect } from 'react';

import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { MultiBillStatusBillStatusGeneral } from '@qvo/providers/api/codegen/schemas/multiBillStatusBillStatusGeneral';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';
import { createPersistedStore, type PersistedState } from '@qvo/stores/createPersistedStore';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

interface BillsTabBadgeState extends PersistedState {
  seen: boolean;
  hasBills: boolean;
  markAsSeen: () => void;
  setHasBills: (hasBills: boolean) => void;
}

export const useBillsTabBadgeStore = createAuthenticatedStore<BillsTabBadgeState>()(
  createPersistedStore(PersistKey.BILLS_TAB_BADGE_SEEN, (set) => ({
    seen: false,
    hasBills: false,
    markAsSeen: () => set({ seen: true }),
    setHasBills: (hasBills) => set({ hasBills }),
  })),
);

/**
 * A bill without a status does not count, so an empty answer leaves the dot in place.
 */
const isUnderWay = ({ billStatusGeneral: status }: MultiBillStatus) =>
  Boolean(status) &&
  status !== MultiBillStatusBillStatusGeneral.IN_PROGRESS &&
  status !== MultiBillStatusBillStatusGeneral.NOT_AVAILABLE;

/** The dot on the bills tab, shown until the user opens the tab or has a bill under way. */
export function useBillsTabBadge() {
  const { seen, hasBills, markAsSeen, setHasBills } = useBillsTabBadgeStore();
  const { billStatuses } = useMultiBillStatuses();
  const showBadge = !seen && !hasBills;

  useEffect(() => {
    // Setting the flag turns showBadge off, which ends the search. Nothing here sets it back when
    // the statuses later change.
    if (showBadge && billStatuses.some(isUnderWay)) setHasBills(true);
  }, [billStatuses, showBadge, setHasBills]);

  return { showBadge, markBadgeAsSeen: markAsSeen, setHasBills };
}
