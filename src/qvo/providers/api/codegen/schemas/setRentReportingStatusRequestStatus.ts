/*
 * Borrows the autopay strings, so editing those also changes rent reporting.
 */
import { AutopayStatusStatus } from './autopayStatusStatus';

export const SetRentReportingStatusRequestStatus = AutopayStatusStatus;
export type SetRentReportingStatusRequestStatus = AutopayStatusStatus;
