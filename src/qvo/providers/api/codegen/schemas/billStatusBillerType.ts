/*
 * A second name for the biller connection's types, not a copy.
 */
import { BillerConnectionBillerType } from './billerConnectionBillerType';

export const BillStatusBillerType = BillerConnectionBillerType;
export type BillStatusBillerType = BillerConnectionBillerType;
