/*
 * Prepares the figures for the breakdown card of one payment and decides which extras go with it.
 * The card reports a picked date back through a state setter; that date switches on a comparison
 * query, whose changed line items and total then replace the current ones in the card. A
 * reschedule that goes through is passed up by the callback from the parent. Around this sit a
 * banner for past due rent and a note of what has already been paid.
 */
import { Analytics } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { AlreadyPaidNote } from '@qvo/features/fees/AlreadyPaidNote';
import { TransactionBreakdown } from '@qvo/features/fees/TransactionBreakdown';
import { usePaymentStatusComparison } from '@qvo/features/makePayment/usePaymentStatusComparison';
import { useExtendBpWindowFF } from '@qvo/features/serviceIssues/useExtendBpWindowFF';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { PaymentStatusFullAvailableActionsItem } from '@qvo/providers/api/codegen/schemas/paymentStatusFullAvailableActionsItem';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { formatToWeekdayMonthDay, getDateTimeFromISO } from '@qvo/utils/dates';
import { getIsFirstPayment } from '@qvo/utils/payments';
import { getPaidAmount } from '@qvo/utils/payments/getPaidAmount';

import { useGaRescheduleDownpaymentFF } from '../useGaRescheduleDownpaymentFF';
import { hasAction } from './transactionActions';
import { useAmountWithFees } from './useAmountWithFees';

interface PaymentBreakdownProps {
  payment: PaymentStatusFull;
  billerAccountPublicId?: string;
  /**
   * Only the starting state of the picker; whether rescheduling is offered at all is decided
   * separately below.
   */
  withRescheduleOpen: boolean;
  /**
   * Receives the id that the payment has after a reschedule and resolves when the parent has
   * refreshed its list.
   */
  updatePaymentId: (paymentDetailId: string) => Promise<void>;
}

/** The breakdown card of a transaction. While a new date is picked, it previews that date. */
export function PaymentBreakdown({
  payment,
  billerAccountPublicId,
  withRescheduleOpen,
  updatePaymentId,
}: PaymentBreakdownProps) {
  const { t } = useTranslation('transactionDetails');
  const { category, dueDate } = payment;
  const { serviceIssueCode } = useBillStatus();
  const { getPaymentDisplayTitle } = useExtendBpWindowFF();
  const { isGaRescheduleDownpaymentEnabled } = useGaRescheduleDownpaymentFF();
  const { lineItems, totalAmountCents } = useAmountWithFees(payment, billerAccountPublicId);
  // Null means that no date is being previewed, and the card then shows the payment as it stands.
  const [comparisonDate, setComparisonDate] = useState<string | null>(null);
  // The due date only fills the argument while nothing is picked. The last argument is false in
  // that case, so no comparison is requested for it.
  const comparison = usePaymentStatusComparison(
    payment,
    { estimatedRepaymentDate: comparisonDate ?? dueDate },
    comparisonDate !== null,
  );

  // Both conditions are needed: clearing the date ends the preview at once, even if a comparison
  // from the earlier date is still held.
  const changedLineItems =
    comparisonDate && comparison.shouldUseComparisonPayment
      ? comparison.changedLineItems
      : undefined;
  // The compared total counts only alongside changed line items. With two changed items and a
  // compared total of 52000, the result is 52000 cents; with an empty list, or a compared total
  // that is missing or 0, it falls back to the payment's own total with fees.
  const total = (changedLineItems?.length && comparison.totalAmount) || totalAmountCents;
  // Zero for any status but partly paid, which also hides the note. With a total of 52000 and
  // 20000 paid, the note shows 32000 remaining, so during a preview it follows the previewed
  // total.
  const paid = payment.status === PaymentStatusFullStatus.PARTIAL_PAID ? getPaidAmount(payment) : 0;
  // The backend must offer the action first. A first payment additionally needs the feature flag,
  // while other payments ignore it.
  const showReschedule =
    hasAction(payment, PaymentStatusFullAvailableActionsItem.RESCHEDULE) &&
    (!getIsFirstPayment(category) || isGaRescheduleDownpaymentEnabled);
  // All three must hold: the bill has this service issue, this payment contains a past due amount,
  // and it can be paid now. Other payments on the same bill therefore show no banner.
  const includesPastDueRent =
    serviceIssueCode === BillStatusServiceIssueCode.PAST_DUE_RENT_APPROVAL_REQUIRED &&
    lineItems.some(({ lineItemType }) => lineItemType === LineItemLineItemType.PAST_DUE_AMOUNT) &&
    hasAction(payment, PaymentStatusFullAvailableActionsItem.PAY_NOW);

  // The title follows the picked date during a preview, whereas the due date passed to the card
  // remains the current one.
  return (
    <>
      {includesPastDueRent && (
        <NudgeBanner intent={NudgeBannerIntent.INFO} testID="transaction-details-past-due-banner">
          {t('pastDueBanner')}
        </NudgeBanner>
      )}
      <TransactionBreakdown
        testID="transaction-details-transaction-breakdown"
        surfaceVariant={showReschedule ? 'outlined' : 'base'}
        analyticsEventName={Analytics.Events.TRANSACTION_DETAILS_CLICKED}
        displayTitle={
          comparisonDate
            ? formatToWeekdayMonthDay(getDateTimeFromISO(comparisonDate))
            : getPaymentDisplayTitle(payment)
        }
        totalAmountCents={total}
        lineItems={lineItems}
        changedLineItems={changedLineItems}
        category={category}
        dueDate={dueDate}
        installmentId={payment.installmentId}
        userPaymentPublicId={payment.userPaymentPublicId}
        showReschedule={showReschedule}
        openRescheduleByDefault={withRescheduleOpen}
        handleUpdateComparisonDate={setComparisonDate}
        updatePaymentId={updatePaymentId}
      >
        {paid > 0 && <AlreadyPaidNote paid={paid} remaining={total - paid} />}
      </TransactionBreakdown>
    </>
  );
}
