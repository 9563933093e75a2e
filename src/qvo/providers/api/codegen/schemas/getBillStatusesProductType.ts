/*
 * Filters bill statuses by the product types that connections use.
 */
import { ProductConnectionProductType } from './productConnectionProductType';

export const GetBillStatusesProductType = ProductConnectionProductType;
export type GetBillStatusesProductType = ProductConnectionProductType;
