/*
 * Offer initiation follows the connection categories, so both change in one edit.
 */
import { ProductConnectionCategoryType } from './productConnectionCategoryType';

export const InitiateOfferRequestCategoryType = ProductConnectionCategoryType;
export type InitiateOfferRequestCategoryType = ProductConnectionCategoryType;
