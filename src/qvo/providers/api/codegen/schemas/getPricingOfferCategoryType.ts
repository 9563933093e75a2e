/*
 * Pricing offers take their categories straight from the product connection list.
 */
import { ProductConnectionCategoryType } from './productConnectionCategoryType';

export const GetPricingOfferCategoryType = ProductConnectionCategoryType;
export type GetPricingOfferCategoryType = ProductConnectionCategoryType;
