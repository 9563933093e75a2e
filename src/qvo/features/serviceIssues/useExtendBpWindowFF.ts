/*
 * Combines two feature flags with the current bill to decide how payments look while the bill-pay
 * window is extended. The hook returns two plain flags and three functions that take a payment or
 * its category, so a list can call the hook once and ask for each payment. All three functions
 * single out the down payment.
 */
import { useTranslation } from 'react-i18next';

import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { formatToWeekdayMonthDay, getEasternDateTime } from '@qvo/utils/dates';

import { isPaymentFailureCode } from './selection/paymentFailureCodes';
import { useExtendBPWindowGAFF } from './useExtendBPWindowGAFF';

/** Most properties charge a late fee from this day of the month on. */
const LATE_FEE_DAY = 5;

/**
 * An undefined category counts as not a down payment.
 */
const isDownPayment = (category: string | undefined) =>
  category === PaymentStatusFullCategory.DOWN_PAYMENT;

/**
 * Moves the end date to the 5th of its own month at the start of that day, then compares with now.
 * An end date of 8 March gives 5 March at 00:00 Eastern, and from that moment on the result is
 * true.
 */
export function isLateFeeLikely(bpEndDate: string | undefined): boolean {
  const threshold = getEasternDateTime(bpEndDate).set({ day: LATE_FEE_DAY }).startOf('day');
  return threshold.toMillis() <= Date.now();
}

/** How an extended bill-pay window shows on payments. */
export function useExtendBpWindowFF() {
  const { t } = useTranslation('extendedBpWindow');
  const isExtendBpWindowEnabled = useFeatureFlag(AmplitudeFeatureFlag.ExtendBpWindowOctBP);
  const { eligibleForBPExtension } = useExtendBPWindowGAFF();
  const { data: bill } = useBillStatus();

  // Depends on a different flag than the value of the same name in useExtendBPWindowGAFF, so the
  // two can disagree for the same bill.
  const hasExtendedBpWindow = isExtendBpWindowEnabled && Boolean(bill?.hasExtendedBpWindow);
  const isPayableInExtension =
    hasExtendedBpWindow &&
    bill?.canPayExtendedBpWindowFlow &&
    bill.billStatus === BillStatusBillStatus.SERVICE_ISSUE;

  return {
    isExtendBpWindowEnabled,
    hasExtendedBpWindow,
    // Covers a window that is already extended as well as one that could be, but only for a down
    // payment whose bill has a payment failure code.
    hasMakePaymentCta: (category: string | undefined) =>
      (hasExtendedBpWindow || eligibleForBPExtension) &&
      isDownPayment(category) &&
      isPaymentFailureCode(bill?.serviceIssueCode),
    // The check on isPayableInExtension also proves that bill exists, which is why bpEndDate is
    // read without a guard.
    getPaymentDisplayTitle: (payment: Pick<PaymentStatusFull, 'category' | 'displayTitle'>) =>
      isPayableInExtension && isDownPayment(payment.category)
        ? t('downPaymentLabelExtendedBp', {
            bpEndDate: formatToWeekdayMonthDay(getEasternDateTime(bill.bpEndDate)),
          })
        : payment.displayTitle,
    shouldShowNudge: (category: string | undefined) =>
      isDownPayment(category) && isLateFeeLikely(bill?.bpEndDate),
  };
}
