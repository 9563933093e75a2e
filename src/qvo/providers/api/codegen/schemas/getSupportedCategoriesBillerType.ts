/*
 * Uses the biller connection's types, including INVALID_BILLER_TYPE, without a copy.
 */
import { BillerConnectionBillerType } from './billerConnectionBillerType';

export const GetSupportedCategoriesBillerType = BillerConnectionBillerType;
export type GetSupportedCategoriesBillerType = BillerConnectionBillerType;
