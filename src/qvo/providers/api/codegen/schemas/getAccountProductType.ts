/*
 * Account lookups take the same product types as product connections.
 */
import { ProductConnectionProductType } from './productConnectionProductType';

export const GetAccountProductType = ProductConnectionProductType;
export type GetAccountProductType = ProductConnectionProductType;
