/*
 * Ties the accepted offer's category to the product connection's frozen category list.
 */
import { ProductConnectionCategoryType } from './productConnectionCategoryType';

export const AcceptOfferRequestCategoryType = ProductConnectionCategoryType;
export type AcceptOfferRequestCategoryType = ProductConnectionCategoryType;
