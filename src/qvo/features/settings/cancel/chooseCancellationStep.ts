import type { Eligibility, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { EligibilityInfoReasonsItem } from '@qvo/providers/api/codegen/schemas/eligibilityInfoReasonsItem';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';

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
  eligibility?: Eligibility;
  isSaveFlowOn: boolean;
  isWithdrawPromptOn: boolean;
}

export const findOpenRepayment = (payments: readonly PaymentStatusFull[]) =>
  payments.find(
    ({ category, status }) =>
      category === PaymentStatusFullCategory.REPAYMENT &&
      status !== PaymentStatusFullStatus.COMPLETE,
  );

/** What a member sees after asking to cancel. Money they owe comes before their eligibility. */
export function chooseCancellationStep({
  payments,
  outstandingCents = 0,
  eligibility = {},
  isSaveFlowOn,
  isWithdrawPromptOn,
}: Situation): CancellationStep | undefined {
  const { eligible, reasons = [] } = eligibility;
  const firstPayment = payments.find(
    ({ category }) => category === PaymentStatusFullCategory.DOWN_PAYMENT,
  );
  const isFirstPaymentDone = firstPayment?.status === PaymentStatusFullStatus.COMPLETE;

  if (outstandingCents > 0) return 'outstandingBalance';
  if (isFirstPaymentDone && findOpenRepayment(payments)) return 'secondPayment';
  if (eligible) return isSaveFlowOn ? 'saveFlow' : 'confirmation';
  if (reasons.includes(EligibilityInfoReasonsItem.CANCEL_BILL_NOT_ELIGIBLE))
    return 'billPaymentInProgress';
  if (reasons.includes(EligibilityInfoReasonsItem.AVAILABLE_BALANCE)) {
    return isWithdrawPromptOn ? 'availableBalance' : 'confirmation';
  }
  return undefined;
}
