/*
 * The import carries both value and type, so a type-only import would break the alias.
 */
import { ProductConnectionCategoryType } from './productConnectionCategoryType';

export const InitiateEvaluateOfferRequestCategoryType = ProductConnectionCategoryType;
export type InitiateEvaluateOfferRequestCategoryType = ProductConnectionCategoryType;
