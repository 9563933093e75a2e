/*
 * Picks the one sheet or screen that follows a press on Cancel, as a pure function whose checks
 * run in a fixed order and stop at the first match.
 */
import type { EligibilityInfo, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { EligibilityInfoReasonsItem } from '@qvo/providers/api/codegen/schemas/eligibilityInfoReasonsItem';

export type CancellationStep =
  | 'secondPayment'
  | 'outstandingBalance'
  | 'saveFlow'
  | 'confirmation'
  | 'billPaymentInProgress'
  | 'availableBalance';

interface Situation {
  /** The one that is still due. */
  secondPayment?: PaymentStatusFull;
  outstandingCents?: number;
  eligibility?: EligibilityInfo;
  isSaveFlowOn: boolean;
  isWithdrawPromptOn: boolean;
}

/** What a member sees after asking to cancel. Money they owe comes before their eligibility. */
export function chooseCancellationStep({
  secondPayment,
  outstandingCents = 0,
  eligibility = {},
  isSaveFlowOn,
  isWithdrawPromptOn,
}: Situation): CancellationStep | undefined {
  const { eligible, reasons = [] } = eligibility;

  if (outstandingCents > 0) return 'outstandingBalance';
  if (secondPayment) return 'secondPayment';
  if (eligible) return isSaveFlowOn ? 'saveFlow' : 'confirmation';
  // With both reasons given, the payment in progress wins over the available balance.
  if (reasons.includes(EligibilityInfoReasonsItem.CANCEL_BILL_NOT_ELIGIBLE))
    return 'billPaymentInProgress';
  if (reasons.includes(EligibilityInfoReasonsItem.AVAILABLE_BALANCE)) {
    return isWithdrawPromptOn ? 'availableBalance' : 'confirmation';
  }
  // Reached when eligibility is missing or refused for no reason handled above; the caller then
  // opens nothing.
  return undefined;
}
