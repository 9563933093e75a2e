/*
 * Only the V2 comparison is named here; its categories are the connection's.
 */
import { ProductConnectionCategoryType } from './productConnectionCategoryType';

export const PaymentStatusComparisonV2CategoryType = ProductConnectionCategoryType;
export type PaymentStatusComparisonV2CategoryType = ProductConnectionCategoryType;
