import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';

const PAYMENT_FAILURE_CODES: readonly (string | undefined)[] = [
  BillStatusServiceIssueCode.INSUFFICIENT_FUNDS,
  BillStatusServiceIssueCode.GENERIC_PAYMENT_FAILURE,
  BillStatusServiceIssueCode.DEFAULT_PAYMENT_FAILURE,
  BillStatusServiceIssueCode.UPDATE_DEBIT_CARD,
];

/** Whether a service issue means that the first payment could not be collected. */
export const isPaymentFailureCode = (code: string | undefined) =>
  PAYMENT_FAILURE_CODES.includes(code);
