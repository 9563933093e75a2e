/*
 * Reads the unpaid membership fees of an account and derives from them which way of collecting
 * applies. A reactivation reads the owed fees; otherwise the enforcement is read, provided that
 * the flag is on. At most one of the two queries is enabled, and its result feeds the counts, the
 * sums and the handling flags.
 */
import { useMemo } from 'react';

import { LaunchDarklyFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useGetMmfEnforcement, useGetOwedMmfs } from '@qvo/providers/api/codegen/account/account';
import type { UnpaidMmf } from '@qvo/providers/api/codegen/models';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';

/**
 * One shared array for the empty case keeps the memo below from sorting anew on each render.
 */
const NO_FEES: UnpaidMmf[] = [];

export const sumMmfAmounts = (fees: readonly UnpaidMmf[]): number =>
  fees.reduce((total, { baseAmountCents }) => total + (baseAmountCents ?? 0), 0);

interface MmfSituation {
  forReactivation: boolean;
  isEnforced?: boolean;
  unpaidMmfCount: number;
  isEpisodic: boolean;
  hasActualBalance: boolean;
}

/**
 * Reactivation rules out enforcement and encouragement. Under enforcement exactly one of the two
 * episodic cases or autopay holds as well. Encouragement needs exactly one unpaid fee, so two fees
 * without enforcement set no flag at all.
 */
export function getMmfHandling(situation: MmfSituation) {
  const { forReactivation, unpaidMmfCount, isEpisodic, hasActualBalance } = situation;
  // As long as enforcement is not read it is undefined, which counts as not enforced.
  const isEnforced = !forReactivation && situation.isEnforced === true;
  return {
    shouldHandleMmfEnforcement: isEnforced,
    shouldHandleEpisodicPreBillPullMmf: isEnforced && isEpisodic && !hasActualBalance,
    shouldHandleEpisodicPostBillPullMmf: isEnforced && isEpisodic && hasActualBalance,
    shouldHandleAutopayMmf: isEnforced && !isEpisodic,
    shouldHandleMmfEncouragement: !forReactivation && !isEnforced && unpaidMmfCount === 1,
    shouldHandleReactivation: forReactivation && unpaidMmfCount > 0,
  };
}

/** The unpaid monthly membership fees (MMF) and how they are to be collected. */
export function useMmfEnforcement(forReactivation = false) {
  const isFlagOn = useFeatureFlag(LaunchDarklyFeatureFlag.EnableMmfEnforcementV2);
  const { billerAccountPublicId, isLoading: isAccountLoading } = useAccount();
  const { isEpisodic, hasActualBalance, isLoading: isBillLoading } = useBillStatus();
  const hasAccount = Boolean(billerAccountPublicId);
  // A reactivation charges the owed fees with or without the flag, so they have to be named.
  const isActive = hasAccount && (isFlagOn || forReactivation);

  const enforcement = useGetMmfEnforcement(
    { billerAccountPublicId },
    { query: { enabled: isActive && !forReactivation } },
  );
  const owed = useGetOwedMmfs(
    { billerAccountPublicId },
    { query: { enabled: isActive && forReactivation } },
  );

  // A disabled query can still return cached data, so the condition is applied to the result too.
  const enforced = isActive && !forReactivation ? enforcement.data : undefined;
  const source = isActive && forReactivation ? owed.data : enforced;
  const unpaidMmfs = source?.unpaidMmfs ?? NO_FEES;
  const unpaidMmfCount = source?.unpaidMmfCount ?? 0;
  const unsorted = enforced?.allUnpaidMmfs ?? NO_FEES;
  // The array is copied because sort works in place and would reorder the cached response. Fees
  // without a due date come first.
  const allUnpaidMmfs = useMemo(
    () => [...unsorted].sort((a, b) => (a.dueDate ?? '').localeCompare(b.dueDate ?? '')),
    [unsorted],
  );

  // The most recent fee is the last one in the order of the response, which is not sorted here.
  // During a reactivation allUnpaidMmfs is empty, as only the enforcement fills it.
  return {
    unpaidMmfs,
    allUnpaidMmfs,
    unpaidMmfCount,
    totalUnpaidMmfAmount: sumMmfAmounts(unpaidMmfs),
    mostRecentUnpaidMmf: unpaidMmfs.at(-1),
    ...getMmfHandling({
      forReactivation,
      isEnforced: enforced?.isEnforced,
      unpaidMmfCount,
      isEpisodic,
      hasActualBalance,
    }),
    isLoading: isAccountLoading || isBillLoading || enforcement.isLoading || owed.isLoading,
    feesRead: forReactivation ? owed : enforcement,
  };
}
