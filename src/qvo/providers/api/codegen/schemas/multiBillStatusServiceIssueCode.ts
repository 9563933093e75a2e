/*
 * Multi-bill statuses reuse the single-bill service issue codes.
 */
import { BillStatusServiceIssueCode } from './billStatusServiceIssueCode';

export const MultiBillStatusServiceIssueCode = BillStatusServiceIssueCode;
export type MultiBillStatusServiceIssueCode = BillStatusServiceIssueCode;
