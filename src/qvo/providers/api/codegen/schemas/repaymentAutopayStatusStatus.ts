/*
 * Repayment autopay is ENABLED or DISABLED, through the general autopay object.
 */
import { AutopayStatusStatus } from './autopayStatusStatus';

export const RepaymentAutopayStatusStatus = AutopayStatusStatus;
export type RepaymentAutopayStatusStatus = AutopayStatusStatus;
