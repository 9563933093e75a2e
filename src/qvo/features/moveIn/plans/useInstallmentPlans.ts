/*
 * Gathers what the page needs to list plans and track the choice among them. Payment rows are
 * reduced to distinct plan types, each type becomes a breakdown, and the stored or picked type is
 * turned into an index. planTypes and planBreakdowns share the same order, so one index fits both.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useMemo, useState } from 'react';

import { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useOfferSchedule } from '@qvo/providers/api/hooks/useOfferSchedule';
import { getUnread } from '@qvo/providers/api/reads';
import { useGetInstallmentPlanBreakdown } from '@qvo/features/fees/useGetInstallmentPlanBreakdown';
import { useOfferSelectedInstallmentPlanType } from '@qvo/features/fees/useOfferSelectedInstallmentPlanType';

/** The offer's stored plan is selected until the user picks another. */
export function useInstallmentPlans() {
  const { billerAccountPublicId, isLoading: isAccountLoading } = useAccount();
  const { payments, isLoading: areRowsLoading } = useOfferSchedule({ billerAccountPublicId });
  const stored = useOfferSelectedInstallmentPlanType();
  const getBreakdown = useGetInstallmentPlanBreakdown(payments);

  // Rows without a type are dropped by flatMap, and the Set removes duplicates. The default sort
  // compares strings, which puts digits before letters: FULL, 6M, 3M, 3M becomes 3M, 6M, FULL.
  // Undefined payments give an empty list.
  const planTypes = useMemo(() => {
    const types = payments?.flatMap(({ installmentPlanType = [] }) => installmentPlanType);
    return [...new Set(types)].sort();
  }, [payments]);
  const planBreakdowns = useMemo(() => planTypes.map(getBreakdown), [planTypes, getBreakdown]);

  // An unsaved pick is dropped when the screen regains focus.
  const [picked, pick] = useState<PaymentStatusFullInstallmentPlanType>();
  // useCallback keeps the effect's identity stable. With a new function on each render the effect
  // would run again while focused and wipe the pick at once.
  useFocusEffect(useCallback(() => pick(undefined), []));
  const selected = picked ?? stored.selectedInstallmentPlanType;

  // findIndex gives -1 when nothing is selected or the type is not offered; Math.max turns that
  // into 0, the first plan. An empty list also yields 0, so an index of 0 does not prove that a
  // plan exists.
  return {
    payments,
    planTypes,
    planBreakdowns,
    selectedIndex: Math.max(
      planTypes.findIndex((type) => type === selected),
      0,
    ),
    pick,
    areLoansAvailable:
      payments?.some(
        ({ installmentPlanType }) =>
          installmentPlanType !== PaymentStatusFullInstallmentPlanType.FULL,
      ) ?? false,
    areRowsLoading,
    isLoading: isAccountLoading || areRowsLoading || stored.isLoading,
    unread: getUnread(...stored.reads),
  };
}
