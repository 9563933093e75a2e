/*
 * A request sends the same strings that the status reports.
 */
import { AutopayStatusStatus } from './autopayStatusStatus';

export const SetAutopayStatusRequestStatus = AutopayStatusStatus;
export type SetAutopayStatusRequestStatus = AutopayStatusStatus;
