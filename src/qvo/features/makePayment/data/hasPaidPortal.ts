import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';

import type { MakePaymentTemplateContext } from './useMakePaymentContext';

const { ADDITIONAL_DEPOSIT_NEEDED, EARLY_PAY_PAYMENT_REQUIRED } = BillStatusServiceIssueCode;

/** Whether the rent was paid in its portal before this payment, and must not be paid there again. */
export function hasPaidPortal({ data, flags }: MakePaymentTemplateContext): boolean {
  if (flags.isMultiBill) return false;
  const code = data.billStatusData?.serviceIssueCode;
  return (
    flags.isStandardDDAEarlyPayRequiredIssue ||
    code === EARLY_PAY_PAYMENT_REQUIRED ||
    code === ADDITIONAL_DEPOSIT_NEEDED
  );
}
