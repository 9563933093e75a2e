import type { EligibilityInfo, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { EligibilityInfoReasonsItem } from '@qvo/providers/api/codegen/schemas/eligibilityInfoReasonsItem';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';

export type CancellationStep =
  | 'secondPayment'
  | 'outstandingBalance'
  | 'saveFlow'
  | 'confirmation'
  | 'billPaymentInProgress'
  | 'availableBalance';

interface Situation {
  /** The payments of this month, without membership fees. */
  payments: readonly PaymentStatusFull[];
  outstandingCents?: number;
  eligibility?: EligibilityInfo;
  isSaveFlowOn: boolean;
  isWithdrawPromptOn: boolean;
}

const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;
const { COMPLETE } = PaymentStatusFullStatus;

/** The first open second payment of a bill whose first payment has been made. */
export function findSecondPaymentDue(payments: readonly PaymentStatusFull[]) {
  const isFirstPaymentDone = (bill: string | undefined) =>
    paymentsOfBill(payments, bill).find(({ category }) => category === DOWN_PAYMENT)?.status ===
    COMPLETE;
  return payments.find(
    ({ category, status, billerAccountPublicId }) =>
      category === REPAYMENT && status !== COMPLETE && isFirstPaymentDone(billerAccountPublicId),
  );
}

/** What a member sees after asking to cancel. Money they owe comes before their eligibility. */
export function chooseCancellationStep({
  payments,
  outstandingCents = 0,
  eligibility = {},
  isSaveFlowOn,
  isWithdrawPromptOn,
}: Situation): CancellationStep | undefined {
  const { eligible, reasons = [] } = eligibility;

  if (outstandingCents > 0) return 'outstandingBalance';
  if (findSecondPaymentDue(payments)) return 'secondPayment';
  if (eligible) return isSaveFlowOn ? 'saveFlow' : 'confirmation';
  if (reasons.includes(EligibilityInfoReasonsItem.CANCEL_BILL_NOT_ELIGIBLE))
    return 'billPaymentInProgress';
  if (reasons.includes(EligibilityInfoReasonsItem.AVAILABLE_BALANCE)) {
    return isWithdrawPromptOn ? 'availableBalance' : 'confirmation';
  }
  return undefined;
}
