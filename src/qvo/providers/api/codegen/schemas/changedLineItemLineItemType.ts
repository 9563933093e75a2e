/*
 * Changed line items draw their types from the line item list.
 */
import { LineItemLineItemType } from './lineItemLineItemType';

export const ChangedLineItemLineItemType = LineItemLineItemType;
export type ChangedLineItemLineItemType = LineItemLineItemType;
