/*
 * Shares the product connection categories, so a category added there appears here.
 */
import { ProductConnectionCategoryType } from './productConnectionCategoryType';

export const AcceptAgreementsRequestCategoryType = ProductConnectionCategoryType;
export type AcceptAgreementsRequestCategoryType = ProductConnectionCategoryType;
