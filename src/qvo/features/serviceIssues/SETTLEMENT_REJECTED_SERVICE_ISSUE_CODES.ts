import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';

/** The property's charge for the rent was turned down. */
export const SETTLEMENT_REJECTED_SERVICE_ISSUE_CODES: readonly BillStatusServiceIssueCode[] = [
  BillStatusServiceIssueCode.SETTLEMENT_REJECTED_INSUFFICIENT_FUNDS,
  BillStatusServiceIssueCode.SETTLEMENT_REJECTED_DEFAULT_PAYMENT_FAILURE,
  BillStatusServiceIssueCode.SETTLEMENT_REJECTED_GENERIC_PAYMENT_FAILURE,
];
