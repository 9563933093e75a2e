/*
 * Gives biller accounts the product connection categories; edits belong in that shared list.
 */
import { ProductConnectionCategoryType } from './productConnectionCategoryType';

export const BillOnboardingStatusBillerAccountCategoryType = ProductConnectionCategoryType;
export type BillOnboardingStatusBillerAccountCategoryType = ProductConnectionCategoryType;
