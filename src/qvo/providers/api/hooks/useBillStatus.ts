/*
 * Combines the account's biller, the month that the user chose and the server's bill for that
 * month into one result. Without a choice the request names no date, and the due date of the
 * returned bill tells which month is the current one. The choice lives in a shared store, so a
 * month change in one component reaches the others, while the original month is kept by each use
 * of the hook. The way of paying is derived from the bill alone.
 */
import { useState } from 'react';

import { getFirstDayOfCurrentMonth, getMonthNameFromDate, isSameMonth } from '@qvo/utils/dates';

import { useGetBill } from '../codegen/bills/bills';
import type { BillStatusData } from '../codegen/models';
import { AutopayStatusStatus } from '../codegen/schemas/autopayStatusStatus';
import { BillStatusBillerType } from '../codegen/schemas/billStatusBillerType';
import { BillStatusBillStatus } from '../codegen/schemas/billStatusBillStatus';
import { BillStatusOrvaVozezarePayType } from '../codegen/schemas/billStatusOrvaVozezarePayType';
import type { ProductConnectionStatus } from '../codegen/schemas/productConnectionStatus';
import { extendResult } from '../extendResult';
import { useAccount } from './useAccount';
import { useBillStatusStore } from './useBillStatusStore';

/** How a rent bill is paid; screens pick their texts by it. */
export const BillStatusIntegrationType = Object.freeze({
  VIRTUAL_CARD: 'virtualCard',
  STANDARD_DDA: 'standardDda',
  EARLY_PAY_DDA: 'earlyPayDda',
  CLASSIC: 'classic',
  EPISODIC: 'episodic',
  P2P: 'p2p',
  /** Only used by the rent tracker. */
  EARLY_PAY_OUT_OF_RANGE: 'earlyPayOutOfRange',
});
export type BillStatusIntegrationType =
  (typeof BillStatusIntegrationType)[keyof typeof BillStatusIntegrationType];

/** The rent bill of the month that the user is looking at. */
export function useBillStatus(enabled = true, productConnectionStatus?: ProductConnectionStatus) {
  const account = useAccount(undefined, { productConnectionStatus });
  const { billerAccountPublicId } = account;
  const choice = useBillStatusStore();
  // A choice from an earlier month is ignored, not erased: one made in May no longer counts in
  // June, and the server's month is shown again.
  const chosenBpDate =
    choice.chosenIn === getFirstDayOfCurrentMonth() ? choice.currentBpDate : undefined;

  const query = useGetBill(
    { billerAccountPublicId },
    { billPayDate: chosenBpDate },
    { query: { enabled: enabled && Boolean(billerAccountPublicId) } },
  );
  const { data } = query;

  const [originalBpDate, setOriginalBpDate] = useState<string>();
  // A screen can outlive its month: the server then returns the next month's bill.
  const followsServer = !originalBpDate || !chosenBpDate;
  // While another month is chosen, its bill must not replace the known original month. Without a
  // choice, an original date in May gives way to a due date in June. The month comparison also
  // ends the renders that this state change starts.
  if (followsServer && data?.billDueDate && !isSameMonth(data.billDueDate, originalBpDate)) {
    setOriginalBpDate(data.billDueDate);
  }

  const { actualBalance, estimatedBalance } = data ?? {};
  // Zero counts as no actual balance: with 0 actual and 1200 estimated, balanceAmount is 1200.
  const hasActualBalance = Boolean(actualBalance && actualBalance > 0);
  // Without a biller account the bill is not requested, so its loading state must not hold up the
  // screen.
  const isInitialLoading = account.isLoading || (Boolean(billerAccountPublicId) && query.isLoading);
  const currentBpDate = chosenBpDate || originalBpDate;

  // Here isLoading is also true during a refetch; isInitialLoading is the one to use where shown
  // data should stay visible.
  return extendResult(query, {
    isLoading: isInitialLoading || query.isFetching,
    isInitialLoading,
    hasActualBalance,
    balanceAmount: hasActualBalance ? actualBalance! : estimatedBalance,
    billStatus: data?.billStatus,
    currentBpDate,
    originalBpDate,
    /** Whether the user looks at another month than the current one. */
    isOtherMonth: Boolean(chosenBpDate),
    // The current month is the one that the server names, also once a new one has begun.
    handleMonthChange: (bpDate: string) =>
      isSameMonth(bpDate, originalBpDate) ? choice.clear() : choice.setCurrentBpDate(bpDate),
    month: getMonthNameFromDate(currentBpDate),
    billStatusError: query.error,
    isEpisodic: data?.autopayStatus?.status === AutopayStatusStatus.DISABLED,
    isOrvaVozezare: data?.billerType === BillStatusBillerType.ORVA_VOZEZARE,
    isFullyPaid: data?.billStatus === BillStatusBillStatus.COMPLETE,
    billTransactionId: data?.billTransactionId,
    payType: data?.orvaVozezarePayType,
    integrationType: getIntegrationType(data),
    serviceIssueCode: data?.serviceIssueCode,
    actualBalance,
    estimatedBalance,
    statementCutoffDate: data?.statementCutoffDate,
  });
}

/**
 * The order of the checks matters: an ORVA_VOZEZARE bill gets its type from the pay type even if
 * autopay is disabled, so EPISODIC is left to the remaining billers. Until a bill has loaded, the
 * result is CLASSIC.
 */
function getIntegrationType(bill: BillStatusData | undefined): BillStatusIntegrationType {
  if (bill?.billerType === BillStatusBillerType.P2P) return BillStatusIntegrationType.P2P;
  if (bill?.billerType === BillStatusBillerType.ORVA_VOZEZARE) {
    switch (bill.orvaVozezarePayType) {
      case BillStatusOrvaVozezarePayType.STANDARD_DDA:
        return BillStatusIntegrationType.STANDARD_DDA;
      case BillStatusOrvaVozezarePayType.EARLY_PAY_DDA:
        return BillStatusIntegrationType.EARLY_PAY_DDA;
      // Also covers a bill whose pay type is absent.
      default:
        return BillStatusIntegrationType.VIRTUAL_CARD;
    }
  }
  return bill?.autopayStatus?.status === AutopayStatusStatus.DISABLED
    ? BillStatusIntegrationType.EPISODIC
    : BillStatusIntegrationType.CLASSIC;
}
