/*
 * Shows one earlier bill, chosen by the route's parameters. The amount and paid date come straight
 * from the route, the biller from the bill's status, and the payments from the payment status of
 * the month the paid date names. Loading and unread data return early; after that the payments are
 * turned into rows and progress for `BillDetailScreen`. Without a paid date the page shows its
 * header and no payments.
 */
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Page } from '@qvo/design-system/page/Page';
import { useTextParams } from '@qvo/navigation/useTextParams';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { DisplayItemsIconStatus } from '@qvo/providers/api/codegen/schemas/displayItemsIconStatus';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread } from '@qvo/providers/api/reads';
import { formatLocalDate } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';

import { BillDetailScreen } from './BillDetailScreen';

const { REFUND, CHECK, HOURGLASS } = DisplayItemsIconStatus;

const NAMESPACE = 'multiBillDetail';

/**
 * Accepts undefined, so a down payment or repayment that doesn't exist counts as not complete.
 */
const isComplete = (payment: PaymentStatusFull | undefined) =>
  payment?.status === PaymentStatusFullStatus.COMPLETE;

/**
 * The refund test wins over the status: a completed refund gets the refund icon, not the check,
 * and is subdued. For other payments, every status except COMPLETE gives the hourglass.
 */
function toItem(payment: PaymentStatusFull) {
  const isRefund = payment.category === PaymentStatusFullCategory.REFUND;
  const paidIcon = isComplete(payment) ? CHECK : HOURGLASS;
  return {
    label: formatLocalDate(payment.dueDate),
    amount: formatDollarAmount(getCurrentAmount(payment)),
    iconStatus: isRefund ? REFUND : paidIcon,
    subdued: isRefund,
  };
}

/** One paid bill: its amount, the day it was paid, and the user's payments for it. */
function PastBillDetailPage() {
  // Route parameters are text, so the amount is parsed before it is formatted: "12345" becomes
  // 12345 cents.
  const { billerAccountPublicId, billPaidDate, totalAmountCents } = useTextParams();
  const { bill } = useMultiBillStatus(billerAccountPublicId);
  const status = usePaymentStatus(
    { billerAccountPublicId },
    { product: ProductConnectionProductType.MULTI_BILL, overrideBpMonth: billPaidDate },
    { enabled: Boolean(billPaidDate) },
  );

  // The date is tested first, because without one the query is disabled and there is nothing to
  // wait for. The next check skips the read for the same reason, so a disabled query is not
  // reported as unread.
  if (billPaidDate && status.isLoading)
    return <FullScreenLoadingSpinner testID="past-bill-detail-loading" />;
  const unread = billPaidDate ? getUnread(status) : [];
  if (unread.length > 0) return <PageNotLoaded reads={unread} />;

  const { nonMembershipPayments, downPayment, repayment } = status;
  // Without a date the cache may hold the current month under the same key.
  const payments = billPaidDate ? paymentsOfBill(nonMembershipPayments, billerAccountPublicId) : [];
  const first = { isFilled: isComplete(downPayment) };
  const second = { isFilled: isComplete(repayment) };
  // Two bars need both a down payment and a repayment. `as const` keeps each `variant` a literal
  // type, which lets the receiver tell the two shapes apart.
  const progress =
    downPayment && repayment
      ? { variant: 'split' as const, first, second }
      : { variant: 'pif' as const, ...first };
  // If this list is empty, `payments` is passed as undefined below, and the progress is dropped
  // along with the rows.
  const items = payments.map(toItem);
  return (
    <Page backgroundColor="lighter" testID="past-bill-detail-screen">
      <Page.Content>
        <BillDetailScreen
          header={{
            bill,
            statusBadge: { label: 'billHero.badge.paid', variant: 'success' },
            leftHero: {
              label: 'billHero.amount',
              value: formatDollarAmount(parseInt(totalAmountCents ?? '', 10)),
            },
            rightHero: { label: 'billHero.paidOn', value: formatLocalDate(billPaidDate) },
            translationNamespace: NAMESPACE,
          }}
          payments={
            items.length > 0 ? { progress, items, translationNamespace: NAMESPACE } : undefined
          }
        />
      </Page.Content>
    </Page>
  );
}

export const PastBillDetailScreen = () => <PastBillDetailPage />;
