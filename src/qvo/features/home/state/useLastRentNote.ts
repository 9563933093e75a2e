/*
 * Builds the one sentence about a canceled renter's last rent, or undefined when there is nothing
 * certain to say. The current bill splits the work in two: a SCHEDULED bill that outlives the
 * membership lists the charges still to come, and a NOT_COVERED bill names the last month already
 * paid. One bill status cannot be both, so at most one of the two payment queries is enabled. The
 * hooks all run before the first return, because React needs the same hook order on each render.
 */
import { useTranslation } from 'react-i18next';

import { AccountStatusErrorCode } from '@qvo/analytics/eventValues';
import type { useAccountStatusTemplate } from '@qvo/features/accountStatus/useAccountStatusTemplate';
import { useMmfEnforcement } from '@qvo/features/fees/useMmfEnforcement';
import { useGetBill } from '@qvo/providers/api/codegen/bills/bills';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useIsNextMonthPaid } from '@qvo/providers/api/hooks/useNextMonthBill';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { getUnread } from '@qvo/providers/api/reads';
import { formatLocalDate, formatMonthYearRange, getNextMonthDate } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { getIsFirstPayment } from '@qvo/utils/payments';
import { getAmountOwed } from '@qvo/utils/payments/getAmountOwed';
import { getNextChargeDate } from '@qvo/utils/payments/getNextChargeDate';
import { outlivesMembership } from '@qvo/utils/payments/outlivesMembership';

/**
 * A payment in another category, such as a membership fee, is left out even while it is unpaid.
 */
const isOpenRentPayment = ({ category, status }: PaymentStatusFull) =>
  status !== PaymentStatusFullStatus.COMPLETE &&
  (getIsFirstPayment(category) || category === PaymentStatusFullCategory.REPAYMENT);

type AccountStatus = ReturnType<typeof useAccountStatusTemplate>;

/**
 * Names the last rent that Orva pays for a canceled renter, so that nobody pays it a second time or
 * counts on the next one.
 */
export function useLastRentNote({ analytics, context }: AccountStatus) {
  const { t } = useTranslation('accountState');
  const { billerAccountPublicId, productStatus } = useAccount();
  const isCanceled = productStatus === ProductConnectionStatus.CANCELED;
  // Not the month that home shows, which can be a later one.
  const current = useGetBill(
    { billerAccountPublicId },
    {},
    { query: { enabled: isCanceled && Boolean(billerAccountPublicId) } },
  );
  const bill = current.data;
  // An unconfirmed rent amount is passed on as having no autopay.
  const isStillToPay =
    // To a blocked customer, the card says that Orva pays nothing.
    analytics?.error_code === AccountStatusErrorCode.CANCELED &&
    bill?.billStatus === BillStatusBillStatus.SCHEDULED &&
    outlivesMembership(bill, { hasAutopay: !context.unconfirmedRentAmountId });
  const isOver = isCanceled && bill?.billStatus === BillStatusBillStatus.NOT_COVERED;

  const nextMonth = useIsNextMonthPaid(current, isStillToPay || isOver);

  const { payments: ofMonth = [] } = usePaymentStatus(
    { billerAccountPublicId },
    { overrideBpMonth: bill?.billDueDate },
    { enabled: isStillToPay },
  );
  const fees = useMmfEnforcement();
  const { payments: history = [] } = usePaymentStatus(
    { billerAccountPublicId },
    { isActivity: true },
    { enabled: isOver },
  );

  // Whether next month is paid changes both sentences, so neither is written before that is known.
  if (!nextMonth.isReady) return undefined;
  const { isNextMonthPaid } = nextMonth;
  if (isStillToPay) {
    const open = ofMonth.filter(isOpenRentPayment);
    const enforcedFees = fees.shouldHandleMmfEnforcement ? fees.totalUnpaidMmfAmount : 0;
    // Unpaid fees are added to a first payment and not to a repayment. A payment without a charge
    // date yields no entry, which the count below detects.
    const charges = open.flatMap((payment) => {
      const extra = getIsFirstPayment(payment.category) ? enforcedFees : 0;
      const amount = formatDollarAmount(getAmountOwed([payment]) + extra);
      const date = formatLocalDate(getNextChargeDate(payment));
      return date ? [t('lastRentCharge', { amount, date })] : [];
    });
    // One unknown charge withholds the whole note: with two open payments and one date, 1 is not
    // 2, and a partial list would pass for the full cost.
    const isKnown = charges.length === open.length && getUnread(fees.feesRead).length === 0;
    if (charges.length === 0 || !isKnown) return undefined;
    const month = bill.billDueDate ?? '';
    // Without an actual balance, i18next looks for the "estimated" variant of the text.
    return t('lastRentToPay', {
      context: bill.actualBalance ? undefined : 'estimated',
      month: formatMonthYearRange(isNextMonthPaid ? [month, getNextMonthDate(month)] : [month]),
      charges: charges.join(', '),
    });
  }
  const paidMonths = history.flatMap(({ category, billPayMonth }) =>
    category === PaymentStatusFullCategory.RENT_PAYMENT && billPayMonth ? [billPayMonth] : [],
  );
  // The default sort compares text, which puts year-first dates in time order, so the last is the
  // latest. An empty history gives undefined and no note.
  const lastMonth = paidMonths.sort().at(-1);
  if (!isOver || !lastMonth || isNextMonthPaid) return undefined;
  return t('lastRentPaid', { month: formatMonthYearRange([lastMonth]) });
}
