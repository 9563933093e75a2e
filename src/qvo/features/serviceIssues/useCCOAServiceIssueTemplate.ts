/*
 * Gathers the payments, default card and settlement details of one household bill, and matches
 * them against the control center templates. The payments query runs first; its first down payment
 * supplies the transaction id that the settlement query needs. The hook returns the matching
 * template, the values for its texts and the context, which the template's functions can be given
 * later.
 */
import { usePaymentMethods } from '@qvo/features/paymentMethods/usePaymentMethods';
import { useGetSettlementResolutionDetails } from '@qvo/providers/api/codegen/bills/bills';
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { usePaymentStatus } from '@qvo/providers/api/codegen/payments/payments';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { formatSettlementDate } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { getFailedCardMask } from '@qvo/utils/payments/getFailedCardMask';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';
import { matchTemplate } from '@qvo/utils/templates/matchTemplate';

import {
  ccoaServiceIssueTemplates,
  type CCOAServiceIssueContext,
} from './controlCenter/ccoaServiceIssueTemplates';
import { getFailedPaymentInfo, isFailedPayment } from './getFailedPaymentInfo';

const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;

/** What went wrong with a household bill that the user pays in the biller's portal. */
export function useCCOAServiceIssueTemplate(bill: MultiBillStatus | undefined) {
  // Without a bill the id is undefined, which keeps both queries disabled.
  const billerAccountPublicId = bill?.billerAccountPublicId;
  const { defaultCard } = usePaymentMethods();
  const { data, isLoading } = usePaymentStatus(
    { billerAccountPublicId },
    { product: ProductConnectionProductType.MULTI_BILL },
    { query: { enabled: Boolean(billerAccountPublicId) } },
  );
  const payments = paymentsOfBill(data, billerAccountPublicId);
  const downPayments = payments.filter(({ category }) => category === DOWN_PAYMENT);

  // Taken from the first down payment in the list, whatever its status.
  const billTransactionId = downPayments[0]?.billTransactionId;
  // Feeds only the deadline in the texts. It stays disabled until both ids are known, so a bill
  // without a down payment never asks for it.
  const { data: settlement } = useGetSettlementResolutionDetails(
    { billerAccountPublicId },
    { billTransactionId },
    { query: { enabled: Boolean(billerAccountPublicId && billTransactionId) } },
  );

  // Keeps the order of the payments, which decides below which failure is described when no
  // repayment has failed.
  const paymentFailures = payments.filter(isFailedPayment);
  const failedRepayment = paymentFailures.find(({ category }) => category === REPAYMENT);
  // hasOpenPayment counts any status other than COMPLETE, so a failed payment that is not complete
  // is open too; with no payments it is false. The failed card mask is read from the first down
  // payment that is still PENDING.
  const context: CCOAServiceIssueContext = {
    multiBillStatus: bill,
    failedRepayment,
    paymentFailures,
    hasOpenPayment: payments.some(({ status }) => status !== PaymentStatusFullStatus.COMPLETE),
    defaultPaymentMethod: defaultCard?.cardMask,
    failedDownPaymentCardMask: getFailedCardMask(
      downPayments.find(({ status }) => status === PaymentStatusFullStatus.PENDING),
    ),
  };
  // A failed repayment is described ahead of other failures. If a down payment and a repayment
  // both failed, amount, ordinal and card come from the repayment, even when it is second in the
  // list.
  const failure = getFailedPaymentInfo(failedRepayment ?? paymentFailures[0]);

  // isLoading follows the payments query alone. If the failure has no card mask, the text says
  // 'your card' instead.
  return {
    template: matchTemplate(context, ccoaServiceIssueTemplates, []).template,
    translationOptions: {
      billerName: bill?.billerName,
      actualBalance: formatDollarAmount(bill?.actualBalance, { showCents: false }),
      estimatedBalance: formatDollarAmount(bill?.estimatedBalance, { showCents: false }),
      paymentAmount: failure?.amount,
      paymentOrdinal: failure?.ordinal,
      cardMask: failure?.cardMask ?? 'your card',
      deadline: formatSettlementDate(settlement?.resolveByDateTime),
    },
    context,
    isLoading,
  };
}
