/*
 * Points at the line item types, so both lists stay identical.
 */
import { LineItemLineItemType } from './lineItemLineItemType';

export const AmountBreakdownLineItemType = LineItemLineItemType;
export type AmountBreakdownLineItemType = LineItemLineItemType;
