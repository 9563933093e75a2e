/*
 * Requests accept just the types for which options are looked up, MMF excluded.
 */
import { GetRescheduleOptionsPaymentType } from './getRescheduleOptionsPaymentType';

export const ReschedulePaymentPaymentType = GetRescheduleOptionsPaymentType;
export type ReschedulePaymentPaymentType = GetRescheduleOptionsPaymentType;
