/*
 * Gathers the account, its payments and the fees into one schedule for the partner's pages. The
 * connection status comes first, since it selects the account, and the account's ID then selects
 * the payments. The reads are returned beside the schedule, so that a page can tell a wait or a
 * failure from finished data.
 */
import { usePaymentFees } from '@qvo/features/fees/usePaymentFees';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { getUnread, unlessRefused } from '@qvo/providers/api/reads';

import { useLookupProductConnectionStatus } from './useLookupProductConnectionStatus';

/**
 * A missing amount counts as zero, and so does a payment without line items: 100_000, nothing and
 * 1_000 add up to 101_000.
 */
const sumLineItems = ({ lineItems = [] }: PaymentStatusFull) =>
  lineItems.reduce((total, { amountCents = 0 }) => total + amountCents, 0);

const describe = (payment: PaymentStatusFull) => ({
  title: payment.displayTitle ?? '',
  amountInCents: sumLineItems(payment),
});

/** The schedule behind both the plan and its confirmation, so that the two show the same amounts. */
export function usePartnerSchedule() {
  const status = useLookupProductConnectionStatus();
  const account = useAccount(undefined, { productConnectionStatus: status });
  const { billerAccountPublicId } = account;
  const payments = usePaymentStatus(
    { billerAccountPublicId },
    { generalizedSchedule: status === ProductConnectionStatus.PENDING },
  );
  const fees = usePaymentFees();
  // The same list holds back the schedule and is reported in `reads`, so the two agree on which
  // fee reads matter.
  const feesReads = unlessRefused(...fees.reads);

  const { downPayment, repayment, membershipPayment, totalAmount } = payments;
  // Stays falsy, though not always undefined, until all three payments are there and no listed fee
  // read is unread. That gate keeps the fallback fee of 0 from showing while the fee is still
  // loading.
  const schedule = downPayment &&
    repayment &&
    membershipPayment &&
    getUnread(...feesReads).length === 0 && {
      downPayment: describe(downPayment),
      repayment: describe(repayment),
      membershipFee: describe(membershipPayment),
      rentTotalInCents: totalAmount,
      creditLineAmountInCents:
        repayment.lineItems?.find(({ lineItemType }) => lineItemType === LineItemLineItemType.BASE)
          ?.amountCents ?? null,
      billPaymentFeePercent: fees.billPaymentFeePercent ?? 0,
    };
  return {
    status,
    account,
    schedule,
    reads: [account, payments, ...feesReads],
    isFetching: account.isFetching || payments.isFetching || fees.isFetching,
  };
}
