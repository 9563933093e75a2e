/*
 * Lists the codes for a rejected settlement of a household bill and tests a bill against them.
 */
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { MultiBillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/multiBillStatusServiceIssueCode';

/**
 * The element type admits undefined so that `includes` accepts a bill without a code, which gives
 * false.
 */
export const SETTLEMENT_REJECTED_CODES: readonly (string | undefined)[] = [
  MultiBillStatusServiceIssueCode.SETTLEMENT_REJECTED_INSUFFICIENT_FUNDS,
  MultiBillStatusServiceIssueCode.SETTLEMENT_REJECTED_DEFAULT_PAYMENT_FAILURE,
  MultiBillStatusServiceIssueCode.SETTLEMENT_REJECTED_GENERIC_PAYMENT_FAILURE,
];

export const isSettlementRejected = (bill: Pick<MultiBillStatus, 'serviceIssueCode'>) =>
  SETTLEMENT_REJECTED_CODES.includes(bill.serviceIssueCode);
