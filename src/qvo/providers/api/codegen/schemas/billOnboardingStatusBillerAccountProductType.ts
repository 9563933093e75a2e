/*
 * Gives biller accounts the product connection product types, currently RENT and MULTI_BILL.
 */
import { ProductConnectionProductType } from './productConnectionProductType';

export const BillOnboardingStatusBillerAccountProductType = ProductConnectionProductType;
export type BillOnboardingStatusBillerAccountProductType = ProductConnectionProductType;
