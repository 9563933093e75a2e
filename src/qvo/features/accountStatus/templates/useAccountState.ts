/*
 * Gathers the queries, flags and stored values that tell whether an account is out of service, and
 * reduces them to the flat `state` that template rows are matched on, the formatted values for
 * their texts, and signals of loading and readiness. The bill is read early because its period
 * date feeds the payment query and its due date the next-month query. The status of the product
 * connection then decides which reads count: for an active one, the balance and the other bills
 * don't hold up loading, and the balance reads are left out of `unread`.
 */
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useMmfEnforcement } from '@qvo/features/fees/useMmfEnforcement';
import { useOutstandingBalance } from '@qvo/features/fees/useOutstandingBalance';
import { useInAppSuspension } from '@qvo/features/verification/useInAppSuspension';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { CustomerBlockedReason } from '@qvo/providers/api/codegen/schemas/customerBlockedReason';
import { CustomerStatus } from '@qvo/providers/api/codegen/schemas/customerStatus';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { useNextMonthBill } from '@qvo/providers/api/hooks/useNextMonthBill';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { usePendingP2PStatus } from '@qvo/providers/api/hooks/usePendingP2PStatus';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useUnconfirmedChanges } from '@qvo/providers/api/hooks/useUnconfirmedChanges';
import { getUnread } from '@qvo/providers/api/reads';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import {
  formatLocalDateFullMonth,
  getEasternDateTime,
  getEasternDay,
  getFullMonthName,
  getNextMonthDate,
} from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { PersistKey, usePersistentState } from '@qvo/utils/storage/usePersistentState';

import type { AccountState } from './AccountStatusTemplate';

/**
 * Shared by the balance and rent texts; `mmfBalance` is formatted without it and so keeps the
 * formatter's default for cents.
 */
const WHOLE = { showCents: false };

/** Everything that the account-status rows test and say. */
export function useAccountState() {
  const { categoryType } = useProduct();
  const { customer, billerAccountPublicId } = useAccount();
  const { productConnection } = useProductConnection();
  const bill = useBillStatus();
  const { currentBpDate } = bill;
  // The bill's own period is passed as the month, so that the down payment in `state` belongs to
  // the same period as the bill status beside it.
  const payments = usePaymentStatus({ billerAccountPublicId }, { overrideBpMonth: currentBpDate });
  const balance = useOutstandingBalance();
  // No card about an active membership tells or tests what it owes, or whether it has other bills.
  const isActive = productConnection?.status === ProductConnectionStatus.ACTIVE;
  const changes = useUnconfirmedChanges();
  // Dropped until the changes are ready. `kycFailureExists` is false both when there is no failure
  // and while the changes are unread, and only `isKnown`, which tests this same value, tells the
  // two apart.
  const knownChanges = changes.isReady ? changes : undefined;
  const pending = usePendingP2PStatus();
  const multiBill = useMultiBillStatuses();
  const fees = useMmfEnforcement(productConnection?.status === ProductConnectionStatus.DEACTIVATED);
  const isControlCenterEnabled = useFeatureFlag(AmplitudeFeatureFlag.ControlCenterToggle);
  const suspension = useInAppSuspension();
  const [splashDismissed, setSplashDismissed, , isSplashFlagLoading] = usePersistentState({
    key: PersistKey.IV_SUSPENSION_SPLASH_DISMISSED,
    defaultValue: 'false',
  });
  // The second argument is true just for a customer blocked with IV_PENDING. The result is used
  // for the `nextMonth` text and for loading, not for matching.
  const next = useNextMonthBill(
    bill.data?.billDueDate,
    customer?.status === CustomerStatus.BLOCKED &&
      customer.blockedReason === CustomerBlockedReason.IV_PENDING,
  );

  // Absent data appears here as undefined, false or an empty count, which looks like a real
  // answer. Rows must therefore not be matched on this object before `isKnown` is true.
  const state: AccountState = {
    customer,
    currentProductConnection: productConnection,
    rentOutstandingBalance: balance.rentOutstandingBalance,
    billsOutstandingBalance: balance.billsOutstandingBalance,
    serviceIssueCode: bill.serviceIssueCode,
    currentBpDate,
    unconfirmedAddressId: knownChanges?.unconfirmedAddress?.id,
    unconfirmedRentAmountId: knownChanges?.unconfirmedRentAmount?.id,
    kycFailureExists: Boolean(knownChanges?.kycFailure?.id),
    downPayment: payments.downPayment,
    billStatus: bill.billStatus,
    p2pConnectionStatus: pending.p2pConnectionStatus,
    isEpisodic: bill.isEpisodic,
    isUsingMultiBill: multiBill.billStatuses.length > 0,
    categoryType,
    isControlCenterEnabled,
    isInAppSuspensionIvEnabled: suspension.isFlagOn,
    ivSuspensionSplashDismissed: splashDismissed === 'true',
    ivSuspensionVerificationId: suspension.status?.verificationId,
    shouldHandleReactivation: fees.shouldHandleReactivation,
  };

  // For a period that ends on 2026-02-28 with no next bill, `bpMonth` is February, `nextMonth`
  // falls back to March and `bpEndDateNextDay` is March 1. The fallback uses `||`, so an empty day
  // counts as missing too.
  const bpEndDate = getEasternDay(bill.data?.bpEndDate);
  const monthAfterBpEnd = getNextMonthDate(bpEndDate);
  const translationOptions = {
    actualBalance: formatDollarAmount(balance.outstandingBalance?.totalAmount, WHOLE),
    newRentAmount: formatDollarAmount(knownChanges?.unconfirmedRentAmount?.rentAmountCents, WHOLE),
    oldRentAmount: formatDollarAmount(bill.balanceAmount, WHOLE),
    mmfBalance: formatDollarAmount(fees.totalUnpaidMmfAmount),
    bpMonth: getFullMonthName(bpEndDate),
    nextMonth: getFullMonthName(getEasternDay(next.nextBill?.bpEndDate) || monthAfterBpEnd),
    bpEndDate: formatLocalDateFullMonth(bpEndDate),
    bpEndDateNextDay: formatLocalDateFullMonth(
      getEasternDateTime(bpEndDate).plus({ days: 1 }).toISODate(),
    ),
    time: '3pm ET',
  };

  // The status alone isn't enough: without an end date there is no following month to give as
  // `firstCoveredMonth`.
  const isNotCoveredState =
    bill.billStatus === BillStatusBillStatus.NOT_COVERED && Boolean(currentBpDate && bpEndDate);
  // The fees report a refetch of the bill as loading, which must not take the page away.
  const areFeesLoading = fees.isLoading && !bill.isLoading;

  // `isKnown` isn't the opposite of `isLoading`. Once the changes have failed, loading can end
  // while `isKnown` stays false, and `unread` then carries their reads. The balance is tested as
  // an object, so owing zero still counts as known.
  return {
    state,
    translationOptions,
    integrationType: bill.integrationType,
    /** Until they are read, an account that is out of service looks fine. */
    unread: [
      ...(isActive ? [] : getUnread(...balance.reads)),
      ...(changes.isReady ? [] : changes.reads),
    ],
    isKnown: Boolean(productConnection && (isActive || balance.outstandingBalance) && knownChanges),
    owedFees: fees.feesRead,
    isNotCoveredState,
    firstCoveredMonth: isNotCoveredState ? monthAfterBpEnd : currentBpDate,
    // Stores the string that is compared with 'true' above, since the flag is kept as text and not
    // as a boolean. The result is discarded, so a caller can't wait for the write.
    dismissIVSuspensionSplash: () => void setSplashDismissed('true'),
    isLoading:
      bill.isInitialLoading ||
      areFeesLoading ||
      (suspension.isFlagOn && isSplashFlagLoading) ||
      (!changes.isReady && !changes.isError) ||
      (!isActive && (balance.isLoading || multiBill.isLoading)) ||
      [next, pending, payments, suspension.status].some((query) => query?.isLoading),
  };
}
