import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';

const OTHER_CATEGORIES: readonly string[] = [
  ProductConnectionCategoryType.SPLIT_RENT,
  ProductConnectionCategoryType.MOVE_IN,
  ProductConnectionCategoryType.DISCARDED,
];

/** Whether a category belongs to the product that splits household bills. */
export function isMultiBillCategoryType(categoryType: string | null | undefined): boolean {
  return Boolean(categoryType) && !OTHER_CATEGORIES.includes(categoryType!);
}

/** The server can have more products than this version of the app. */
export function isKnownCategoryType(categoryType: string | undefined): boolean {
  return categoryType === undefined || categoryType in ProductConnectionCategoryType;
}

/** Whether a bill turned out a tenth or more off its estimate. */
export function hasBillDifferentThanEstimated({
  actualBalance,
  estimatedBalance,
}: {
  actualBalance?: number | null;
  estimatedBalance?: number | null;
}): boolean {
  if (!actualBalance || !estimatedBalance || actualBalance < 0 || estimatedBalance < 0)
    return false;
  return Math.abs(actualBalance - estimatedBalance) / estimatedBalance >= 0.1;
}
