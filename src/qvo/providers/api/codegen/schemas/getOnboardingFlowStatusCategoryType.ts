/*
 * Onboarding flow lookups share the connection categories, from SPLIT_RENT to CHILDCARE.
 */
import { ProductConnectionCategoryType } from './productConnectionCategoryType';

export const GetOnboardingFlowStatusCategoryType = ProductConnectionCategoryType;
export type GetOnboardingFlowStatusCategoryType = ProductConnectionCategoryType;
