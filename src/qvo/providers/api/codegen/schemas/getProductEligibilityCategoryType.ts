/*
 * Eligibility checks accept any product connection category, including DISCARDED, through this
 * alias.
 */
import { ProductConnectionCategoryType } from './productConnectionCategoryType';

export const GetProductEligibilityCategoryType = ProductConnectionCategoryType;
export type GetProductEligibilityCategoryType = ProductConnectionCategoryType;
