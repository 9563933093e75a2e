/*
 * The category being upsold from uses the same values as a product connection's category.
 */
import { ProductConnectionCategoryType } from './productConnectionCategoryType';

export const ConnectBillerRequestUpsellFromCategoryType = ProductConnectionCategoryType;
export type ConnectBillerRequestUpsellFromCategoryType = ProductConnectionCategoryType;
