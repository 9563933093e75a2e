/*
 * Tells whether a bill's service issue is one of the listed payment failures. Codes outside the
 * list, such as BILL_PAYMENT_ISSUE or UNABLE_TO_LOGIN, give false.
 */
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { MultiBillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/multiBillStatusServiceIssueCode';

const Code = MultiBillStatusServiceIssueCode;

/**
 * The element type includes undefined so that the lookup accepts the code of an absent bill, which
 * isn't in the list and gives false.
 */
const PAYMENT_FAILURE_CODES: readonly (string | undefined)[] = [
  Code.GENERIC_PAYMENT_FAILURE,
  Code.DEFAULT_PAYMENT_FAILURE,
  Code.INSUFFICIENT_FUNDS,
  Code.UPDATE_DEBIT_CARD,
  Code.SETTLEMENT_REJECTED_INSUFFICIENT_FUNDS,
  Code.SETTLEMENT_REJECTED_DEFAULT_PAYMENT_FAILURE,
  Code.SETTLEMENT_REJECTED_GENERIC_PAYMENT_FAILURE,
  Code.SETTLEMENT_REJECTED_UPDATE_DEBIT_CARD,
];

export const hasCCOAPaymentFailure = (bill: MultiBillStatus | undefined) =>
  PAYMENT_FAILURE_CODES.includes(bill?.serviceIssueCode);
