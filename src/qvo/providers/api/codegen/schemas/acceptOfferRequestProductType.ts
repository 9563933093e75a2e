/*
 * Limits the product type to RENT or MULTI_BILL through the shared object.
 */
import { ProductConnectionProductType } from './productConnectionProductType';

export const AcceptOfferRequestProductType = ProductConnectionProductType;
export type AcceptOfferRequestProductType = ProductConnectionProductType;
